import { storage } from '@/platform/storage';
import { saveDeepLinkData, withoutReservedFields } from './attribution';

const storeLinkData = (record: Record<string, unknown>) =>
  storage.setItem('deep_link_data', JSON.stringify(record));

afterEach(() => storage.clear());

test('route params override the last link, which overrides stored values', async () => {
  await storage.setItem('utm_source', 'stored');
  await storage.setItem('channel', 'stored');
  await storeLinkData({ utm_source: 'link', campaign: 'link', channel: null, aaid: 'phone' });
  expect(await saveDeepLinkData({ '~utm_source': 'opener', navigatedFrom: 'landing' })).toEqual({
    utm_source: 'opener',
    campaign: 'link',
    channel: '',
    aaid: 'phone',
  });
  expect(await storage.getItem('utm_source')).toBe('opener');
  expect(await storage.getItem('channel')).toBe('stored');
});

test('a link cannot write arbitrary storage keys or override the login fields', async () => {
  const credentials = { mobile: '1', otp: '1', token: '1', password: '1', email: '1' };
  await storeLinkData({
    session: '{}',
    ZEF_ENDPOINT: 'https://elsewhere.example/',
    ...credentials,
  });
  const record = await saveDeepLinkData(undefined);
  expect(await storage.getAllKeys()).toEqual(['deep_link_data']);
  expect(withoutReservedFields(record ?? {})).toEqual({
    session: '{}',
    ZEF_ENDPOINT: 'https://elsewhere.example/',
  });
});
