import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, PartnerResponse } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { setIsPaymentInitiating, setIsValidatingQuote, setPaymentGatewayDetails } from './bullions';
import type { Operation } from './operation';
import { stopTimer } from './quoteLock';
import type { BullionsState } from './state';

/** Confirms a purchase and stores the payment session, or an error, in `paymentGatewayDetails`. */
export const validateQuote =
  ({ orderId }: { orderId: PartnerId }): Operation =>
  async (dispatch) => {
    const hasSignedOut = watchSignOut();
    let details: BullionsState['paymentGatewayDetails'];
    dispatch(setIsValidatingQuote(true));
    try {
      const { data: validation } = await BullionsService.validateQuote({ orderId });
      if (hasSignedOut()) return;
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
    if (hasSignedOut()) return;
    dispatch(setPaymentGatewayDetails(details));
    dispatch(setIsValidatingQuote(false));
    dispatch(setIsPaymentInitiating(false));
    dispatch(stopTimer());
  };

interface Sale {
  orderId: PartnerId;
  /** The reference id of the payout account. */
  paymentReferenceId: PartnerId;
  /** Called once the sale is executed. The payout is requested next and may still fail. */
  onPayoutSuccess(response: PartnerResponse): void;
  onPayoutError(reason: unknown): void;
}

/**
 * Confirms a sale. Resolves with whether the quote was accepted. What follows goes to the callbacks.
 */
export const validateSellQuote =
  ({
    orderId,
    paymentReferenceId,
    onPayoutSuccess,
    onPayoutError,
  }: Sale): Operation<Promise<boolean>> =>
  async (dispatch) => {
    const hasSignedOut = watchSignOut();
    const finish = () => {
      dispatch(setIsValidatingQuote(false));
      dispatch(stopTimer());
    };

    async function sell() {
      const { data: execution } = await BullionsService.executeOrder({ orderId }).finally(() => {
        if (!hasSignedOut()) finish();
      });
      if (hasSignedOut()) return;
      if (execution.success !== true) return onPayoutError(execution);
      onPayoutSuccess(execution);
      const { data: payout } = await BullionsService.initiatePayout({
        orderId,
        paymentReferenceId,
      });
      if (payout.success === false && !hasSignedOut()) onPayoutError(payout);
    }

    dispatch(setIsValidatingQuote(true));
    try {
      const { data: validation } = await BullionsService.validateQuote({ orderId });
      if (hasSignedOut()) return false;
      if (validation.success === true) {
        void sell().catch((error) => {
          if (!hasSignedOut()) onPayoutError(error);
        });
        return true;
      }
      showToast('error', 'Unable to validate sell quote');
    } catch (error) {
      logError(`Unable to validate sell quote for ${orderId} due to`, error);
      if (!hasSignedOut()) showToast('error', 'Unable to validate sell quote');
    }
    if (!hasSignedOut()) finish();
    return false;
  };
