import { useRoute } from '@react-navigation/native';
import { EmptyView, FailedView, LoadingView } from '@/components/common/StateViews';
import { useHeaderTitle } from '@/hooks/useHeaderTitle';
import type { RouteOf, RouteParams } from '@/services/routeParams';
import { MldPage } from './MldPage';
import { useMldDetails } from './useMldDetails';

const UnknownDebenture = () => <EmptyView title="We could not find this debenture" />;

/** The page of one market-linked debenture. */
export function MldAssetDetailsScreen() {
  const { params } = useRoute<RouteOf<'MldAssetDetailsScreen'>>();
  if (!params?.assetCode) return <UnknownDebenture />;
  // The key drops the units, the flow and late responses when another debenture is opened.
  return <Debenture key={params.assetCode} params={params} />;
}

function Debenture({ params }: { params: RouteParams['MldAssetDetailsScreen'] }) {
  const details = useMldDetails(params.assetCode);
  const { asset, isAssetLoading } = details;

  useHeaderTitle(asset?.displayName || (isAssetLoading ? 'Loading...' : ''));

  if (asset ? details.isHoldingUnknown : isAssetLoading) return <LoadingView />;
  if (asset) return <MldPage params={params} asset={asset} details={details} />;
  return details.hasAssetFailed ? <FailedView onRetry={details.loadData} /> : <UnknownDebenture />;
}
