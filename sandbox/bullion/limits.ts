import type { BullionLimits } from '@/api/bullionRecords';
import { isApproved } from '../kyc/record';
import type { Person } from '../people';
import { accountStatusOf } from './account';
import type { Metal } from './metals';
import { amountOf, type Quote } from './quote';

/** Test amounts in rupees; each triggers a failure at the named step. */
export const FAILING_AMOUNTS = { quote: 911, confirmation: 912, settlement: 913, payout: 914 };

/** Limits per trade. Purchases above ₹2 lakh need documents that the app doesn't collect. */
export const limitsOf = (person: Person): Required<BullionLimits> => ({
  min_amount: 10,
  max_amount: isApproved(person) ? 200_000 : 50_000,
});

const formatNumber = (number: number) =>
  number.toLocaleString('en-IN', { maximumFractionDigits: 4 });

/** Returns the refusal message, if any. `held` is the user's holding in grams. */
export function validateTrade(
  quote: Quote,
  { name }: Metal,
  person: Person,
  held: number,
): string | undefined {
  const { side, grams } = quote;
  const { is_registered, is_active } = accountStatusOf(person);
  if (!is_registered) return 'Please open your gold and silver account first.';
  if (!is_active) return 'Your KYC was not accepted. Please correct it before you buy or sell.';
  if (side === 'SELL' && grams > held) {
    return `You can sell up to ${formatNumber(held)} gm of ${name.toLowerCase()}.`;
  }
  const { min_amount, max_amount } = limitsOf(person);
  const amount = amountOf(quote);
  if (amount >= min_amount && amount <= max_amount) return undefined;
  const verb = side === 'BUY' ? 'buy' : 'sell';
  return `You can ${verb} for ₹${formatNumber(min_amount)} to ₹${formatNumber(max_amount)} at a time.`;
}
