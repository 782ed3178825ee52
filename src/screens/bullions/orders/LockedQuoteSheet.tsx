import type { BullionQuote } from '@/api/bullionRecords';
import { metalOf } from '@/components/bullions/metals';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { formatGrams } from '@/utils/figures';
import { PaymentBreakupBottomSheet } from '../parts/PaymentBreakupBottomSheet';
import type { BreakupRow } from '../parts/PriceBreakUpTable';
import { useLockedPrice } from '../parts/PriceLock';
import type { QuoteLock } from './quoteLock';

interface Props {
  quoteLock: QuoteLock;
  step: { name: string };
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
  quoteLock,
  step,
  mode,
  action,
  getContent,
  actionButtonName,
  onConfirm,
  onClose,
}: Props) {
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const quote = useLockedPrice(quoteLock, (locked) => locked.quote);
  const isFetchingQuote = useLockedPrice(quoteLock, (locked) => locked.isFetchingQuote);
  // A press that was meant for the former price must not confirm the new one.
  const isNewPrice = useIsNewStep(quote?.order_id ?? '');
  const isConfirming = step.name === 'confirming';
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
      showPriceBreakup={step.name === 'review' || isConfirming}
      quoteLock={quoteLock}
      isConfirming={isConfirming}
      isLoading={isFetchingQuote}
      isDisabled={isNewPrice}
      mode={mode}
      actionButtonName={actionButtonName}
      actionCallback={() => onConfirm(quote)}
      hidePriceBreakup={onClose}
    />
  );
}
