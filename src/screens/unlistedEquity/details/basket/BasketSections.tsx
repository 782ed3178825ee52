import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import { Space } from '@/theme/tokens';
import { BasketBreakUp } from './BasketBreakUp';
import { BasketProducts } from './BasketProducts';
import { DiversifiedBasket } from './DiversifiedBasket';

interface Props {
  basket: UnlistedEquityAsset;
  /** How the last quote splits the order over the basket's shares. */
  distribution: UnlistedPriceQuote['distribution'];
}

export function BasketSections({ basket, distribution }: Props) {
  return (
    <View style={styles.cards}>
      <BasketBreakUp basket={basket} distribution={distribution} />
      <DiversifiedBasket basket={basket} />
      <BasketProducts basket={basket} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: Space.S7 } });
