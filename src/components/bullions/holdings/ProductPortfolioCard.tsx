/*
 * Shows the holding of the selected metal: its name and prices per gram, the current value, weight
 * and invested amount, and the actions for it. The product code comes from the selected tab and
 * leads to both the holding and the presentation of the metal. Live prices are read in a component
 * of their own, apart from the card. The arrow makes the metal the active product and opens the
 * bullion segment of the home screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { SeparatedRow } from '@/components/common/text/SeparatedRow';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { HoldingActions } from '../HoldingActions';
import { metalOf } from '../metals';
import { CURRENT_VALUE_HINT, HoldingFigure, INVESTED_HINT } from './HoldingFigure';
import { selectPortfolioProduct } from './selectPortfolioProduct';
import { useHolding } from './useHolding';

/** What the user holds of the metal whose tab is selected. */
export function ProductPortfolioCard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const productCode = useAppSelector(selectPortfolioProduct)?.code ?? '';
  // After an order the two amounts are undefined until the holding includes it, so they read
  // 'Updating...'. The weight is shown all the while, as `useHolding` then takes it from
  // `heldWeight`.
  const { weight, currentValue, invested } = useHolding(productCode);
  const { title, logo } = metalOf(productCode);

  const openProduct = () => {
    // Comes before the navigation, whose parameters don't say which metal to open.
    dispatch(setActiveProductCode(productCode));
    navigation.navigate('HomeScreen', { segment: 'bullion' });
  };

  return (
    <Card>
      <View style={styles.heading}>
        <Picture uri={logo} style={styles.logo} />
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.title}>
              {title}
            </Text>
            <Svg icon="arrow-narrow-right" aria-label={`Open ${title}`} onPress={openProduct} />
          </View>
          <GramPrices productCode={productCode} />
        </View>
      </View>
      <View style={styles.row}>
        <HoldingFigure label="CURRENT VALUE" hint={CURRENT_VALUE_HINT} value={currentValue} />
        <HoldingFigure label="WEIGHT" value={weight} />
      </View>
      <HoldingFigure label="INVESTED" hint={INVESTED_HINT} value={invested} />
      <HoldingActions productCode={productCode} />
    </Card>
  );
}

/**
 * Subscribes to the prices here and not in the card, so that a new price redraws this row without
 * the figures and actions around it.
 */
function GramPrices({ productCode }: { productCode: string }) {
  const buyPrice = useAppSelector(({ bullions }) => bullions.livePrice.BUY[productCode]);
  const sellPrice = useAppSelector(({ bullions }) => bullions.livePrice.SELL[productCode]);
  const isFetching = useAppSelector(({ bullions }) => bullions.isFetchingPrice);
  return (
    <SeparatedRow>
      <GramPrice label="Buy price" price={buyPrice} isFetching={isFetching.BUY[productCode]} />
      <GramPrice label="Sell price" price={sellPrice} isFetching={isFetching.SELL[productCode]} />
    </SeparatedRow>
  );
}

interface GramPriceProps {
  label: string;
  /**
   * Undefined until the store has a price for this product.
   */
  price?: number;
  isFetching?: boolean;
}

function GramPrice({ label, price, isFetching }: GramPriceProps) {
  // Only the wait for a first price shows a skeleton. When a price of 6000 is being renewed, it
  // stays on the screen meanwhile, so the row doesn't flicker. With no price and no fetch under
  // way, the text below is drawn.
  if (price === undefined && isFetching) {
    return <SkeletonLoader width={100} height={14} borderRadius={Radius.XS} />;
  }
  // A price of 0 is handed to `formatRupees` as undefined, just like an absent one.
  return (
    <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
      {`${label} ${formatRupees(price || undefined)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 42, height: 42, borderRadius: Radius.S },
  texts: { flex: 1, gap: Space.S3 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  title: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S7 },
});
