import axios from 'axios';
import { SESSION_KEY, type Session } from '@/http/session';
import { storage } from '@/platform/storage';
import { createSandbox } from '../../sandbox/app';

axios.defaults.adapter = 'fetch';

export interface SentRequest {
  method: string;
  url: URL;
  headers: Headers;
  body: unknown;
}

/**
 * Routes `fetch`, and so every HTTP client, to a new in-process sandbox. Cookies persist between
 * requests, as on a device.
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
    const response = await sandbox.request(request);
    for (const cookie of response.headers.getSetCookie()) {
      const [name = '', value = ''] = (cookie.split(';')[0] ?? '').split('=');
      if (value) cookies.set(name, value);
      else cookies.delete(name);
    }
    return response;
  };

  /** Calls one of the sandbox's `/sandbox/*` control endpoints. */
  async function control(name: 'sign-in' | 'expire' | 'next', body: object) {
    const init = {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    };
    return (await sandbox.request(`/sandbox/${name}`, init)).json();
  }

  /** Stores a session for the user with this phone number, so that requests carry their token. */
  async function signIn(phone: string): Promise<Session> {
    const session: Session = await control('sign-in', { phone });
    await storage.setItem(SESSION_KEY, JSON.stringify(session));
    return session;
  }

  return { requests, control, signIn };
}

/** Starts a new sandbox with this user signed in. */
export async function startSandboxAs(phone: string) {
  const sandbox = startSandbox();
  await sandbox.signIn(phone);
  return sandbox;
}
