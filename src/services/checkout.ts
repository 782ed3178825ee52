import { onSignOut } from '@/http/signOutWatch';
import { presses } from '@/platform/lastPress';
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

const reasonOf = ({ error, details }: RazorpayFailure) => (error ?? details?.error)?.reason ?? '';

/** The SDK's codes differ. On iOS, one counts only where the gateway gives no reason. */
const CLOSED = { android: 0, ios: 2 };
const OFFLINE = { android: 2, ios: 0 };
const hasCode = (failure: RazorpayFailure, codes: typeof CLOSED) =>
  failure.details
    ? !reasonOf(failure) && failure.code === codes.ios
    : failure.code === codes.android;

/** On iOS, the description alone may say so. */
export const isClosedByUser = (failure: RazorpayFailure): boolean =>
  hasCode(failure, CLOSED) ||
  reasonOf(failure) === 'payment_cancelled' ||
  /cancelled by user/i.test(failure.description ?? '');

/** The connection broke off, perhaps after the payment, or an earlier payment has gone through. */
export const mayBePaid = (failure: RazorpayFailure): boolean =>
  ['network_error', 'order_already_paid'].includes(reasonOf(failure)) ||
  (hasCode(failure, OFFLINE) && !isClosedByUser(failure));

/** Descriptions from the Android SDK that tell the user nothing. */
const UNHELPFUL_DESCRIPTIONS = ['Payment Error', 'Payment Failed', 'undefined', ''];

/** What the gateway says about it. On Android, the outer description is the whole error as JSON. */
export function failureText({ error, description = '' }: RazorpayFailure): string | undefined {
  const text = error?.description ?? description;
  return UNHELPFUL_DESCRIPTIONS.includes(text) ? undefined : text;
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
