import { useState } from 'react';
import type { BullionPayoutAccounts, PartnerId } from '@/api/bullionRecords';
import type { PayoutAccount } from '@/components/bullions/orders/saleResults';
import { blocksSales } from '@/components/bullions/orders/standing';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { useStepBack } from '@/hooks/useStepBack';
import { reloadAfterOrder } from '@/store/bullions/holdings';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LockedQuoteSheet } from '../orders/LockedQuoteSheet';
import { OpenSale, useOpenSale } from '../orders/OpenSale';
import { useOrderFlow } from '../orders/useOrderFlow';
import { PaymentStatusPopup } from '../parts/PaymentStatusPopup';
import { PaymentOptionsCard } from './PaymentOptionsCard';
import { RedemptionInputCard } from './RedemptionInputCard';
import { StepForm } from './StepForm';
import { getBottomSheetContent } from './saleBreakup';
import { createSaleFlow, type SaleStep } from './saleFlow';
import { useSaleEntry, useSaleInput } from './useSaleEntry';

const FIRST_STEP: SaleStep = { name: 'input' };

const listAccounts = (accounts: BullionPayoutAccounts): PayoutAccount[] =>
  Object.entries(accounts).flatMap(([paymentMode, group = []]) =>
    group.map((account) => ({ ...account, paymentMode })),
  );

/** How much to sell, where the money goes, and the locked price. */
export function SaleForm() {
  const dispatch = useAppDispatch();
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const input = useSaleInput();
  const { step, flow, closeResult } = useOrderFlow(FIRST_STEP, createSaleFlow, {
    clear: input.clear,
    reload: () => dispatch(reloadAfterOrder(productCode)),
  });
  const openSale = useOpenSale(productCode);
  const isBlocked = openSale !== undefined && blocksSales(openSale);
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
          isValid={entry.isValid && !isBlocked}
          isBusy={entry.isRequesting}
          onNext={choosePayout}
        >
          <OpenSale productCode={productCode} />
          <RedemptionInputCard mode="sell" entry={entry} isLocked={isBlocked} />
        </StepForm>
      ) : (
        <StepForm
          footerTitle="Your sell amount will be credited to the following account..."
          submitButtonName="Next"
          isValid={isChoosing && !isNewStep && account !== undefined}
          isBusy={step.name === 'locking'}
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
          quoteLock={flow.quoteLock}
          step={step}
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
