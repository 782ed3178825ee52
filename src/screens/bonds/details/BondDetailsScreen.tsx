import { useRoute } from '@react-navigation/native';
import { BondsService } from '@/api/BondsService';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import type { RouteOf } from '@/services/routeParams';
import { AssetDetailsComponent } from './sections/AssetDetailsComponent';
import { BondDetailsComponent } from './sections/BondDetailsComponent';
import { BondFeaturesComponent } from './sections/BondFeaturesComponent';
import { MoreResources } from './sections/MoreResources';
import { RiskComponent } from './sections/RiskComponent';

const getBond = async (product: string) =>
  (await BondsService.getBonds({ product })).data.data?.[0];

export function BondDetailsScreen() {
  const { params } = useRoute<RouteOf<'BondDetailsScreen'>>();
  const { data: bond } = useRequest(getBond, [params.bondCode]);
  return (
    <Screen hasHeader background="#F1F1F1" style={{ padding: 12, gap: 12 }}>
      <AssetDetailsComponent assetDetails={bond} />
      <BondDetailsComponent bond={bond} />
      <BondFeaturesComponent bond={bond} />
      <RiskComponent bond={bond} />
      <MoreResources bond={bond} />
    </Screen>
  );
}
