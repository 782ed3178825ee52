import { NPCI_IPO_FAQ, NPCI_IPO_PARTNERS } from '@/constants/faqs/links';
import { CONSULTATION_URL, HELP_LINKS, MLD_DOCUMENTS } from '@/settings/company';
import { createSandbox } from './app';

let sandbox: ReturnType<typeof createSandbox>;
beforeEach(() => {
  sandbox = createSandbox();
});

const post = (path: string, body: unknown, headers = {}) =>
  sandbox.request(path, {
    method: 'POST',
    body: JSON.stringify(body),
    headers: { 'content-type': 'application/json', ...headers },
  });

async function signIn(phone: string) {
  const response = await post('/sandbox/sign-in', { phone });
  const { token } = await response.json();
  return { token, cookie: response.headers.get('set-cookie')?.split(';')[0] ?? '' };
}

/** The message of the 401 that the main API returns for this token, if it rejects it. */
async function unauthorizedMessage(token: string) {
  const response = await sandbox.request(`/uat/main/anything?token=${token}`);
  return response.status === 401 ? (await response.json()).message : undefined;
}

test.each([
  ['/uat/main/nothing', 'application/json'],
  ['/prod/bullion/v1/nothing', 'application/json'],
  ['/india/no-such-host/', 'application/json'],
  ['/asset-host/app/images/svg/icons/no-such-icon.svg', 'application/json'],
  ['/asset-host/..%2F..%2F..%2Fpackage.json', 'application/json'],
  ['/uat/web/nothing', 'text/html'],
  ['/uat/kivo/web/nothing', 'text/html'],
])('an unknown URL returns 404: %s', async (path, type) => {
  const response = await sandbox.request(path);
  expect(response.status).toBe(404);
  expect(response.headers.get('content-type')).toContain(type);
});

test('a token or a cookie identifies the user until sign-out', async () => {
  const { token, cookie } = await signIn('9000000003');
  expect(await unauthorizedMessage(token)).toBeUndefined();
  await post('/uat/main/auth/logout', {}, { cookie });
  expect(await unauthorizedMessage(token)).toBe('Your session has expired. Please sign in again.');
  expect(await unauthorizedMessage('unknown')).toBe(
    'Your session has expired. Please sign in again.',
  );
});

test.each(['Please sign in again.', 'This version is no longer supported.', ''])(
  'an expired session returns its message: "%s"',
  async (message) => {
    const { token } = await signIn('9000000003');
    await post('/sandbox/expire', { message });
    expect(await unauthorizedMessage(token)).toBe(message);
  },
);

test('an injected fault affects only one response', async () => {
  await post('/sandbox/next', { path: 'auth/logout', status: 503 });
  await post('/sandbox/next', { path: 'auth/logout', body: '<h1>Bad gateway</h1>' });
  const failed = await post('/uat/main/auth/logout', {});
  expect([failed.status, (await failed.json()).success]).toEqual([503, false]);
  expect(await (await post('/uat/main/auth/logout', {})).text()).toBe('<h1>Bad gateway</h1>');
  expect((await (await post('/uat/main/auth/logout', {})).json()).success).toBe(true);
});

test('sandboxes with different names share no state', async () => {
  await post('/sandbox/next', { path: 'logout', status: 500 }, { 'x-sandbox': 'a' });
  expect((await post('/uat/main/auth/logout', {}, { 'x-sandbox': 'b' })).status).toBe(200);
  expect((await post('/uat/main/auth/logout', {}, { 'x-sandbox': 'a' })).status).toBe(500);
});

test.each([
  ['/uat/main/auth/logout', 'http://127.0.0.1:8080', 'http://127.0.0.1:8080'],
  ['/uat/main/auth/logout', 'https://elsewhere.example', null],
  ['/asset-host/app/images/svg/icons/x.svg', 'https://elsewhere.example', '*'],
])('CORS: %s from %s allows origin %s', async (path, origin, allowed) => {
  const response = await sandbox.request(path, { method: 'OPTIONS', headers: { origin } });
  expect(response.headers.get('access-control-allow-origin')).toBe(allowed);
});

test('the database merges records, appends to lists and fills in server timestamps', async () => {
  const record = (body: unknown) =>
    sandbox.request('/firebase/database/signups/91', {
      method: 'PATCH',
      body: JSON.stringify(body),
    });
  await record({ mobile: '91', on: { '.sv': 'timestamp' } });
  await record({ model: 'Pixel' });
  const stored = await (await sandbox.request('/firebase/database/signups/91')).json();
  expect(stored).toEqual({ mobile: '91', on: expect.any(Number), model: 'Pixel' });

  const { name } = await (await post('/firebase/database/error', 'first')).json();
  await post('/firebase/database/error', 'second');
  const errors = await (await sandbox.request('/firebase/database/error')).json();
  expect(Object.values(errors)).toEqual(['first', 'second']);
  expect(errors[name]).toBe('first');
});

test('database paths cannot pollute prototypes', async () => {
  const init = { method: 'PATCH', body: '{"reached":true}' };
  expect((await sandbox.request('/firebase/database/__proto__', init)).ok).toBe(true);
  expect({}).not.toHaveProperty('reached');
});

test('icons have overridable colours and stroke widths', async () => {
  const icon = async (name: string) =>
    (await sandbox.request(`/asset-host/app/images/svg/icons/${name}.svg`)).text();
  expect(await icon('x-close')).toMatch(
    /<svg[^>]* fill="none".*<path stroke="\w+".* stroke-width="2"/,
  );
  expect(await icon('close')).toBe(await icon('x-close'));
  expect(await icon('whatsapp')).toMatch(/<path fill="\w+"/);
});

test('every URL in the remote config and the linked documents resolves', async () => {
  const configuration = await (await sandbox.request('/firebase/remote-config')).text();
  const urls = configuration.match(/http:\/\/localhost\/[^"\\]+/g) ?? [];
  const missing: string[] = [];
  const links = {
    ...HELP_LINKS,
    ...MLD_DOCUMENTS,
    CONSULTATION_URL,
    NPCI_IPO_FAQ,
    NPCI_IPO_PARTNERS,
  };
  for (const url of [...urls, ...Object.values(links)]) {
    if (!(await sandbox.request(url)).ok) missing.push(url);
  }
  expect(missing).toEqual([]);
});
