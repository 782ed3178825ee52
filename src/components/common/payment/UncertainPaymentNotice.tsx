import { orderedOn } from '@/services/payments/orderedOn';
import { formatRupees } from '@/utils/money';
import { RegularButton } from '../buttons/RegularButton';
import { WarningNotice } from '../WarningNotice';

interface Props {
  orderedAt?: number;
  /** Tells it from the user's other payments. */
  amount?: number;
  onDeny(): void;
}

/**
 * For a checkout that didn't say how it ended, most often because the app was closed: until the host
 * knows more, nobody can tell whether the money has left the account.
 */
export const UncertainPaymentNotice = ({ orderedAt, amount, onDeny }: Props) => (
  <WarningNotice
    title="Your payment may be on its way"
    text={`${orderedOn(orderedAt)}We have not heard how it ended. We keep checking, and will tell you. Please look at your bank account first, and do not pay again if ${amount ? formatRupees(amount) : 'the amount'} was debited.`}
  >
    <RegularButton size="M" style="secondary" label="I did not pay" onPress={onDeny} />
  </WarningNotice>
);
