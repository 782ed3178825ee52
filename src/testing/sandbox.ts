import axios from 'axios';
import { SESSION_KEY, type Session } from '@/http/session';
import { storage } from '@/platform/storage';
import { createSandbox } from '../../sandbox/app';

axios.defaults.adapter = 'fetch';

/** What was asked, in the order of asking. */
export interface SentRequest {
  method: string;
  url: URL;
  headers: Headers;
  body: unknown;
}

/**
 * Puts a new sandbox under every client: requests are answered in this process, without a port,
 * and cookies are kept as a phone would.
 */
export function startSandbox() {
  const sandbox = createSandbox();
  const cookies = new Map<string, string>();
  const requests: SentRequest[] = [];

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const body = await request.clone().text();
    const isJson = request.headers.get('content-type')?.includes('json');
    requests.push({
      method: request.method,
      url: new URL(request.url),
      headers: request.headers,
      body: body && isJson ? JSON.parse(body) : body,
    });
    request.headers.set('cookie', [...cookies].map((cookie) => cookie.join('=')).join('; '));
    const answer = await sandbox.request(request);
    for (const cookie of answer.headers.getSetCookie()) {
      const [name = '', value = ''] = (cookie.split(';')[0] ?? '').split('=');
      if (value) cookies.set(name, value);
      else cookies.delete(name);
    }
    return answer;
  };

  /** Steers the sandbox: see its controls. */
  async function control(name: 'sign-in' | 'expire' | 'next', body: object) {
    const init = {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    };
    return (await sandbox.request(`/sandbox/${name}`, init)).json();
  }

  /** Lets the clients speak for the person with this phone number. */
  async function signIn(phone: string): Promise<Session> {
    const session: Session = await control('sign-in', { phone });
    await storage.setItem(SESSION_KEY, JSON.stringify(session));
    return session;
  }

  return { requests, control, signIn };
}

/** A new sandbox in which somebody is signed in. */
export async function startSandboxAs(phone: string) {
  const sandbox = startSandbox();
  await sandbox.signIn(phone);
  return sandbox;
}
