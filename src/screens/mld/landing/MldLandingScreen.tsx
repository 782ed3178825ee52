/*
 * Puts the landing page for market linked debentures together from its sections. The list of bonds
 * comes from the store at first and from a fresh request once that succeeds. From it the page
 * derives the MLDs on offer and the one it was opened for, and hands these to the sections, which
 * choose their texts by them.
 */
import { useRoute } from '@react-navigation/native';
import { BondsService } from '@/api/BondsService';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import type { RouteOf } from '@/services/routeParams';
import { selectBondsList } from '@/store/bonds';
import { useAppSelector } from '@/store/store';
import { legacyColors } from '@/theme/palette';
import { ConsultationStrip } from '../ConsultationStrip';
import { AssetFAQs } from './sections/AssetFAQs';
import { Heading } from './sections/Heading';
import { HowMLD } from './sections/HowMLD';
import { JoinCommunity } from './sections/JoinCommunity';
import { Offerings } from './sections/Offerings';
import { WhatIsMLD } from './sections/WhatIsMLD';
import { WhyMLD } from './sections/WhyMLD';
import { WhyParvelMLD } from './sections/WhyParvelMLD';

const fetchAssets = async () => (await BondsService.getBonds()).data.data;

/** The explainers ship with the app, so the page neither waits for the list nor reports its failure. */
export function MldLandingScreen() {
  const { assetCode = '' } = useRoute<RouteOf<'MldLandingScreen'>>().params ?? {};
  // Home has loaded the list already: the offers and texts that follow from it needn't come late.
  const stored = useAppSelector(selectBondsList);
  // The default holds as long as data is undefined, so the stored list stays in use while the
  // request runs and after it fails.
  const { data: assets = stored, isLoading } = useRequest(fetchAssets);
  const mlds = assets.filter(({ productType }) => productType === 'mld');
  // Stays undefined for an unknown code or for a bond that isn't an MLD; the sections then show
  // the balanced texts.
  const asset = mlds.find(({ product }) => product === assetCode);

  // The offers count as loading only when there is no list at all, so a refresh doesn't replace
  // cards with a placeholder.
  return (
    <Screen hasHeader scrolls={false} background={legacyColors.background}>
      <PageScroll nestedScrollEnabled showsVerticalScrollIndicator={false}>
        <Heading asset={asset} />
        <Offerings mlds={mlds} isLoading={isLoading && assets.length === 0} />
        <WhatIsMLD asset={asset} />
        <HowMLD />
        <WhyMLD asset={asset} />
        <WhyParvelMLD />
        <JoinCommunity />
        <AssetFAQs asset={asset} />
      </PageScroll>
      <ConsultationStrip />
    </Screen>
  );
}
