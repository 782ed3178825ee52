import { HttpError, serverMessage } from '@/http/HttpError';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { isClosedByUser } from '../checkout';
import type { Message } from '../journal/createTeller';
import type { ReportResult } from './reportResult';

const FALLBACK = 'Something went wrong';
const DO_NOT_PAY_AGAIN = 'Only its confirmation is outstanding. Please do not pay again.';
const PAID = 'Your payment has been made';
const REASSURANCE = `${PAID}. ${DO_NOT_PAY_AGAIN}`;
const CHECK_BANK = 'Please look at your bank account before you pay again.';

const statusText = (status?: string) => (status ? `Payment Status: ${status}` : FALLBACK);

export const confirmedMessage = (name: string): Message => ({
  type: 'success',
  text: `Your payment is confirmed. It was for ${name}.`,
  onPage: ['Congratulations', 'Your order has been placed successfully!'],
});

const IF_DEBITED = 'If the amount has left your account, please contact us before you pay again.';

/** `hasReceipt` if the gateway called it successful. */
export function declinedMessage(name: string, status?: string, hasReceipt = false): Message {
  const text = `Your payment for ${name} was not successful, so your order is not placed.`;
  if (!hasReceipt) return { type: 'error', text, onPage: ['', statusText(status)] };
  const onPage = ['', `${statusText(status)}\n\n${IF_DEBITED}`] as const;
  return { type: 'error', text: `${text} ${IF_DEBITED}`, onPage };
}

/** Descriptions from the Android SDK that tell the user nothing. */
const UNHELPFUL_DESCRIPTIONS = ['Payment Error', 'undefined', ''];

/** Silent if the user has closed the checkout. */
export function failureMessage(name: string, failure: RazorpayFailure): Message | undefined {
  if (isClosedByUser(failure)) return undefined;
  const { description = '' } = failure;
  const reason = UNHELPFUL_DESCRIPTIONS.includes(description) ? CHECK_BANK : description;
  return {
    type: 'error',
    text: `Your payment for ${name} failed. ${reason}`,
    onPage: ['Your payment failed', reason],
  };
}

/** For a payment that the gateway has taken. There is no result while the host hasn't answered. */
export function outstandingMessage(name: string, result?: ReportResult): Message {
  const text = `Your payment for ${name} has been made. ${DO_NOT_PAY_AGAIN}`;
  if (!result) return { type: 'success', text, onPage: [PAID, DO_NOT_PAY_AGAIN] };
  if (result.outcome === 'unclear') {
    return {
      type: 'success',
      text,
      onPage: ['', `${statusText(result.paymentStatus)}\n\n${REASSURANCE}`],
    };
  }
  // Our own messages say "try again", which here would read as "pay again".
  const error = result.outcome === 'lost' ? result.error : undefined;
  const body = error instanceof HttpError ? error.response?.data : undefined;
  const reason = serverMessage(body);
  const onPage = reason ? ([reason, REASSURANCE] as const) : ([PAID, DO_NOT_PAY_AGAIN] as const);
  return { type: 'success', text, onPage };
}

interface Uncertainty {
  /** The gateway's text. */
  reason?: string;
  /** An earlier payment of the order is meant. */
  isEarlier?: boolean;
}

export function uncertainMessage(name: string, { reason, isEarlier }: Uncertainty): Message {
  const payment = isEarlier ? 'earlier payment' : 'payment';
  return {
    type: 'error',
    text: `Your ${payment} for ${name} may be on its way. ${CHECK_BANK}`,
    onPage: [`Your ${payment} may be on its way`, [reason, CHECK_BANK].filter(Boolean).join(' ')],
  };
}
