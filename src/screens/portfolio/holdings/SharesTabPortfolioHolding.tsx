import { StyleSheet } from 'react-native';
import type { UnlistedEquityAsset, UnlistedHolding } from '@/api/unlistedRecords';
import { PageList } from '@/components/common/lists/PageList';
import { Space } from '@/theme/tokens';
import { ShareCard } from './ShareCard';
import { withListing } from './shareHoldings';

interface Props {
  unlistedEquityHoldings: readonly UnlistedHolding[];
  unlistedEquityList: readonly UnlistedEquityAsset[];
}

/** The user's shares, each on a card of its own. */
export function SharesTabPortfolioHolding({ unlistedEquityHoldings, unlistedEquityList }: Props) {
  if (unlistedEquityHoldings.length === 0) return null;
  return (
    <PageList
      data={withListing(unlistedEquityHoldings, unlistedEquityList)}
      keyExtractor={({ product }, index) => product?.ISIN ?? String(index)}
      renderItem={(holding) => <ShareCard holding={holding} />}
      estimatedRowHeight={270}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: Space.S7 } });
