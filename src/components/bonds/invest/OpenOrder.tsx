import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import { useIsReadable } from '@/hooks/useIsReadable';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { MISSING } from '@/utils/figures';
import { SectionCard } from '../SectionCard';
import type { InvestFlow } from './investFlow';
import { SignedOrderNotice } from './SignedOrderNotice';

const CONFIRM = 'Confirm payment';

/** An earlier purchase of the asset that isn't done yet. */
export type OpenOrderState =
  /** The host hasn't confirmed the payment. */
  | { name: 'unconfirmed'; receipt: RazorpaySuccess }
  /** The app was ended during the checkout. */
  | { name: 'uncertain' }
  | { name: 'signed'; userAmount?: number };

interface Props {
  state: OpenOrderState;
  flow: InvestFlow;
}

/** Takes the place of the state card, which would call the order not placed and invite another. */
export function OpenOrder(props: Props) {
  return <Notice key={props.state.name} {...props} />;
}

function Notice({ state, flow }: Props) {
  // It appears when it has loaded, perhaps under the second tap on whatever led to the page.
  const isReadable = useIsReadable(true, 0);
  return (
    <View style={!isReadable && styles.unread}>
      <SectionCard>
        {state.name === 'unconfirmed' && (
          <>
            <UnconfirmedPaymentNotice
              paymentId={state.receipt.razorpay_payment_id ?? MISSING}
              buttonLabel={CONFIRM}
            />
            <RegularButton size="M" label={CONFIRM} onPress={flow.confirmPayment} />
          </>
        )}
        {state.name === 'uncertain' && <UncertainPaymentNotice onDeny={flow.denyPayment} />}
        {state.name === 'signed' && (
          <SignedOrderNotice userAmount={state.userAmount} onPay={flow.payOrder} />
        )}
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create({ unread: { pointerEvents: 'none' } });
