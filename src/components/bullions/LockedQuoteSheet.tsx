import type { BullionQuote } from '@/api/bullionRecords';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { formatGrams } from '@/utils/figures';
import { metalOf } from './metals';
import { PaymentBreakupBottomSheet } from './PaymentBreakupBottomSheet';
import type { BreakupRow } from './PriceBreakUpTable';

interface Props {
  isOpen: boolean;
  /** Shown by the countdown of the locked price. */
  mode: string;
  /** In "You are …". */
  action: 'buying' | 'selling';
  getContent(
    quote: BullionQuote,
    productName: string,
  ): { tables: BreakupRow[][]; preActionButtonNote?: string };
  actionButtonName: string;
  onConfirm(quote: BullionQuote): void;
  onClose(): void;
}

/** Asks the user to confirm an order at its locked price, and follows the renewals of that price. */
export function LockedQuoteSheet({
  isOpen,
  mode,
  action,
  getContent,
  actionButtonName,
  onConfirm,
  onClose,
}: Props) {
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const quote = useAppSelector(({ bullions }) => bullions.quoteDetails[productCode]);
  if (!quote) return null;
  const { soldAs = '', logo } = metalOf(productCode);
  return (
    <PaymentBreakupBottomSheet
      header={{
        subTitle1: `You are ${action} ${soldAs}`,
        title: quote.quantity ? formatGrams(quote.quantity) : '',
        sideImageUrl: logo,
      }}
      {...getContent(quote, productName)}
      showPriceBreakup={isOpen}
      showPriceLock
      mode={mode}
      actionButtonName={actionButtonName}
      actionCallback={() => onConfirm(quote)}
      hidePriceBreakup={onClose}
    />
  );
}
