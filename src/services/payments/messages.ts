import { showAlert } from '@/platform/alert';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { failureText } from '../checkout';
import type { Message } from '../journal/createTeller';

/** What a payment is for. */
interface Paid {
  name: string;
}

const DO_NOT_PAY_AGAIN = 'Only its confirmation is outstanding. Please do not pay again.';
const PAID = 'Your payment has been made';
const CHECK_BANK = 'Please look at your bank account before you pay again.';

const statusText = (status: string) => `Payment Status: ${status}`;

export const confirmedMessage = ({ name }: Paid): Message => ({
  type: 'success',
  text: `Your payment is confirmed. It was for ${name}.`,
  onPage: ['Congratulations', 'Your order has been placed successfully!'],
});

export function rejectedMessage({ name }: Paid): Message {
  const refund = 'Any amount debited will be refunded within 3-5 working days.';
  return {
    type: 'error',
    text: `Your order of ${name} is rejected. ${refund}`,
    onPage: ['Sorry, your order is rejected', refund],
  };
}

const IF_DEBITED = 'If the amount has left your account, please contact us before you pay again.';

/** For a payment that the host doesn't have, though money may have moved. `status` is the host's. */
export function declinedMessage({ name }: Paid, status?: string): Message {
  const text = `Your payment for ${name} was not successful, so your order is not placed.`;
  return {
    type: 'error',
    text: `${text} ${IF_DEBITED}`,
    onPage: ['', `${status ? statusText(status) : text}\n\n${IF_DEBITED}`],
  };
}

const NO_REASON = 'There was an issue processing your payment. Please try again';

export function failureMessage({ name }: Paid, failure: RazorpayFailure): Message {
  const reason = failureText(failure);
  return {
    type: 'error',
    text: `Your payment for ${name} failed. ${reason ?? 'Please try again.'}`,
    onPage: ['Your payment failed', reason ?? NO_REASON],
  };
}

/** For a payment that the gateway has taken. There is no status while the host hasn't said anything of it. */
export const outstandingMessage = ({ name }: Paid, status?: string): Message => ({
  type: 'success',
  text: `Your payment for ${name} has been made. ${DO_NOT_PAY_AGAIN}`,
  onPage: [PAID, [status && statusText(status), DO_NOT_PAY_AGAIN].filter(Boolean).join('\n\n')],
});

export const showUnconfirmedAlert = () => showAlert(PAID, DO_NOT_PAY_AGAIN);

/** `reason` is the gateway's. After "earlier", this is about a payment before the last one, which has failed. */
export const uncertainMessage = (
  { name }: Paid,
  reason?: string,
  payment: 'payment' | 'earlier payment' = 'payment',
): Message => ({
  type: 'error',
  text: `Your ${payment} for ${name} may be on its way. ${CHECK_BANK}`,
  onPage: [`Your ${payment} may be on its way`, [reason, CHECK_BANK].filter(Boolean).join(' ')],
});

export const awaitedMessage = ({ name }: Paid): Message => ({
  type: 'success',
  text: `Your order of ${name} awaits your transfer. Its page shows the account to pay to.`,
});

export const transferCancelledMessage = ({ name }: Paid): Message => ({
  type: 'error',
  text: `Your order of ${name} is cancelled, so please do not send the money. ${IF_SENT}`,
  onPage: ['Your order is cancelled', `Please do not send the money. ${IF_SENT}`],
});
const IF_SENT = 'If you have sent it already, please contact us.';

export const transferRefusedMessage = ({ name }: Paid, reason: string): Message => ({
  type: 'error',
  text: `Your order of ${name} could not be switched to a bank transfer. ${reason}`,
  onPage: ['', reason],
});
