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
import { habits } from './habits';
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
import { razorpay } from './partners/razorpay';
import { signing } from './partners/signing';
import { stocksPartner } from './partners/stocksPartner';
import { upiHelp } from './partners/upiHelp';
import { phone } from './phone/page';
import { depositReferrals } from './referral/onFd';
import { referrals } from './referral/referrals';
import { createRouter, type SandboxContext, type SandboxEnv } from './router';
import { shares } from './shares/onStocks';
import { reports } from './shares/reports';
import { rejectStaleTokens } from './signIn';
import { sisterJump } from './sister/onMain';
import { sisterPlatform } from './sister/sister';
import { sisterWeb } from './sister/sisterWeb';
import { webApp } from './sister/webApp';
import { newSandbox, type Sandbox } from './state';
import { usStocksTerms } from './usStocks/terms';
import { usStocks } from './usStocks/usStocks';
import { notFoundPage, webSite } from './web/site';

/** The routers of each host. A nested host must be listed before its parent. */
const HOSTS: Record<string, Hono<SandboxEnv>[]> = {
  main: [
    ...[rejectStaleTokens, auth, contact, pushTokens, reviews, userStates],
    ...[kyc, checks, investor, faqs, referrals, reports],
    ...[bondsOnMain, bullionSignIn, usStocks, sisterJump],
  ],
  bonds: [auth, contact, investor, checks, bonds, reports],
  stocks: [auth, contact, investor, shares, reports],
  fd: [auth, contact, deposits, depositReferrals, faqs, reports],
  bullion: [bullionPartner],
  'kivo/web/bonds': [sisterWeb, notFoundPage],
  'kivo/web': [sisterWeb, notFoundPage],
  kivo: [sisterPlatform],
  'web/bonds': [webApp, notFoundPage],
  web: [webApp, webSite, notFoundPage],
};

/** Third-party services, shared by all environments. */
const SERVICES: Record<string, Hono<SandboxEnv>[]> = {
  'asset-host': [assetHost],
  firebase: [remoteConfig, database],
  google: [google],
  partner: [
    signing,
    documentLocker,
    depositPartner,
    usStocksTerms,
    stocksPartner,
    paymentGateway,
    razorpay,
    upiHelp,
  ],
};

const ENVIRONMENTS = ['uat', 'prod', 'india'];

/** Top-level path segments that the sandbox serves; all other paths go to the app. */
export const PREFIXES = [...ENVIRONMENTS, ...Object.keys(SERVICES), 'sandbox'];

/** Partner pages use the other loopback name, which makes them cross-origin to the app. */
const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;
const corsPolicy = cors({
  credentials: true,
  origin: (origin, { req }) => {
    if (/^\/(asset-host|fonts)\//.test(req.path)) return '*';
    return LOOPBACK.test(origin) ? origin : null;
  },
});

/** Unknown API paths return a JSON 404 instead of falling through to the app's page. */
const notFound = (context: SandboxContext) => {
  const { method, path } = context.req;
  return context.json({ success: false, message: `Nothing answers ${method} ${path}` }, 404);
};

function combineRouters(routers: Hono<SandboxEnv>[]): Hono<SandboxEnv> {
  const hostRouter = createRouter();
  for (const router of routers) hostRouter.route('/', router);
  return hostRouter;
}

/** Creates a sandbox with its own state. It can handle requests without listening on a port. */
export function createSandbox(): Hono<SandboxEnv> {
  const states = new Map<string, Sandbox>();
  const sandbox = createRouter();
  sandbox.use(corsPolicy, async (context, next) => {
    const name = context.req.header('x-sandbox') ?? '';
    const state = states.get(name) ?? newSandbox();
    states.set(name, state);
    context.set('sandbox', state);
    await next();
  });
  sandbox.route('/sandbox', controls).route('/sandbox', phone);
  sandbox.use(habits, faults);
  for (const [name, routers] of Object.entries(HOSTS)) {
    const hostRouter = combineRouters(routers);
    for (const environment of ENVIRONMENTS) sandbox.route(`/${environment}/${name}`, hostRouter);
  }
  for (const [name, routers] of Object.entries(SERVICES)) {
    sandbox.route(`/${name}`, combineRouters(routers));
  }
  for (const prefix of PREFIXES) sandbox.all(`/${prefix}/*`, notFound);
  return sandbox;
}

/** The default instance. */
export const app = createSandbox();
