import { SignatureCheck } from '@/components/common/eSign/SignatureCheck';
import type { InvestFlow } from './investFlow';
import type { InvestStep } from './investStep';
import { NeftInstructionsModal } from './sheets/NeftInstructionsModal';
import { SelectPaymentModal } from './sheets/SelectPaymentModal';
import { WebViewModal } from './sheets/WebViewModal';

interface Props {
  step: InvestStep;
  flow: InvestFlow;
  rfqCugUser?: boolean;
}

/** The sheets from the order on. The consent and the overview before it differ by product. */
export function PaymentSheets({ step, flow, rfqCugUser }: Props) {
  const userAmount = 'order' in step ? step.order?.amountBreakup?.userAmount : undefined;
  return (
    <>
      <WebViewModal
        visible={step.name === 'signing'}
        uri={step.name === 'signing' ? step.url : ''}
        onClose={flow.closeSigning}
      />
      <SignatureCheck isOpen={step.name === 'checkingSignature'} />
      <SelectPaymentModal
        isOpen={step.name === 'paymentMode'}
        userAmount={userAmount}
        rfqCugUser={rfqCugUser}
        onClose={flow.onPaymentModeSelect}
      />
      <NeftInstructionsModal
        isOpen={step.name === 'neft'}
        userAmount={userAmount}
        onClose={flow.onNeftInstructionsModalClose}
        onCancel={flow.cancelNeft}
      />
    </>
  );
}
