import type { CheckoutState } from './checkouts';
import type { AlertBox } from './phone';
import type { Claim, Order, Product, Stage } from './product';

// What must hold in every life. Each rule returns what is wrong, if anything.

/** What an order is before its host has heard of it. */
const NONE: Order = { id: '', stage: 'open' };

function findUntrue(
  text: string,
  claims: readonly Claim[],
  orders: readonly Order[],
  about: readonly Order[],
) {
  return claims
    .filter(({ stages, isAboutAny }) =>
      (isAboutAny && orders.length > 0 ? orders : about).every(
        ({ stage }) => !stages.includes(stage),
      ),
    )
    .map((claim) => claim.text.exec(text)?.[0])
    .find((found) => found !== undefined);
}

const names = (text: string, { id, names: others = [] }: Order) =>
  [id, ...others].some((name) => text.includes(name));

/** Whether a text says what is true of an order. */
export const isTrueOf = (text: string, { messages }: Product, { stage }: Order): boolean =>
  messages.some((claim) => claim.text.test(text) && claim.stages.includes(stage));

/**
 * No alert and no toast is untrue, about the order that it names, the newest one, or one of the
 * `others`, such as one of whose payment the user hasn't heard.
 */
export function findUntrueMessage(
  text: string,
  { messages }: Product,
  orders: readonly Order[],
  others: readonly Order[],
) {
  const newest = orders.at(-1) ?? NONE;
  const named = orders.filter((order) => names(text, order));
  const about = named.length > 0 ? named : [...others, newest];
  const { stage } = about.at(-1) ?? newest;
  return findUntrue(text, messages, orders, about) && `"${text}", but the order is ${stage}`;
}

export function findUntrueNotice(page: string, { notices }: Product, orders: readonly Order[]) {
  const about = orders.at(-1) ?? NONE;
  const untrue = findUntrue(page, notices, orders, [about]);
  return untrue && `"${untrue}", but the order is ${about.stage}`;
}

/**
 * A page that promises to tell the user how a payment has ended does so, without a reload. It may be about an older
 * one, which it names.
 */
export const findForgottenQuestion = (
  page: string,
  { isAsking }: Product,
  orders: readonly Order[],
  own?: Order,
) =>
  isAsking?.test(page) &&
  own?.stage === 'paid' &&
  !orders.some((order) => order.stage !== 'paid' && names(page, order))
    ? 'nobody asks any more, and the order is paid'
    : undefined;

/** When all is over, the page says what the host says. */
export function findMissingResult(
  page: string,
  { results, isAsking }: Product,
  orders: readonly Order[],
) {
  const { stage } = orders.at(-1) ?? NONE;
  const result = results[stage];
  // A payment whose end isn't known comes before what another phone has bought.
  return result && !result.test(page) && !isAsking?.test(page)
    ? `nothing like ${result}, but the order is ${stage}`
    : undefined;
}

export const QUESTION = /Did you pay for/;

/** Only who may have paid is asked: no checkout that was declined leads to a question. */
export const findNeedlessQuestion = (text: string, checkouts: readonly CheckoutState[]) =>
  QUESTION.test(text) && checkouts.every((state) => state === 'paid' || state === 'declined')
    ? 'no payment can be on its way'
    : undefined;

/** With simple hosts, a page says at once that an order has come to nothing at its checkout. */
export const findSilence = (
  page: string,
  { failed, isAsking }: Product,
  own: Order | undefined,
  failedId: string,
) =>
  failed &&
  own?.stage === 'ended' &&
  own.id === failedId &&
  !failed.test(page) &&
  !isAsking?.test(page)
    ? `nothing like ${failed}, but the last order has ended`
    : undefined;

/** Money moves once, and an order is sent once, or the user has read of the first time before. */
export const findBlindRepeat = (isTold: boolean) =>
  isTold ? undefined : 'the user has not been told of the last time';

/** Nothing ends an order whose transfer may be on its way. */
export const findLostTransfer = (before: Stage | undefined, now: Stage) =>
  before === 'transfer' && now === 'ended' ? 'its transfer may be on its way' : undefined;

/** What is sold is paid out, or the user knows that it isn't. */
export const findMissingPayout = (orders: readonly Order[], isTold: boolean) =>
  !isTold && orders.some(({ stage }) => stage === 'sold') ? 'sold, but not paid out' : undefined;

/** What waits for an answer of the user. */
export interface Open {
  alerts: readonly AlertBox[];
  hasCheckout: boolean;
  hasSheet: boolean;
}

/**
 * After a sign-out nothing opens. The app can close neither an alert nor a checkout, so they may stay
 * from `before`; but then their answers must lead to nothing.
 */
export function findOpenedAfterSignOut(now: Open, before: Open): string | undefined {
  const question = now.alerts.find(
    (alert) => alert.buttons.length > 1 && !before.alerts.includes(alert),
  );
  if (question) return `the question "${question.text}"`;
  if (now.hasCheckout && !before.hasCheckout) return 'a checkout';
  return now.hasSheet ? 'a sheet' : undefined;
}

const PROGRAM_ERROR =
  /TypeError(?!: Network)|ReferenceError|RangeError|is not a function|Maximum update depth|Too many re-renders/;

/** Nothing throws. */
export const findProgramError = (errors: readonly string[]) =>
  errors.find((text) => PROGRAM_ERROR.test(text))?.slice(0, 300);
