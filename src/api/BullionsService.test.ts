import { END_POINT_KEY } from '@/http/endPoint';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';

const { requests } = startSandbox();
const { UAT, PROD, INDIA } = ENVIRONMENTS;

/** Imported lazily because the module resolves its host on load. */
const load = async () => (await import('./BullionsService')).BullionsService;

test('sends nothing while the partner host is unknown', async () => {
  await storage.setItem(END_POINT_KEY, 'https://api.example/');
  const service = await load();
  await expect(service.getProducts()).rejects.toMatchObject({ code: 'notSent' });
  expect(requests).toEqual([]);
  expect(service.getWebEndPoint()).toBe('');
});

test.each([
  ['UAT', UAT.main, UAT.bullion],
  ['PROD', PROD.main, PROD.bullion],
  ['INDIA (falls back to PROD)', INDIA.main, PROD.bullion],
  ['a custom endpoint (keeps the previous host)', 'https://api.example/', PROD.bullion],
  ['no stored endpoint (uses the build default)', '', UAT.bullion],
])('resolves the host for %s', async (_, stored, base) => {
  await storage.setItem(END_POINT_KEY, stored);
  const service = await load();
  await service.setEndPoint();
  expect(service.getWebEndPoint()).toBe(base);
});

test('sends the expected method, path and body', async () => {
  const service = await load();
  const capture = async (request: Promise<unknown>) => {
    await request.catch(() => {});
    const { method, url, body } = requests.at(-1) ?? {};
    const path = url?.href.replace(`${UAT.bullion}v1/bullion/partners/`, '');
    return [method, path, body];
  };
  const subscriptionId = 'S/1?';

  expect(await capture(service.getSellQuote({ productId: 'p', quantity: 1, unit: 'W' }))).toEqual([
    'POST',
    'orders/sell-quote',
    { mode: 'EXECUTE', unit_type: 'W', product_id: 'p', quantity: '1' },
  ]);
  expect(await capture(service.getTransactions({ productCode: 'X&U' }))).toEqual([
    'GET',
    'orders/timeline?product_code=X%26U&page=1&per_page=100',
    '',
  ]);
  expect(await capture(service.getPrice({ productCode: 'XAU', duration: '1W', unit: '' }))).toEqual(
    ['GET', 'products/XAU/prices?time_frame=1W', ''],
  );
  expect(await capture(service.updateSubscription({ action: 'cancel', subscriptionId }))).toEqual([
    'POST',
    'subscriptions/S%2F1%3F/cancel',
    {},
  ]);
  expect(await capture(service.updateSubscription({ action: 'archive', subscriptionId }))).toEqual([
    'POST',
    'subscriptions/S%2F1%3F/archive',
    { is_archived: true },
  ]);
  expect(await capture(service.createSubscription({ planId: 'daily', amount: '500' }))).toEqual([
    'POST',
    'subscriptions/create-subscription',
    { amount: '500', plan_id: 'daily', pg_partner: 'CASHFREE' },
  ]);
});
