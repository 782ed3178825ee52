import { useRoute } from '@react-navigation/native';
import { EmptyView, FailedView, LoadingView } from '@/components/common/StateViews';
import { useHeaderTitle } from '@/hooks/useHeaderTitle';
import type { RouteOf } from '@/services/routeParams';
import { IpoPage } from './IpoPage';
import { useIpoDetails } from './useIpoDetails';

const UnknownIssue = () => <EmptyView title="We could not find this issue" />;

/** The page of one public issue of debentures. */
export function IpoAssetDetailsScreen() {
  const { params } = useRoute<RouteOf<'IpoAssetDetailsScreen'>>();
  if (!params?.assetCode) return <UnknownIssue />;
  // The key drops the bid and late responses when a link brings another issue.
  return <Issue key={params.assetCode} assetCode={params.assetCode} />;
}

function Issue({ assetCode }: { assetCode: string }) {
  const details = useIpoDetails(assetCode);
  useHeaderTitle(details.asset?.displayName);
  if (details.asset) return <IpoPage asset={details.asset} details={details} />;
  if (details.isAssetLoading) return <LoadingView />;
  return details.hasAssetFailed ? <FailedView onRetry={details.retry} /> : <UnknownIssue />;
}
