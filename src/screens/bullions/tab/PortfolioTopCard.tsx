import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { HoldingActions } from '@/components/bullions/HoldingActions';
import { LivePriceStrip } from '@/components/bullions/LivePriceStrip';
import { IconButton } from '@/components/common/buttons/IconButton';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { DashLine } from '@/components/common/text/DashLine';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { formatAmount } from '@/theme/formatAmount';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatGrams } from '@/utils/figures';
import { productEvent } from './productEvent';

/** What the user holds of the active metal. */
export function PortfolioTopCard() {
  const { theme } = useTheme();
  const navigation = useNavigation();
  const product = useAppSelector(selectActiveProduct);
  const { productCode, productName } = product;
  const holding = useAppSelector(({ bullions }) => bullions.portfolio[productCode]);

  return (
    <View style={styles.column}>
      <LivePriceStrip small />
      <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
        <View style={styles.heading}>
          <View style={styles.figures}>
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
              {`Your ${productName}`}
            </Text>
            <View style={styles.value}>
              <Text defaultStyle={TextStyles.Title.S}>
                {formatAmount(holding?.current_amount).value}
              </Text>
              <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
                {formatGrams(holding?.total_quantity)}
              </Text>
            </View>
          </View>
          <IconButton
            size="S"
            style="secondary"
            icon="arrow-narrow-right"
            aria-label={`Your ${productName} in detail`}
            {...productEvent(product, 'PFButton', 'BullionHome_')}
            onPress={() => navigation.navigate('BullionPortfolioScreen', { productCode })}
          />
        </View>
        <DashLine />
        <RegularButton
          size="M"
          label="Buy more"
          {...productEvent(product, 'PFCard_BuyMore')}
          onPress={() => navigation.navigate('BullionsInvestmentScreen', { mode: 'one-time' })}
        />
        <HoldingActions
          productCode={productCode}
          eventPrefix={productName && `${productName}PFCard_`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S7 },
  card: { gap: Space.S7, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  figures: { flex: 1, gap: Space.S3 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S5 },
});
