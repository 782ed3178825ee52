import { BullionsService } from '@/api/BullionsService';
import type { PartnerAnswer, PartnerId } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { setIsPaymentInitiating, setIsValidatingQuote, setPaymentGatewayDetails } from './bullions';
import type { BullionsSection } from './fields';
import type { Operation } from './operation';
import { stopTimer } from './quoteLock';

/** Confirms a purchase. What its payment starts with is then in `paymentGatewayDetails`. */
export const validateQuote =
  ({ orderId }: { orderId: PartnerId }): Operation =>
  async (dispatch) => {
    const wasReset = watchSignOut();
    let details: BullionsSection['paymentGatewayDetails'];
    dispatch(setIsValidatingQuote(true));
    try {
      const { data: validation } = await BullionsService.validateQuote({ orderId });
      if (wasReset()) return;
      if (validation.success === true) {
        dispatch(setIsPaymentInitiating(true));
        const pgPartner = validation.pg_partner ?? '';
        const { data: payment } = await BullionsService.initiatePayment({ orderId, pgPartner });
        if (!payment.payment_initiation_context) throw new Error(payment.message);
        details = payment;
      } else {
        details = { error: validation.message || 'Purchase request validation failed' };
      }
    } catch (error) {
      logError(`Unable to submit quote for ${orderId} due to`, error);
      const reason = (error as Error).message;
      details = { error: reason || 'Something went wrong, unable to submit the purchase request' };
    }
    if (wasReset()) return;
    dispatch(setPaymentGatewayDetails(details));
    dispatch(setIsValidatingQuote(false));
    dispatch(setIsPaymentInitiating(false));
    dispatch(stopTimer());
  };

interface Sale {
  orderId: PartnerId;
  /** Of the account that the money goes to. */
  paymentReferenceId: PartnerId;
  /** The sale is done. The payout is asked for next, and may still fail. */
  onPayoutSuccess(answer: PartnerAnswer): void;
  onPayoutError(reason: unknown): void;
}

/** Confirms a sale. It is over when the quote is validated; what follows goes to the callbacks. */
export const validateSellQuote =
  ({ orderId, paymentReferenceId, onPayoutSuccess, onPayoutError }: Sale): Operation =>
  async (dispatch) => {
    const wasReset = watchSignOut();
    const end = () => {
      dispatch(setIsValidatingQuote(false));
      dispatch(stopTimer());
    };

    async function sell() {
      const { data: execution } = await BullionsService.executeOrder({ orderId }).finally(() => {
        if (!wasReset()) end();
      });
      if (wasReset()) return;
      if (execution.success !== true) return onPayoutError(execution);
      onPayoutSuccess(execution);
      const { data: payout } = await BullionsService.initiatePayout({
        orderId,
        paymentReferenceId,
      });
      if (payout.success === false && !wasReset()) onPayoutError(payout);
    }

    dispatch(setIsValidatingQuote(true));
    try {
      const { data: validation } = await BullionsService.validateQuote({ orderId });
      if (wasReset()) return;
      if (validation.success === true) {
        void sell().catch((error) => {
          if (!wasReset()) onPayoutError(error);
        });
        return;
      }
      showToast('error', 'Unable to validate sell quote');
    } catch (error) {
      logError(`Unable to validate sell quote for ${orderId} due to`, error);
    }
    if (!wasReset()) end();
  };
