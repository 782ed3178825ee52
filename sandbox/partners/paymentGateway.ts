/*
 * Plays the payment gateway of the sandbox. Other code opens a payment or a mandate here, hands
 * over a callback and gets a session id; the browser later presents that id together with an
 * outcome. Both kinds wait in maps that are kept per sandbox, and an entry is removed before its
 * callback runs, so the id can't be used a second time. Payments are settled by a JSON post,
 * mandates by following a link that ends in a redirect to the return URL.
 */
import { randomUUID } from 'node:crypto';
import { html } from 'hono/html';
import { refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { type Sandbox, stateFor } from '../state';
import { cashfree } from './cashfree';
import { partnerPage } from './page';

/**
 * The list serves twice: as the source of the type and, at run time, as the check in
 * `/gateway/pay`. `as const` keeps the literals, without which the type would widen to any string.
 */
const PAYMENT_OUTCOMES = ['SUCCESS', 'FAILED', 'PENDING'] as const;
type PaymentOutcome = (typeof PAYMENT_OUTCOMES)[number];
type Settle = (outcome: PaymentOutcome) => void;

/** A bank that is slow to approve a mandate does so after this time. */
const BANK_MS = 60_000;

/** Authorisation for recurring debits. */
export interface Mandate {
  /** What the payer agrees to. */
  terms: Record<string, string>;
  approve(): void;
  /** The return URL; the outcome is appended to it. */
  returnTo: string;
}

/** Pending payments and mandates by session id. Each session can be used once. */
const sessionsOf = stateFor((_: Sandbox) => ({
  payments: new Map<string, Settle>(),
  mandates: new Map<string, Mandate>(),
}));

/**
 * Keeps the callback until `/gateway/pay` reports a valid outcome for the returned id. Until then
 * nothing is settled, however long that takes.
 */
export function openPayment(context: SandboxContext, settle: Settle): string {
  const session = `session_${randomUUID()}`;
  sessionsOf(context.get('sandbox')).payments.set(session, settle);
  return session;
}

export function openMandate(context: SandboxContext, mandate: Mandate): string {
  const session = `sub_session_${randomUUID()}`;
  sessionsOf(context.get('sandbox')).mandates.set(session, mandate);
  return session;
}

const partner = 'Secure payments';
const UPI_APP = 'upi://mandate';

const expiredPage = () =>
  partnerPage({
    partner,
    title: 'This page has expired',
    lead: 'Please go back to the app and start again.',
    choices: [],
  });

/**
 * The links to outcomes have no leading slash, so on `/gateway/mandates/<session>` they resolve to
 * `/gateway/mandates/<session>/SUCCESS` and the like, which the second mandate route answers.
 */
const mandatePage = (session: string, { terms }: Mandate) =>
  partnerPage({
    partner,
    title: 'Set up auto-debit',
    lead: 'Your UPI app asks you once. After that the instalments are debited by themselves.',
    body: html`<dl style="display: grid; grid-template-columns: auto 1fr; gap: 8px 16px; margin-top: 20px">
      ${Object.entries(terms).map(
        ([name, value]) =>
          html`<dt>${name}</dt><dd style="text-align: right; font-weight: 600">${value}</dd>`,
      )}
    </dl>`,
    choices: [
      { label: 'Approve', to: `${session}/SUCCESS` },
      {
        label: 'Open my UPI app',
        to: UPI_APP,
        // On the web the app can't intercept this link, so post it as a message too.
        message: { type: 'address', href: UPI_APP },
      },
      { label: 'Let the bank answer later', to: `${session}/BANK_APPROVAL_PENDING` },
      { label: 'Let it fail', to: `${session}/FAILED` },
      { label: 'Let it lapse', to: `${session}/VOID` },
      { label: 'Cancel', to: `${session}/CANCELLED` },
    ],
  });

/** The gateway for bullion payments and mandates. */
export const paymentGateway = createRouter()
  .post('/gateway/pay', async (context) => {
    const { session = '', outcome } = await context.req.json<{
      session?: string;
      outcome?: string;
    }>();
    const { payments } = sessionsOf(context.get('sandbox'));
    const settle = payments.get(session);
    // `find` returns the listed literal, which narrows the posted string to the type that `settle`
    // takes. An unknown outcome is refused before the deletion, so the session stays open.
    const validOutcome = PAYMENT_OUTCOMES.find((candidate) => candidate === outcome);
    if (!settle || !validOutcome)
      return refuse(context, 'This payment has expired. Please start again.');
    payments.delete(session);
    settle(validOutcome);
    return respond(context);
  })
  .get('/gateway/js/v3/cashfree.js', (context) =>
    context.body(cashfree, 200, { 'content-type': 'text/javascript' }),
  )
  .get('/gateway/mandates/:session', (context) => {
    const session = context.req.param('session');
    const mandate = sessionsOf(context.get('sandbox')).mandates.get(session);
    return mandate ? context.html(mandatePage(session, mandate)) : context.html(expiredPage(), 404);
  })
  .get('/gateway/mandates/:session/:outcome{[A-Z_]+}', (context) => {
    const { session, outcome } = context.req.param();
    const { mandates } = sessionsOf(context.get('sandbox'));
    const mandate = mandates.get(session);
    if (!mandate) return context.html(expiredPage(), 404);
    mandates.delete(session);
    if (outcome === 'SUCCESS') mandate.approve();
    // The redirect doesn't wait for this approval. `approve` is passed without its object, so it
    // must not use `this`. `unref` lets the process exit while the timer is pending.
    if (outcome === 'BANK_APPROVAL_PENDING') setTimeout(mandate.approve, BANK_MS).unref();
    // The outcome is appended as it is, so `returnTo` must end where the value belongs:
    // "…?status=" becomes "…?status=FAILED".
    return context.redirect(mandate.returnTo + outcome);
  });
