import { useRoute } from '@react-navigation/native';
import { BondsService } from '@/api/BondsService';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import type { RouteOf } from '@/services/routeParams';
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

async function fetchMlds() {
  const { data: assets = [] } = (await BondsService.getBonds()).data;
  return assets.filter(({ productType }) => productType === 'mld');
}

/** The explainers ship with the app, so the page neither waits for the list nor reports its failure. */
export function MldLandingScreen() {
  const { assetCode = '' } = useRoute<RouteOf<'MldLandingScreen'>>().params ?? {};
  const { data: mlds = [] } = useRequest(fetchMlds);
  const asset = mlds.find(({ product }) => product === assetCode);

  return (
    <Screen hasHeader scrolls={false} background={legacyColors.background}>
      <PageScroll nestedScrollEnabled showsVerticalScrollIndicator={false}>
        <Heading asset={asset} />
        <Offerings mlds={mlds} />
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
