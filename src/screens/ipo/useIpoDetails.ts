import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import { getAssetOfType, getTransactions, logged } from '@/components/bonds/assetRequests';
import { useRequest } from '@/hooks/useRequest';
import { isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';

const getAssetDetails = (product: string) => getAssetOfType(product, 'ipo');

async function getUserDetails() {
  const request = requireSuccess(UserService.getThirdPartyData());
  return (await logged('GET User Details (Error):', request)).data;
}

const getBondProfile = async (product: string) =>
  (await logged('GET Pans (Error):', BondsService.getPans({ product }))).data.data?.[0];

const getBids = (product: string) => getTransactions(product, 'GET Transactions Timeline (Error):');

/** What the page of one public issue loads. A failed reload keeps the last value. */
export function useIpoDetails(assetCode: string) {
  const asset = useRequest(getAssetDetails, [assetCode]);
  const user = useRequest(getUserDetails);
  const profile = useRequest(getBondProfile, [assetCode]);
  const bids = useRequest(getBids, [assetCode]);

  function retry() {
    for (const request of [asset, user, profile, bids]) if (request.error) request.reload();
  }

  return {
    asset: asset.data,
    isAssetLoading: asset.isLoading,
    hasAssetFailed: asset.error !== undefined,
    userDetails: user.data,
    isUserLoading: user.isLoading,
    /** Unlike a refusal, which may only mean that nothing is stored yet. */
    hasUserFailed: user.error !== undefined && !isRefusal(user.error),
    reloadUserDetails: user.reload,
    userApproved: !!profile.data?.custId,
    /** An outdated list could still offer to cancel a bid that has ended. */
    transactions: bids.error ? undefined : bids.data,
    /** Otherwise a bid may be missing that has just been placed. */
    areBidsCurrent: !bids.isLoading && !bids.error,
    /** The list may then lack a bid, which would invite placing it again. */
    haveBidsFailed: bids.error !== undefined && !bids.isLoading,
    updateTransactions: bids.reload,
    retry,
  };
}

export type IpoDetails = ReturnType<typeof useIpoDetails>;
