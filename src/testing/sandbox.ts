import axios from 'axios';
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
    requests.push({
      method: request.method,
      url: new URL(request.url),
      headers: request.headers,
      body: body && JSON.parse(body),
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

  return {
    requests,
    /** Steers the sandbox: see its controls. */
    control: async (name: 'sign-in' | 'expire' | 'next', body: object) => {
      const init = {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body),
      };
      return (await sandbox.request(`/sandbox/${name}`, init)).json();
    },
  };
}
