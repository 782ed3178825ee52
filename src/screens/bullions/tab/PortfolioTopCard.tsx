import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { HoldingActions } from '@/components/bullions/HoldingActions';
import { UPDATING } from '@/components/bullions/holdings/updating';
import { useHolding } from '@/components/bullions/holdings/useHolding';
import { IconButton } from '@/components/common/buttons/IconButton';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card } from '@/components/common/Card';
import { DashLine } from '@/components/common/text/DashLine';
import { Figure } from '@/components/common/text/Figure';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { useUncertainPurchase } from '../orders/UncertainPurchase';
import { LivePriceStrip } from '../parts/LivePriceStrip';
import { productEvent } from './productEvent';

/** What the user holds of the active metal. */
export function PortfolioTopCard() {
  const navigation = useNavigation();
  const product = useAppSelector(selectActiveProduct);
  const { productCode, productName } = product;
  const { weight, currentValue } = useHolding(productCode);
  const mayHavePaid = useUncertainPurchase(productCode) !== undefined;

  return (
    <View style={styles.column}>
      <LivePriceStrip small />
      <Card>
        <View style={styles.heading}>
          <Figure
            label={`Your ${productName}`}
            value={currentValue ?? weight}
            labelStyle={TextStyles.Compact.Regular.S}
            valueStyle={TextStyles.Title.S}
            style={styles.figure}
          >
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
              {currentValue ? weight : UPDATING}
            </Text>
          </Figure>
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
          style={mayHavePaid ? 'secondary' : 'primary'}
          label="Buy more"
          {...productEvent(product, 'PFCard_BuyMore')}
          onPress={() => navigation.navigate('BullionsInvestmentScreen', { mode: 'one-time' })}
        />
        <HoldingActions
          productCode={productCode}
          eventPrefix={productName && `${productName}PFCard_`}
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S7 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  figure: { flex: 1 },
});
