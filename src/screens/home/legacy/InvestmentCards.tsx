/*
 * Shows bonds and deposits under two tabs, each as a horizontal row of cards. Both lists are put
 * in order by `byOrder` and then filtered, bonds by `assetsUnder` and deposits by `isOnSale`. The
 * selected tab is local state and decides which list is drawn and with which card. While deposits
 * load or the user is being verified, a placeholder takes the place of the row.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AssetRecord, OfferConfig } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import type { KivoModal } from '@/components/bonds/kivo/kivoModal';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Tabs } from '@/components/common/tabs/Tabs';
import { assetsUnder } from '@/screens/bonds/tab/listing';
import { AssetCard } from '@/screens/fd/sections/AssetCard';
import { byOrder } from '@/store/cachedLists';
import { Radius, Space } from '@/theme/tokens';
import { BondCard } from './BondCard';

interface Props {
  fds?: readonly FdProduct[];
  /** Includes debentures and public issues. */
  bonds?: readonly AssetRecord[];
  onlyFD?: boolean;
  fetchingFDs?: boolean;
  verifyingUser?: boolean;
  appConf?: OfferConfig;
  kivoModal: KivoModal;
  isInvestedUser?: boolean;
}

const FD_TAB = { title: 'Fixed Deposits', value: 'fd' };
/**
 * The values matter: "fd" is compared with `tab` below, and anything else shows the bonds.
 */
const TABS = [{ title: 'Bonds', value: 'bonds' }, FD_TAB];

/**
 * `isActive` has to be exactly true, so a missing flag keeps a deposit out. "Live" and "live" both
 * pass, while a missing category does not.
 */
const isOnSale = ({ isActive, category }: FdProduct) =>
  isActive === true && category?.toLowerCase() === 'live';

/** The bonds and the deposits on sale, each as a row of cards. */
export function InvestmentCards({
  fds = [],
  bonds = [],
  onlyFD = false,
  fetchingFDs = false,
  verifyingUser = false,
  appConf,
  kivoModal,
  isInvestedUser,
}: Props) {
  // With `onlyFD` there is no Bonds tab, so the first selection has to be the deposits.
  const [tab, setTab] = useState<string | number>(onlyFD ? 'fd' : 'bonds');
  // Either flag is enough, and it holds back both tabs, not just the deposits.
  const isLoading = fetchingFDs || verifyingUser;
  return (
    <View style={styles.section}>
      <Tabs
        type="ButtonTab"
        size="md"
        tabs={onlyFD ? [FD_TAB] : TABS}
        activeTab={tab}
        loading={isLoading}
        onTabPress={setTab}
      />
      {isLoading ? (
        <SkeletonLoader width="90%" height={120} borderRadius={Radius.M} />
      ) : (
        // Keyed, so that each tab starts with its first card.
        <ScrollView
          key={tab}
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {tab === 'fd'
            ? byOrder(fds)
                .filter(isOnSale)
                .map((item) => <AssetCard key={item.product} item={item} />)
            : assetsUnder('live', byOrder(bonds)).map((item) => (
                <BondCard key={item.product} {...{ item, appConf, kivoModal, isInvestedUser }} />
              ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  cards: { gap: Space.S6 },
});
