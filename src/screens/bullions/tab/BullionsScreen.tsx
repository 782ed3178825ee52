import { StyleSheet, View } from 'react-native';
import { FailedAccount } from '@/components/bullions/FailedAccount';
import { ActiveSIPListCard } from '@/components/bullions/holdings/ActiveSIPListCard';
import { useSipList } from '@/components/bullions/sips/sipList';
import { useBullionAccount } from '@/components/bullions/useBullionAccount';
import { Disclaimer } from '@/components/common/text/Disclaimer';
import { ProductTab, type ProductTabProps } from '@/components/home/ProductTab';
import { heldWeight } from '@/store/bullions/orderedWeight';
import { activeSipsOf, selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { OpenSale } from '../orders/OpenSale';
import { UncertainPurchase } from '../orders/UncertainPurchase';
import { ChartPlaceholder } from './chart/ChartPlaceholder';
import { InvestmentCard, InvestmentCardPlaceholder } from './InvestmentCard';
import { MMTCFooter } from './MMTCFooter';
import { PortfolioTopCard } from './PortfolioTopCard';
import { ProductDiscoverySection } from './ProductDiscoverySection';
import { ProductTabs } from './ProductTabs';
import { SavingsFooter } from './SavingsFooter';
import { SupportSection } from './SupportSection';
import { useRequestedProduct } from './useRequestedProduct';

/** Gold and silver: a tab of the home screen, and a route of its own. */
export function BullionsScreen({ scrollViewRef }: ProductTabProps) {
  useRequestedProduct();
  const { isLoading, hasFailed, ...account } = useBullionAccount({ signsUp: true });

  return (
    <ProductTab title="Gold" scrollViewRef={scrollViewRef}>
      {hasFailed ? (
        <FailedAccount {...account} />
      ) : (
        <>
          <ProductTabs isLoading={isLoading} />
          <View style={styles.content}>{isLoading ? <Placeholder /> : <ActiveProduct />}</View>
        </>
      )}
      <View style={styles.disclaimer}>
        <Disclaimer mode="bullion" scrollViewRef={scrollViewRef} />
      </View>
    </ProductTab>
  );
}

function Placeholder() {
  return (
    <>
      <InvestmentCardPlaceholder />
      <ChartPlaceholder />
    </>
  );
}

function ActiveProduct() {
  const { productId, productCode, productName } = useAppSelector(selectActiveProduct);
  const hasSips = activeSipsOf(productId, useSipList()).length > 0;
  const isHeld = useAppSelector(({ bullions }) => heldWeight(bullions, productCode) > 0);
  const isNew = !isHeld && !hasSips;

  return (
    <>
      <UncertainPurchase productCode={productCode} />
      <OpenSale productCode={productCode} />
      {isHeld ? <PortfolioTopCard /> : <InvestmentCard productCode={productCode} />}
      <ActiveSIPListCard productId={productId} productCode={productCode} />
      {isNew && <ProductDiscoverySection productName={productName} />}
      <SupportSection productCode={productCode} />
      {isNew && <SavingsFooter productCode={productCode} />}
      <MMTCFooter />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S11, paddingVertical: Space.S9, paddingHorizontal: Space.S7 },
  disclaimer: { padding: Space.S7, paddingTop: 0 },
});
