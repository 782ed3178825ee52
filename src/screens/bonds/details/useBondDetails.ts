import { BondsService } from '@/api/BondsService';
import { useAssetData } from '@/components/bonds/useAssetData';
import { useKycChanges } from '@/hooks/useKycChanges';
import { useRequest } from '@/hooks/useRequest';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { inIndia } from '@/utils/dates';
import { getCurrentUserState } from './userState';

/** A link may name any asset, and this page would show these with a yield and coupons. */
const OTHER_TYPES: readonly unknown[] = ['mld', 'ipo'];

const getBondDetails = async (product: string) =>
  (await requireSuccess(BondsService.getBonds({ product }))).data?.find(
    (asset) => asset.product === product && !OTHER_TYPES.includes(asset.productType),
  );

function getCoupons(product: string) {
  const today = inIndia().format('MM/DD/YYYY');
  const params = { product, date: today, today };
  return BondsService.getCoupons({ headers: productHeader(product), params });
}

/** What the page of one bond loads, and when. */
export function useBondDetails(bondCode: string) {
  const data = useAssetData(bondCode, getBondDetails);
  const coupons = useRequest(getCoupons, [bondCode]);
  const { user, isUserKnown, reloadUser } = data;

  function loadData() {
    data.loadData();
    coupons.reload();
  }

  // An outdated state could call a paid order "not placed", and so invite a second payment.
  const currentUserState = user && isUserKnown ? getCurrentUserState(user) : '';
  useKycChanges(currentUserState, {
    // Without a state it may be no approval at all, and `loadData` resets the units.
    onApproval: currentUserState ? loadData : reloadUser,
    onReturn: reloadUser,
  });

  return { ...data, currentUserState, loadData } as const;
}

export type BondDetails = ReturnType<typeof useBondDetails>;
