import type { BullionPriceInput } from '@/store/bullions/state';
import { formatNumber } from '@/utils/figures';
import { GRAM_DECIMALS } from './normalizeInput';
import type { Limits } from './useLimits';

/** What the user has typed. The other field is filled with the partner's conversion. */
export interface Quantity {
  field: 'amount' | 'gram';
  text: string;
}

export interface EntryRules extends Limits {
  /** The weight in grams that can be sold. */
  held?: number;
}

const rangeMessage = ({ min, max }: Limits) => `Amount should be between ₹${min} and ₹${max}`;
const heldMessage = (held: number) =>
  `You can sell maximum ${formatNumber(held, { decimals: GRAM_DECIMALS })} gm`;

const isInRange = (amount: number, { min, max }: Limits) => amount >= min && amount <= max;

/** The message for a text that needn't be sent to the partner; empty if it can be priced. */
export function typingError({ field, text }: Quantity, rules: EntryRules): string {
  const value = Number(text);
  if (field === 'amount') return isInRange(value, rules) ? '' : rangeMessage(rules);
  if (!(value > 0)) return 'Please enter a valid quantity in grams';
  return rules.held !== undefined && value > rules.held ? heldMessage(rules.held) : '';
}

/** The texts of both fields, and the message for them. */
export function readEntry(
  quantity: Quantity,
  conversion: Pick<BullionPriceInput, 'amount' | 'grams'> | undefined,
  rules: EntryRules,
) {
  const typed = { amount: '', gram: '', [quantity.field]: quantity.text };
  const error = typingError(quantity, rules);
  if (error || !conversion) return { ...typed, error };

  const { amount, grams } = conversion;
  const filled =
    quantity.field === 'amount'
      ? { ...typed, gram: String(grams) }
      : { ...typed, amount: String(amount) };
  if (!isInRange(Number(filled.amount), rules) || !(Number(filled.gram) > 0)) {
    return { ...typed, error: rangeMessage(rules) };
  }
  const isTooMuch = rules.held !== undefined && Number(filled.gram) > rules.held;
  return { ...filled, error: isTooMuch ? heldMessage(rules.held ?? 0) : '' };
}
