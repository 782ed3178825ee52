/*
 * Switches between the fundamentals, the financials and the shareholding of one company. While
 * loading, a skeleton takes the place of the tabs and their content, but the selected tab is kept
 * for when the record is back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Tabs } from '@/components/common/tabs/Tabs';
import { Radius, Space } from '@/theme/tokens';
import { type ConstituentProps, Fundamentals } from './Fundamentals';
import { KeyFinancials } from './KeyFinancials';
import { Shareholding } from './Shareholding';
import { CARD_PADDING } from './useOutlines';

/**
 * The values must match the comparisons in the render below. A tab with any other value could be
 * selected but would show nothing under it.
 */
const TABS = [
  { title: 'Fundamentals', value: 'fundamentals' },
  { title: 'Key Financials', value: 'financials' },
  { title: 'Shareholding', value: 'shareholding' },
];

interface Props extends ConstituentProps {
  item: UnlistedEquityAsset;
  loading: boolean;
}

export function DetailsSection({ item, loading, ...constituent }: Props) {
  // Declared before the early return for loading, and held here, above the tabs, so a reload
  // doesn't go back to the first one.
  const [tab, setTab] = useState<string | number>('fundamentals');
  if (loading)
    return <SkeletonLoader height={250} borderRadius={Radius.M} marginBottom={Space.S6} />;
  // Only the selected panel is mounted. State inside a panel, such as the years chosen in the
  // financials, starts afresh after a switch to another tab or a reload.
  return (
    <View style={styles.section}>
      <View style={constituent.isConstituent && styles.edgeToEdge}>
        <Tabs
          fitTitles
          type="UnderlineTab"
          size="lg"
          tabs={TABS}
          activeTab={tab}
          onTabPress={setTab}
        />
      </View>
      {tab === 'fundamentals' && <Fundamentals item={item} {...constituent} />}
      {tab === 'financials' && <KeyFinancials item={item} />}
      {tab === 'shareholding' && <Shareholding item={item} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7, paddingBottom: Space.S9 },
  // On a narrow screen the three titles need the whole width of the basket's card.
  edgeToEdge: { marginHorizontal: -CARD_PADDING },
});
