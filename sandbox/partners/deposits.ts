/*
 * Serves the deposit partner's app, where each request returns the next page. The session token in
 * the body identifies the guest, whose list of deposits is the shared state. Booking adds an
 * unpaid deposit to it, and a later request marks that deposit as paid, failed or cancelled.
 */
import type { UpswingPage } from '@/platform/simulator/upswingPages';
import { guestOf } from '../deposits/guests';
import { issuerOf, rateOf } from '../deposits/issuers';
import { depositsOf, newDeposit } from '../deposits/orders';
import { rupees } from '../money';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { amounts, home, notice, pageAt, payment, validateBooking } from './depositPages';

interface GuestRequest {
  guestSessionToken?: string;
  /** The deep link that the partner's app was opened with. */
  address?: string;
}

/** Responds with a page for the guest whom the session token identifies. */
async function respondToGuest(
  context: SandboxContext,
  render: (guest: Person, address: string) => UpswingPage,
) {
  const { guestSessionToken = '', address = '' } = await context.req.json<GuestRequest>();
  const guest = guestOf(context.get('sandbox'), guestSessionToken);
  const sessionEnded = 'Your visit has ended. Please go back to the app and try again.';
  // An unknown token still gets a normal page, with a message and no choices, and `render` doesn't
  // run. Nothing can be booked or settled without a guest.
  return context.json(guest ? render(guest, address) : notice(sessionEnded));
}

function book(guest: Person, product: string, months: number, amount?: number): UpswingPage {
  const issuer = issuerOf(product);
  if (!issuer || !rateOf(issuer, months)) return home();
  // Covers two cases: no amount chosen yet, and a refused booking. `amounts` repeats the check and
  // shows the reason for the refusal.
  if (amount === undefined || validateBooking(guest, issuer)) return amounts(guest, issuer, months);
  // Text that isn't a number arrives as NaN, which fails the integer test, as does 5000.5. Both
  // get the same notice as an amount below the minimum.
  if (!Number.isInteger(amount) || amount < issuer.minimum) {
    return notice(`Please deposit at least ${rupees(issuer.minimum)}.`, issuer.name);
  }
  const deposit = newDeposit(issuer, months, amount);
  // Added before payment, so that the payment page's links can find it by its ID and the guest can
  // return to it from the dashboard.
  depositsOf(guest).push(deposit);
  return payment(deposit);
}

const OUTCOMES = {
  paid: 'Thank you. Your deposit is pending until the bank confirms it, in about half a minute.',
  failed: 'The payment failed. Nothing was taken from your account.',
  cancelled: 'Your deposit is cancelled.',
};

function settle(guest: Person, orderId: string, outcome?: string): UpswingPage {
  // Searches only this guest's deposits, so another person's order ID counts as unknown.
  const deposit = depositsOf(guest).find((candidate) => candidate.orderId === orderId);
  if (!deposit) return notice('This deposit is not known.');
  // The first outcome is final. Repeating the request, or cancelling after payment, changes
  // nothing and shows the current status.
  if (deposit.paidAt || deposit.ended) return payment(deposit);
  if (outcome === 'paid') deposit.paidAt = Date.now();
  else if (outcome === 'failed' || outcome === 'cancelled') deposit.ended = outcome;
  else return payment(deposit);
  return notice(OUTCOMES[outcome]);
}

/** The partner's app for booking and paying deposits. Each response is a page of choices. */
export const depositPartner = createRouter()
  .post('/deposits/open', (context) =>
    respondToGuest(context, (guest, address) => pageAt(address, guest)),
  )
  .post('/deposits/offers/:product/:months/:amount?', (context) => {
    // A missing amount must stay undefined: converted to a number, it would be NaN and lead to the
    // minimum notice instead of the choice of amounts.
    const { product, months, amount } = context.req.param();
    return respondToGuest(context, (guest) =>
      book(guest, product, Number(months), amount === undefined ? undefined : Number(amount)),
    );
  })
  .post('/deposits/orders/:orderId/:outcome?', (context) => {
    // Without an outcome in the path, `settle` only shows the payment page, which is how the
    // dashboard links to an unpaid deposit.
    const { orderId, outcome } = context.req.param();
    return respondToGuest(context, (guest) => settle(guest, orderId, outcome));
  });
