import { getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { partnerPage } from '../partners/page';
import type { Person } from '../people';
import type { SandboxContext } from '../router';
import { issueSsoToken, ssoTokenOwner } from './ssoTokens';

const COOKIE = 'visit';

/** Sets the cookie that identifies the user to the web pages. */
export const startWebSession = (context: SandboxContext, person: Person): void =>
  setCookie(context, COOKIE, issueSsoToken(context, person), { path: '/', sameSite: 'Lax' });

export const webSessionUser = (context: SandboxContext): Person | undefined =>
  ssoTokenOwner(context, getCookie(context, COOKIE));

/**
 * The web apps route by URL fragment, which the server never sees, so this page redirects to the
 * equivalent path.
 */
export const hashRedirectPage = html`<!doctype html>
  <title>One moment…</title>
  <script>
    location.replace('view' + location.hash.slice(1).split('?')[0]);
  </script>`;

export const sessionEndedPage = (partner: string) =>
  partnerPage({
    partner,
    title: 'Your visit has ended',
    lead: 'Please open this page from the app again.',
    choices: [],
  });
