import { onSignOut } from '@/http/signOutWatch';
import { presses } from '@/platform/lastPress';
import { platformName } from '@/platform/platformName';
import {
  type RazorpayCheckoutOptions,
  type RazorpayFailure,
  type RazorpaySuccess,
  razorpay,
} from '@/platform/sdk/razorpay';
import { holdResultToasts } from '@/platform/toast';

export type CheckoutResult =
  { status: 'paid'; response: RazorpaySuccess } | { status: 'failed'; failure: RazorpayFailure };

/**
 * Results of orders wait while a checkout covers the app, or they would be hidden behind it. Returns
 * the function that ends this. A checkout may never say that it has closed: a press on the app does.
 */
export function coverApp(): () => void {
  const ends = [holdResultToasts(), presses.subscribe(uncover), onSignOut(uncover)];
  function uncover(): void {
    for (const end of ends) end();
  }
  return uncover;
}

/**
 * Opens the checkout and never rejects: closing it counts as a failure. "paid" is only the
 * gateway's result; the order is placed once its host has confirmed the report.
 */
export function runCheckout(options: RazorpayCheckoutOptions): Promise<CheckoutResult> {
  return razorpay
    .open(options)
    .finally(coverApp())
    .then(
      (response) => ({ status: 'paid', response }),
      (rejection) => ({ status: 'failed', failure: toFailure(rejection) }),
    );
}

const errorOf = ({ error, details }: RazorpayFailure) => error ?? details?.error ?? {};

/** For the texts that the SDKs send instead of an explanation. */
const UNHELPFUL = /^(payment (error|failed)|undefined|null|)$/i;

/** What the gateway and the SDK say. On Android, the outer description is the whole error as JSON. */
const textsOf = (failure: RazorpayFailure): string[] =>
  [errorOf(failure).description, failure.description]
    .map((text) => text?.trim() ?? '')
    .filter((text) => !UNHELPFUL.test(text) && !/^[[{]/.test(text));

/** For the user, as a sentence. */
export const failureText = (failure: RazorpayFailure): string | undefined =>
  textsOf(failure)[0]?.replace(/[^.!?]$/, '$&.');

/**
 * How a checkout has ended without a receipt. "unclear": the connection broke off, perhaps after the payment, or
 * an earlier payment has gone through.
 */
export type CheckoutEnding = 'closed' | 'declined' | 'unclear';

const ENDING_OF_REASON: Readonly<Record<string, CheckoutEnding>> = {
  payment_cancelled: 'closed',
  network_error: 'unclear',
  order_already_paid: 'unclear',
};

/** Android's, if the gateway hasn't said anything. */
const NO_REASON = 'payment_error';

/** The code that each SDK has for it, or else its words. */
const CLOSED = { android: 0, ios: 2, text: /cancelled by user/i };
const OFFLINE = { android: 2, ios: 0, text: /network error|internet|connection/i };

export function endingOf(failure: RazorpayFailure): CheckoutEnding {
  const { reason = '' } = errorOf(failure);
  const known = ENDING_OF_REASON[reason];
  if (known) return known;
  const platform = failure.details ? 'ios' : 'android';
  const texts = textsOf(failure);
  const says = ({ text }: typeof CLOSED) => texts.some((each) => text.test(each));
  // Closing cancels a payment that is under way, and the gateway says so. Any other reason is that of the last one.
  const isAfterDecline = reason !== '' && reason !== NO_REASON;
  if (failure.code === CLOSED[platform] || says(CLOSED))
    return isAfterDecline ? 'declined' : 'closed';
  // iOS has the same code for what the gateway has declined.
  const isDeclined = platform === 'ios' && reason !== '';
  if ((failure.code === OFFLINE[platform] && !isDeclined) || says(OFFLINE)) return 'unclear';
  return reason || texts.length > 0 ? 'declined' : 'unclear';
}

/** For analytics. The SDKs add the payer's details, and tell some of it twice. */
export function describeFailure(failure: RazorpayFailure): object {
  const { reason, source, step } = errorOf(failure);
  return { code: failure.code, description: failureText(failure), reason, source, step };
}

/** An SDK that can't start throws a plain error. Its message goes where each platform has it. */
function toFailure(rejection: RazorpayFailure | Error): RazorpayFailure {
  if (!(rejection instanceof Error)) return rejection;
  const error = { description: rejection.message };
  return { ...error, error, details: { error } };
}

/**
 * The fields that every host expects for a failure on iOS. The products differ in how they name
 * the order, so each passes its own `errorFields`, which are added to `error`.
 */
export function iosFailureReport(
  { code, description, details }: RazorpayFailure,
  errorFields: object = {},
) {
  const hasError = Object.keys(details?.error ?? {}).length > 0;
  const error: NonNullable<RazorpayFailure['error']> & RazorpayFailure['details'] = {
    ...(hasError ? details?.error : details),
    ...errorFields,
  };
  return {
    code: code ?? '',
    name: details?.name ?? '',
    email: details?.email ?? '',
    description: description ?? '',
    contact: details?.contact ?? '',
    error,
  };
}

/**
 * What the hosts of bonds and of the sister platform expect. Without the order's id, a late report would end a
 * newer order, which may just be being paid.
 */
export function failureReport(failure: RazorpayFailure, orderId: string): object {
  const order = { order_id: orderId };
  if (platformName === 'ios') return iosFailureReport(failure, { metadata: order });
  const { error } = failure;
  return { ...failure, error: { ...error, metadata: { ...error?.metadata, ...order } } };
}
