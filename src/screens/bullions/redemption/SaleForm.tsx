import { useState } from 'react';
import type { PartnerId } from '@/api/bullionRecords';
import { LockedQuoteSheet } from '@/components/bullions/LockedQuoteSheet';
import { PaymentStatusPopup } from '@/components/bullions/PaymentStatusPopup';
import { useOrderFlow } from '@/components/bullions/useOrderFlow';
import { getBullionPortfolio, getTransactionsForBullionProduct } from '@/store/bullions/holdings';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PaymentOptionsCard } from './PaymentOptionsCard';
import { RedemptionInputCard } from './RedemptionInputCard';
import { StepForm } from './StepForm';
import { getBottomSheetContent } from './saleBreakup';
import { createSaleFlow, type SaleStep } from './saleFlow';
import { listAccounts } from './saleResult';
import { useSaleEntry } from './useSaleEntry';
import { useStepBack } from './useStepBack';

const FIRST_STEP: SaleStep = { name: 'input' };

/** How much to sell, where the money goes, and the locked price. */
export function SaleForm() {
  const dispatch = useAppDispatch();
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const { step, flow, closeResult } = useOrderFlow(FIRST_STEP, createSaleFlow, () => {
    void dispatch(getBullionPortfolio());
    void dispatch(getTransactionsForBullionProduct({ productCode }));
  });
  const entry = useSaleEntry(step.name === 'input');
  const isChoosing = step.name === 'select-payment-method';
  useStepBack(isChoosing || step.name === 'locking', flow.back);

  const accounts = listAccounts(useAppSelector(({ bullions }) => bullions.paymentIds));
  const [chosenId, setChosenId] = useState<PartnerId>();
  const account = accounts.find(({ refrence_id }) => refrence_id === chosenId) ?? accounts[0];

  function choosePayout() {
    entry.setAll(false);
    flow.choosePayout();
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
          isValid={isChoosing && account !== undefined}
          onNext={() => entry.quantity && flow.lockPrice(entry.quantity)}
        >
          <PaymentOptionsCard chosen={account} isLocked={!isChoosing} onChoose={setChosenId} />
        </StepForm>
      )}
      {account && (
        <LockedQuoteSheet
          isOpen={step.name === 'review' || step.name === 'confirming'}
          mode="sell"
          action="selling"
          getContent={(quote) => getBottomSheetContent(quote, account.upi_id)}
          actionButtonName={`Sell ${productName}`}
          onConfirm={(quote) => flow.confirm(quote, account)}
          onClose={flow.releasePrice}
        />
      )}
      <PaymentStatusPopup ctaCallback={closeResult} />
    </>
  );
}
