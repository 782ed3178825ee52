import type { BullionLimits } from '@/api/bullionRecords';
import { isApproved } from '../kyc/record';
import type { Person } from '../people';
import { standingOf } from './account';
import type { Metal } from './metals';
import { amountOf, type Quote } from './quote';

/** Amounts in rupees with which something goes wrong, so that it can be seen in the app. */
export const UNLUCKY = { quote: 911, confirmation: 912, settlement: 913, payout: 914 };

/** For one trade. From two lakh on, purchases need more papers than the app asks for. */
export const limitsOf = (person: Person): Required<BullionLimits> => ({
  min_amount: 10,
  max_amount: isApproved(person) ? 200_000 : 50_000,
});

const written = (number: number) => number.toLocaleString('en-IN', { maximumFractionDigits: 4 });

/** Why somebody who holds that many grams can't make this trade. */
export function objectionTo(
  quote: Quote,
  { name }: Metal,
  person: Person,
  held: number,
): string | undefined {
  const { side, grams } = quote;
  const { is_registered, is_active } = standingOf(person);
  if (!is_registered) return 'Please open your gold and silver account first.';
  if (!is_active) return 'Your KYC was not accepted. Please correct it before you buy or sell.';
  if (side === 'SELL' && grams > held) {
    return `You can sell up to ${written(held)} gm of ${name.toLowerCase()}.`;
  }
  const { min_amount, max_amount } = limitsOf(person);
  const amount = amountOf(quote);
  if (amount >= min_amount && amount <= max_amount) return undefined;
  const verb = side === 'BUY' ? 'buy' : 'sell';
  return `You can ${verb} for ₹${written(min_amount)} to ₹${written(max_amount)} at a time.`;
}
