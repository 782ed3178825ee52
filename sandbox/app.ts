import type { Hono } from 'hono';
import { cors } from 'hono/cors';
import { assetHost } from './assetHost/host';
import { bonds } from './bonds/onBonds';
import { bondsOnMain } from './bonds/onMain';
import { bullionSignIn } from './bullion/onMain';
import { bullionPartner } from './bullion/partner';
import { controls } from './controls';
import { deposits } from './deposits/deposits';
import { faqs } from './faqs/faqs';
import { faults } from './faults';
import { database } from './firebase/database';
import { remoteConfig } from './firebase/remoteConfig';
import { google } from './google';
import { checks } from './kyc/checks';
import { investor } from './kyc/investor';
import { kyc } from './kyc/kyc';
import { auth } from './main/auth';
import { contact } from './main/contact';
import { pushTokens } from './main/pushTokens';
import { reviews } from './main/reviews';
import { userStates } from './main/userStates';
import { depositPartner } from './partners/deposits';
import { documentLocker } from './partners/documentLocker';
import { paymentGateway } from './partners/paymentGateway';
import { signing } from './partners/signing';
import { stocksPartner } from './partners/stocksPartner';
import { phone } from './phone/page';
import { depositReferrals } from './referral/onFd';
import { referrals } from './referral/referrals';
import { createRouter, type SandboxContext, type SandboxEnv } from './router';
import { shares } from './shares/onStocks';
import { reports } from './shares/reports';
import { staleTokens } from './signIn';
import { sisterJump } from './sister/onMain';
import { sisterPlatform } from './sister/sister';
import { sisterWeb } from './sister/sisterWeb';
import { webApp } from './sister/webApp';
import { newSandbox, type Sandbox } from './state';
import { usStocks } from './usStocks/usStocks';
import { noPage, webSite } from './web/site';

/** Each host's families of answers. A host that lies below another one stands before it. */
const HOSTS: Record<string, Hono<SandboxEnv>[]> = {
  main: [
    ...[staleTokens, auth, contact, pushTokens, reviews, userStates],
    ...[kyc, checks, investor, faqs, referrals, reports],
    ...[bondsOnMain, bullionSignIn, usStocks, sisterJump],
  ],
  bonds: [auth, contact, investor, checks, bonds, reports],
  stocks: [auth, contact, investor, shares, reports],
  fd: [auth, contact, deposits, depositReferrals, faqs, reports],
  bullion: [bullionPartner],
  'kivo/web/bonds': [sisterWeb, noPage],
  'kivo/web': [sisterWeb, noPage],
  kivo: [sisterPlatform],
  'web/bonds': [webApp, noPage],
  web: [webApp, webSite, noPage],
};

/** Outside services, the same for every environment. */
const SERVICES: Record<string, Hono<SandboxEnv>[]> = {
  'asset-host': [assetHost],
  firebase: [remoteConfig, database],
  google: [google],
  partner: [signing, documentLocker, depositPartner, stocksPartner, paymentGateway],
};

const ENVIRONMENTS = ['uat', 'prod', 'india'];

/** The first parts of the paths that are the sandbox's; all others are the app's. */
export const PREFIXES = [...ENVIRONMENTS, ...Object.keys(SERVICES), 'sandbox'];

/** Partner pages are opened on the other name of this machine, so that they are foreign to the app. */
const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;
const letIn = cors({
  credentials: true,
  origin: (origin, { req }) => {
    if (req.path.startsWith('/asset-host/')) return '*';
    return LOOPBACK.test(origin) ? origin : null;
  },
});

/** An address without an answer is an error of its host, never the app's page. */
const unknownAddress = (context: SandboxContext) => {
  const { method, path } = context.req;
  return context.json({ success: false, message: `Nothing answers ${method} ${path}` }, 404);
};

function host(families: Hono<SandboxEnv>[]): Hono<SandboxEnv> {
  const answers = createRouter();
  for (const each of families) answers.route('/', each);
  return answers;
}

/** A sandbox with people and state of its own: a value that answers requests without any port. */
export function createSandbox(): Hono<SandboxEnv> {
  const states = new Map<string, Sandbox>();
  const sandbox = createRouter();
  sandbox.use(letIn, async (context, next) => {
    const name = context.req.header('x-sandbox') ?? '';
    const state = states.get(name) ?? newSandbox();
    states.set(name, state);
    context.set('sandbox', state);
    await next();
  });
  sandbox.route('/sandbox', controls).route('/sandbox', phone);
  sandbox.use(faults);
  for (const [name, families] of Object.entries(HOSTS)) {
    const answers = host(families);
    for (const environment of ENVIRONMENTS) sandbox.route(`/${environment}/${name}`, answers);
  }
  for (const [name, families] of Object.entries(SERVICES)) {
    sandbox.route(`/${name}`, host(families));
  }
  for (const prefix of PREFIXES) sandbox.all(`/${prefix}/*`, unknownAddress);
  return sandbox;
}

/** For whoever needs only one. */
export const app = createSandbox();
