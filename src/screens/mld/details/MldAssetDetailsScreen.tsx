import { useRoute } from '@react-navigation/native';
import { BondsService } from '@/api/BondsService';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import type { RouteOf } from '@/services/routeParams';
import { ConsultationStrip } from '../ConsultationStrip';
import { EstimateLink } from '../EstimateLink';
import { AssetDetails } from './sections/AssetDetails';
import { HowAsset } from './sections/HowAsset';
import { IssuerDetails } from './sections/IssuerDetails';
import { MoreResources } from './sections/MoreResources';
import { Risks } from './sections/Risks';
import { WhyAsset } from './sections/WhyAsset';
import { WhyInvest } from './sections/WhyInvest';

export function MldAssetDetailsScreen() {
  const { params } = useRoute<RouteOf<'MldAssetDetailsScreen'>>();
  const { data } = useRequest(BondsService.getAsset, [{ product: params.assetCode }]);
  const asset = data?.data.data?.[0];
  if (!asset) return null;
  return (
    <Screen hasHeader background="#F1F1F1" style={{ gap: 12, padding: 12 }}>
      <ConsultationStrip />
      <EstimateLink asset={asset} />
      <AssetDetails assetDetails={asset} />
      <WhyAsset assetDetails={asset} />
      <HowAsset assetDetails={asset} />
      <IssuerDetails assetDetails={asset} />
      <WhyInvest assetDetails={asset} />
      <Risks assetDetails={asset} />
      <MoreResources assetDetails={asset} />
    </Screen>
  );
}
