import { getAssetOfType } from '@/components/bonds/assetRequests';
import { useAssetData } from '@/components/bonds/useAssetData';
import { useKycChanges } from '@/hooks/useKycChanges';
import { getCurrentUserState } from './userState';

const getAssetDetails = (product: string) => getAssetOfType(product, 'mld');

/** What the page of one debenture loads, and when. The price is the invest card's. */
export function useMldDetails(assetCode: string) {
  const data = useAssetData(assetCode, getAssetDetails);
  const { user, isUserKnown, reloadUser } = data;

  // An outdated state could call a paid order "not placed", and so invite a second payment.
  const currentUserState = user && isUserKnown ? getCurrentUserState(user) : '';
  useKycChanges(currentUserState, { onApproval: reloadUser, onReturn: reloadUser });

  return { ...data, currentUserState } as const;
}

export type MldDetails = ReturnType<typeof useMldDetails>;
