import { useRoute } from '@react-navigation/native';
import { EmptyView, FailedView, LoadingView } from '@/components/common/StateViews';
import { useHeaderTitle } from '@/hooks/useHeaderTitle';
import type { RouteOf, RouteParams } from '@/services/routeParams';
import { BondPage } from './BondPage';
import { useBondDetails } from './useBondDetails';

type Params = RouteParams['BondDetailsScreen'];

const UnknownBond = () => <EmptyView title="We could not find this bond" />;

/** The page of one listed bond. */
export function BondDetailsScreen() {
  const { params } = useRoute<RouteOf<'BondDetailsScreen'>>();
  // Without a code the server would list every bond.
  if (!params?.bondCode) return <UnknownBond />;
  // The key drops the units, the flow and late responses when a link brings another bond.
  return <Bond key={params.bondCode} params={params} />;
}

function Bond({ params }: { params: Params }) {
  const details = useBondDetails(params.bondCode);
  const { asset: bondDetails } = details;
  useHeaderTitle(bondDetails?.displayName);
  if (bondDetails ? details.isHoldingUnknown : details.isAssetLoading) return <LoadingView />;
  if (bondDetails) return <BondPage params={params} bond={bondDetails} details={details} />;
  return details.hasAssetFailed ? <FailedView onRetry={details.loadData} /> : <UnknownBond />;
}
