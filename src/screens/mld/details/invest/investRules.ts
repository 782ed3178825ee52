import type { AssetRecord, PriceRecord } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { needsKyc } from '@/components/bonds/userStateRules';
import type { UserStateName } from '@/constants/userStates';
import { formatNumber } from '@/utils/figures';
import { isAccelerator } from '../../variant';

type State = UserStateName | '';

export function investButtonName(state: State): string {
  if (state === 'NEW') return 'Get Started';
  return state === 'PENDING' || state === 'DOC_ERROR' ? 'KYC Pending' : 'Invest Now';
}

/** The state is empty only when it could not be loaded. */
export function isInvestButtonDisabled(state: State, asset: AssetRecord, units: number): boolean {
  if (asset.category?.toLowerCase() !== 'live' || state === 'PENDING' || state === '') return true;
  return !needsKyc(state) && (units === 0 || !asset.isTxnAllowed || !asset.enableInvestButton);
}

/** At first only a closed group of users could buy it. */
export const showsStartDate = (asset: AssetRecord) =>
  isAccelerator(asset) && asset.cugMode === true && !asset.userInCug;

export interface Offer {
  value: string;
  info?: string;
  expiry?: string;
}

export function offerOf(
  state: State,
  benefits: PriceRecord['referralBenefits'],
): Offer | undefined {
  if (!benefits?.discountForReferal) return state === 'NEW' ? { value: 'up to 0.5 %' } : undefined;
  const { specialBenefitExpiringInDays: days } = benefits;
  const limit = benefits.isSpecialBenefitUser
    ? benefits.perTxnRefereralSpecialBenefitLimit
    : benefits.perTxnRefereralBenefitLimit;
  const percent = formatNumber((limit ?? 0) * 100, { style: 'plain' });
  return {
    value: formatMoney(benefits.discountForReferal),
    info: `${percent}% returns applied as benefit since you are eligible for the Special Offer. T&C Apply.`,
    expiry:
      days === undefined ? undefined : `Benefit expiring ${days ? `in ${days} days` : 'today'}`,
  };
}
