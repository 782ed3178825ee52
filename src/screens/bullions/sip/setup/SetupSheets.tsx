import { Layer } from '@/components/common/sheets/Layer';
import { useLastShown } from '@/hooks/useShowing';
import { PaymentBreakupBottomSheet } from '../../parts/PaymentBreakupBottomSheet';
import { CashfreePaymentScreen } from '../CashfreePaymentScreen';
import { getBottomSheetContent, sipEvent } from './newSip';
import type { SetupFlow, SetupStep } from './setupFlow';

interface Props {
  step: SetupStep;
  flow: SetupFlow;
}

/** The confirmation of a new SIP, and the gateway's page. */
export function SetupSheets({ step, flow }: Props) {
  const isReviewing = step.name === 'review' || step.name === 'creating';
  const sip = useLastShown(isReviewing, isReviewing ? step.sip : undefined);
  const event = sip && sipEvent('Confirm', sip);
  const isSigning = step.name === 'signing';

  return (
    <>
      {sip && (
        <PaymentBreakupBottomSheet
          showPriceBreakup={isReviewing}
          {...getBottomSheetContent(sip)}
          actionButtonName="Pay & set up auto-debit"
          actionEventName={event?.eventName}
          actionEventData={event?.eventData}
          actionCallback={flow.setupAutoPay}
          isConfirming={step.name === 'creating'}
          hidePriceBreakup={flow.closeReview}
        />
      )}
      <Layer
        isOpen={isSigning}
        label="Set up auto-debit"
        animationType="slide"
        transparent={false}
        onBack={flow.hideCheckout}
        staysWhenCovered
      >
        {/* The layer outlasts a checkout while it slides out; the gateway's page must not. */}
        {isSigning && (
          <CashfreePaymentScreen
            sessionId={step.session.subscription_session_id}
            subscriptionId={step.session.subscription_id}
            onPaymentComplete={flow.onPaymentComplete}
            onClose={flow.closeCheckout}
          />
        )}
      </Layer>
    </>
  );
}
