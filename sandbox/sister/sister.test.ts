import { UserService } from '@/api/UserService';
import { apiClient } from '@/http/apiClient';
import { SESSION_KEY, type Session } from '@/http/session';
import { sandboxRequest } from '@/platform/simulator/sandboxServer';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';

const { main, web } = ENVIRONMENTS.UAT;

async function signIn(phone: string): Promise<Session> {
  const session = await startSandbox().control('sign-in', { phone });
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
  return session;
}

/** Resolves a sign-in link as a browser would, carrying the fragment across the redirect. */
async function follow(link: string): Promise<string> {
  const target = (await fetch(link)).headers.get('location') ?? '';
  const { hash } = new URL(link);
  return `${target.split('#')[0]}view${hash.slice(1).split('?')[0]}`;
}

/** The messages that a page's buttons post to the app. */
async function messagesOn(url: string) {
  const page = await (await fetch(url)).text();
  return [...page.matchAll(/data-message="({.*?})"/g)].map(([, text = '']) =>
    JSON.parse(text.replaceAll('&quot;', '"')),
  );
}

test('a bond of the sister platform is paid for after its own KYC, with its own token', async () => {
  await signIn('9000000005');
  const jump = (type: string) => UserService.getKivoEasyUrl({ type, assetCode: 'godavari1' });
  const page = await follow(await jump('kivoBondsItems'));
  expect(await messagesOn(page)).toEqual([{ action: 'KIVO_HV', data: { assetCode: 'godavari1' } }]);

  await fetch(await follow(await jump('profile')), { method: 'POST' });
  const [message] = await messagesOn(page);
  expect(message.action).toBe('KIVO_RZP');
  const { order } = message.payload;
  const payment = await sandboxRequest<{ data: object }>('POST', 'partner/razorpay/payments', {
    order_id: order.orderId,
    amount: order.amount,
  });
  const report = { platform: 'app', ...payment.data };
  await expect(fetch(order.url, { method: 'POST', body: '{}' })).resolves.toHaveProperty(
    'status',
    401,
  );
  const { data: response } = await apiClient.post(order.url, report);
  expect(response).toEqual({ success: true, data: { paymentStatus: 'success' } });
  const portfolio = await fetch(await follow(await jump('kivoPortfolio')));
  expect(await portfolio.text()).toMatch(/Godavari.*Paid/s);
});

test('the web app shares the app’s sign-in and refuses external redirects', async () => {
  const { token } = await signIn('9000000003');
  const launch = (target: string) => `${main}auth/launch?token=${token}&redir=${target}`;
  const vault = await follow(launch(`${web}platform/#/duradovodur-erarovov`));
  const [document] = await messagesOn(vault);
  expect(document.href).toMatch(/\.pdf$/);
  expect((await fetch(document.href)).headers.get('content-type')).toBe('application/pdf');

  const external = await fetch(launch('https://parvelmoney.example.net/'));
  expect(external.headers.get('location')).toBeNull();
});
