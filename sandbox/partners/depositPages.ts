/*
 * Builds the pages of the deposit partner's app as plain data: a title, a message and choices. A
 * deep link leads to an offer, the tax savers, the user's deposits or the home page. The `to`
 * paths of the choices match the partner's routes, so a changed path must be changed there too.
 * Nothing here alters a deposit.
 */
import type { UpswingPage } from '@/platform/simulator/upswingPages';
import { type Deposit, netWorthOf, statusOf } from '../deposits/deposit';
import { bestTenure, ISSUERS, type Issuer, issuerOf, rateOf } from '../deposits/issuers';
import { depositsOf } from '../deposits/orders';
import { rupees } from '../money';
import type { Person } from '../people';

/**
 * Expects a tenure for which the issuer has a rate; otherwise the text would read "undefined%". A
 * rate of 7.5 becomes "7.50%".
 */
const percent = (issuer: Issuer, months: number) => `${rateOf(issuer, months)?.toFixed(2)}%`;

/** A page with only a message. */
export const notice = (message: string, title = 'Fixed deposits'): UpswingPage => ({
  title,
  message,
  choices: [],
});

/** One choice per issuer, at the tenure that `tenureOf` picks. */
const offersOf = (issuers: Issuer[], tenureOf: (issuer: Issuer) => number) =>
  issuers.map((issuer) => {
    const months = tenureOf(issuer);
    return {
      label: `${issuer.name}, ${percent(issuer, months)}`,
      to: `offers/${issuer.code}/${months}`,
    };
  });

export const home = (): UpswingPage => ({
  title: 'Fixed deposits',
  message: 'Where do you want to deposit?',
  choices: offersOf(
    ISSUERS.filter(({ state }) => !state),
    bestTenure,
  ),
});

/** By law, tax-saving deposits are five-year bank deposits. */
const taxSavers = (): UpswingPage => ({
  title: 'Tax-saving deposits',
  message: 'Locked in for five years. Up to ₹1,50,000 a year can lower your taxable income.',
  choices: offersOf(
    ISSUERS.filter((issuer) => issuer.kind === 'bank' && rateOf(issuer, 60)),
    () => 60,
  ),
});

/** Returns the refusal message if this user can't book with this issuer. */
export function validateBooking(
  { residence }: Person,
  { name, state }: Issuer,
): string | undefined {
  // The offer's own state is checked before the residence, so someone abroad is told that an offer
  // has ended rather than that they can't book.
  if (state === 'upcoming') return `${name} doesn't take deposits yet. Please look in next month.`;
  if (state === 'historical') return 'This offer has ended.';
  if (residence === 'resident') return undefined;
  return 'Fixed deposits are for people who live in India. According to your KYC, you live abroad.';
}

/**
 * Checks the booking rules first, so a refusal replaces the amounts with a page without choices.
 * Otherwise, each amount's path extends the offer's path: 50,000 for 12 months ends in
 * `/12/50000`.
 */
export function amounts(person: Person, issuer: Issuer, months: number): UpswingPage {
  const refusal = validateBooking(person, issuer);
  if (refusal) return notice(refusal, issuer.name);
  return {
    title: issuer.name,
    message: `${percent(issuer, months)} a year for ${months} months. How much do you want to deposit?`,
    choices: [issuer.minimum, 50_000, 150_000].map((amount) => ({
      label: rupees(amount),
      to: `offers/${issuer.code}/${months}/${amount}`,
    })),
  };
}

const isUnpaid = ({ paidAt, ended }: Deposit) => !ended && paidAt === undefined;

export function payment(deposit: Deposit): UpswingPage {
  const { orderId, product, amount, months, rate } = deposit;
  const bank = issuerOf(product)?.name;
  // A deposit that is paid or has ended gets only its status, so an old link can't offer payment
  // again. If the issuer isn't found, `bank` is undefined and the notice falls back to its default
  // title.
  if (!isUnpaid(deposit)) return notice(`The status of this deposit: ${statusOf(deposit)}.`, bank);
  return {
    title: `Pay ${rupees(amount)}`,
    message: `To ${bank}, for ${months} months at ${rate.toFixed(2)}% a year.`,
    choices: [
      { label: 'Pay by UPI', to: `orders/${orderId}/paid` },
      { label: 'Let the payment fail', to: `orders/${orderId}/failed` },
      { label: 'Cancel the deposit', to: `orders/${orderId}/cancelled` },
    ],
  };
}

function dashboard(person: Person): UpswingPage {
  const deposits = depositsOf(person);
  // Paid deposits that are still pending are only mentioned in the message; the choices below list
  // the unpaid ones.
  const waiting = deposits.filter(
    (deposit) => deposit.paidAt !== undefined && statusOf(deposit) === 'pending',
  );
  const worth = `They are worth ${rupees(netWorthOf(deposits).currentAmount.amount)} today.`;
  // With 50,000 and 20,000 waiting, the message says that ₹70,000 is still being confirmed. With
  // nothing waiting, that sentence is left out.
  const total = waiting.reduce((sum, { amount }) => sum + amount, 0);
  return {
    title: 'Your deposits',
    message: total > 0 ? `${worth} The bank is still confirming ${rupees(total)}.` : worth,
    choices: deposits.filter(isUnpaid).map(({ orderId, product, amount }) => ({
      label: `Pay ${rupees(amount)} to ${issuerOf(product)?.name}`,
      to: `orders/${orderId}`,
    })),
  };
}

/** The page for a deep link, which may or may not be URL-encoded. */
export function pageAt(url: string, person: Person): UpswingPage {
  // Accepts `=` or its encoded form, and the capture stops at the first character that isn't a
  // capital letter: `fsiList%3DBJFLIN%26source` gives BJFLIN.
  const issuer = issuerOf(/fsiList(?:=|%3D)([A-Z]+)/.exec(url)?.[1] ?? '');
  if (issuer) return amounts(person, issuer, bestTenure(issuer));
  if (url.includes('TAX_SAVER')) return taxSavers();
  // A plain text search finds the word in encoded and unencoded links alike. Anything unrecognised
  // opens the home page.
  return url.includes('dashboard') ? dashboard(person) : home();
}
