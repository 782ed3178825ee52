import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { metalOf } from '@/components/bullions/metals';
import type { RouteOf } from '@/services/routeParams';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { BullionScreen } from '../parts/BullionScreen';
import { LivePriceStrip } from '../parts/LivePriceStrip';
import { Titles } from '../parts/Titles';
import { PurchaseForm } from './PurchaseForm';

/** Buys the active metal once, for an amount or by weight. */
export function BullionsInvestmentScreen() {
  const { params } = useRoute<RouteOf<'BullionsInvestmentScreen'>>();
  const productCode = useAppSelector(({ bullions }) => bullions.activeProductCode);
  const { title, logo, background, stripBackground } = metalOf(productCode);
  return (
    <BullionScreen
      isHeaderFixed
      background={background}
      heading={
        <Titles
          title={title}
          footerTitle={title && '999.9+ pure | Free, bank-grade secure storage'}
          imageUrl={logo}
          imageWidth={75}
          imageHeight={75}
        />
      }
    >
      <View style={[styles.strip, { backgroundColor: stripBackground }]}>
        <LivePriceStrip small />
      </View>
      {/* Nothing that was typed for one metal may remain for the other. */}
      <PurchaseForm key={productCode} mode={params?.mode ?? 'one-time'} />
    </BullionScreen>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: Space.S6, paddingHorizontal: Space.S7 },
});
