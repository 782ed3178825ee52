import { useState } from 'react';
import type { PartnerId } from '@/api/bullionRecords';
import { LockedQuoteSheet } from '@/components/bullions/LockedQuoteSheet';
import { PaymentStatusPopup } from '@/components/bullions/PaymentStatusPopup';
import { useOrderFlow } from '@/components/bullions/useOrderFlow';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { useStepBack } from '@/hooks/useStepBack';
import { getTransactionsForBullionProduct, reloadHoldings } from '@/store/bullions/holdings';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PaymentOptionsCard } from './PaymentOptionsCard';
import { RedemptionInputCard } from './RedemptionInputCard';
import { StepForm } from './StepForm';
import { getBottomSheetContent } from './saleBreakup';
import { createSaleFlow, type SaleStep } from './saleFlow';
import { listAccounts, type PayoutAccount } from './saleResult';
import { useSaleEntry, useSaleInput } from './useSaleEntry';

const FIRST_STEP: SaleStep = { name: 'input' };

/** How much to sell, where the money goes, and the locked price. */
export function SaleForm() {
  const dispatch = useAppDispatch();
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const input = useSaleInput();
  const { step, flow, closeResult } = useOrderFlow(FIRST_STEP, createSaleFlow, () => {
    input.clear();
    void dispatch(reloadHoldings());
    void dispatch(getTransactionsForBullionProduct({ productCode }));
  });
  const entry = useSaleEntry(input, step.name === 'input');
  const isChoosing = step.name === 'select-payment-method';
  const isNewStep = useIsNewStep(isChoosing);
  useStepBack(isChoosing || step.name === 'locking', flow.back);

  const accounts = listAccounts(useAppSelector(({ bullions }) => bullions.paymentIds));
  const [chosenId, setChosenId] = useState<PartnerId>();
  const account = accounts.find(({ refrence_id }) => refrence_id === chosenId) ?? accounts[0];
  /** The account of the locked order: a list that arrives later must not change it. */
  const [payee, setPayee] = useState<PayoutAccount>();

  function choosePayout() {
    entry.setAll(false);
    flow.choosePayout();
  }

  function lockPrice() {
    if (!entry.quantity) return;
    setPayee(account);
    void flow.lockPrice(entry.quantity);
  }

  return (
    <>
      {step.name === 'input' ? (
        <StepForm
          title={`Sell ${productName}`}
          submitButtonName="Next"
          isValid={entry.isValid}
          onNext={choosePayout}
        >
          <RedemptionInputCard mode="sell" entry={entry} />
        </StepForm>
      ) : (
        <StepForm
          footerTitle="Your sell amount will be credited to the following account..."
          submitButtonName="Next"
          isValid={isChoosing && !isNewStep && account !== undefined}
          onNext={lockPrice}
        >
          <PaymentOptionsCard
            chosen={isChoosing ? account : payee}
            isLocked={!isChoosing}
            onChoose={setChosenId}
          />
        </StepForm>
      )}
      {payee && (
        <LockedQuoteSheet
          isOpen={step.name === 'review' || step.name === 'confirming'}
          mode="sell"
          action="selling"
          getContent={(quote) => getBottomSheetContent(quote, payee.upi_id)}
          actionButtonName={`Sell ${productName}`}
          onConfirm={(quote) => flow.confirm(quote, payee)}
          onClose={flow.releasePrice}
        />
      )}
      <PaymentStatusPopup ctaCallback={closeResult} />
    </>
  );
}
