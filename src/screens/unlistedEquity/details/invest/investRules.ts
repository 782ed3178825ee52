import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import type { AmountRow } from '@/components/common/text/FigureRow';
import type { UserStateName } from '@/constants/userStates';
import { formatDate } from '@/utils/dates';
import { formatNumber, formatPercent, MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';

type UserState = UserStateName | '';

export type InvestLabel = 'Get started' | 'KYC under process' | 'Re-initiate KYC' | 'Invest now';

const KYC_LABELS: Partial<Record<UserState, InvestLabel>> = {
  NEW: 'Get started',
  PENDING: 'KYC under process',
  DOC_ERROR: 'Re-initiate KYC',
};

export const investLabel = (userState: UserState): InvestLabel =>
  KYC_LABELS[userState] ?? 'Invest now';

/** What the invest box holds. Users without a KYC get the form, whose button leads to it. */
export function investBoxContent(
  category: string,
  isProductAvailable: boolean | undefined,
  userState: UserState,
): 'form' | 'comingSoon' | undefined {
  if (!['live', 'upcoming', 'historical'].includes(category)) return undefined;
  if (isProductAvailable || userState in KYC_LABELS) return 'form';
  return isProductAvailable === false ? 'comingSoon' : undefined;
}

export function settlementText({ estimatedSettlementDate, settlementDays }: UnlistedEquityAsset) {
  const date = formatDate(estimatedSettlementDate, 'MM/DD/YYYY', 'DD MMM YYYY');
  const days = settlementDays?.value;
  return date === MISSING && days !== undefined ? `T+${days}` : date;
}

export function lowestRate({ benefits }: UnlistedPriceQuote): number | undefined {
  const ladder = benefits?.staggeredPrice?.priceLadder ?? [];
  const rates = ladder.flatMap(([, , , rate]) => rate ?? []);
  return rates.length > 0 ? Math.min(...rates) : undefined;
}

export function amountRows({ amount, benefits }: UnlistedPriceQuote): AmountRow[] {
  const { discountPerc, discountAmount = 0, withBenefitAmount } = benefits?.total ?? {};
  const cashBack = benefits?.referralBenefits?.cashBackToReferralOnFirstTxn ?? 0;
  const voucher = formatNumber(cashBack, { style: 'plain' });
  return [
    { label: 'Investment Amount', value: formatRupees(amount) },
    discountAmount > 0 && {
      label: `Offer Benefit (${formatPercent(discountPerc)})`,
      value: `- ${formatRupees(discountAmount)}`,
    },
    { label: 'Total Investment Amount', value: formatRupees(withBenefitAmount), isTotal: true },
    cashBack > 0 && {
      label: 'Cash Back',
      value: formatRupees(cashBack),
      info: `You will receive ₹${voucher}/- Amazon Voucher with in 7 days of order confirmation`,
    },
  ].filter((row) => row !== false);
}
