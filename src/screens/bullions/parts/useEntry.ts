import type { TradeSide } from '@/api/bullionRecords';
import { type EntryRules, type Quantity, readEntry, typingError } from './entry';
import { useConversion } from './useConversion';

const NOTHING: Quantity = { field: 'amount', text: '' };

/**
 * The two linked fields of a purchase or a sale. Without a `quantity` they are empty, and there is
 * no message yet.
 */
export function useEntry(
  side: TradeSide,
  quantity: Quantity | undefined,
  rules: EntryRules,
  isTyping: boolean,
) {
  const canConvert = quantity !== undefined && typingError(quantity, rules) === '';
  const typed = quantity ?? NOTHING;
  const { conversion, isConverting, isRequesting } = useConversion(
    side,
    typed,
    isTyping && canConvert,
  );
  const { error, ...texts } = quantity
    ? readEntry(quantity, conversion, rules)
    : { amount: '', gram: '', error: '' };
  return {
    fields: { ...texts, error, activeField: typed.field, isConverting },
    /** The price of what has been typed. */
    conversion,
    isRequesting,
    isValid: canConvert && error === '',
  };
}
