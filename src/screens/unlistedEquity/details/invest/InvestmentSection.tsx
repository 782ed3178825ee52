import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useQuote } from '@/hooks/useQuote';
import { logAndRethrow } from '@/http/logFailure';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { BasketSections } from '../basket/BasketSections';
import { PurchaseSheets } from '../purchase/PurchaseSheets';
import { usePurchaseFlow } from '../purchase/usePurchaseFlow';
import { fetchQuote } from '../quotes';
import type { AssetDetails } from '../useAssetDetails';
import { ComingSoon } from './ComingSoon';
import { CrossSellProducts } from './CrossSellProducts';
import { InvestForm } from './InvestForm';
import { investBoxContent } from './investRules';
import type { Units } from './units';

interface Props {
  details: AssetDetails;
  category: string;
  /** The invest box, for scrolling to it. */
  boxRef: Ref<View>;
  openProduct(productCode: string): void;
  hasOpenOrder: boolean;
  requestInAppReview(): void;
  scrollToTop(): void;
}

const NO_QUOTE = {};

const getPrice = (isin: string, units: number) =>
  fetchQuote(isin, units).catch(logAndRethrow('GET Price (Error):'));

/** The units, their price and the purchase. */
export function InvestmentSection({ details, category, boxRef, ...page }: Props) {
  const { theme } = useTheme();
  const { isin, asset, isLoading, userState } = details;
  const [units, setUnits] = useUnits(asset);
  const price = useQuote(getPrice, isin, units ?? 0, { enabled: Boolean(units) });
  const { step, flow } = usePurchaseFlow({
    ...details,
    units,
    quote: price.quote,
    reloadQuote: price.reload,
    requestInAppReview: page.requestInAppReview,
    scrollToTop: page.scrollToTop,
  });
  const content = investBoxContent(category, asset?.isProductAvailable, userState);
  const isBusy = step.name === 'requesting';

  return (
    <>
      {isLoading && <SkeletonLoader height={300} borderRadius={Radius.M} />}
      {!isLoading && asset && content && (
        <View ref={boxRef} style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
          {content === 'comingSoon' ? (
            <ComingSoon isBusy={isBusy} requestIntent={flow.requestIntent} />
          ) : (
            <>
              <CrossSellProducts products={asset.crossSellProducts} onSelect={page.openProduct} />
              <InvestForm
                details={details}
                asset={asset}
                units={units}
                setUnits={(next) => step.name === 'ready' && setUnits(next)}
                quote={price.lastQuote ?? NO_QUOTE}
                quoteState={price.isLoading ? 'loading' : price.quote ? 'current' : 'outdated'}
                isBusy={isBusy}
                hasOpenOrder={page.hasOpenOrder}
                investNow={flow.investNow}
              />
            </>
          )}
        </View>
      )}
      {!isLoading && asset?.isBasket && (
        <BasketSections basket={asset} distribution={price.lastQuote?.distribution} />
      )}
      <PurchaseSheets details={details} step={step} flow={flow} />
    </>
  );
}

/** They start at the minimum, also after a reload of the asset. */
function useUnits(asset: AssetDetails['asset']) {
  const [choice, setChoice] = useState<{ asset: typeof asset; units: Units }>();
  const units = choice && choice.asset === asset ? choice.units : asset?.minUnits;
  return [units, (next: Units) => setChoice({ asset, units: next })] as const;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.XL },
});
