import { Linking, Platform } from 'react-native';
import { ENVIRONMENTS } from '@/settings/environments';
import { canOpenUrl, openUrl } from './openUrl';

const mockBrowser = {
  getCustomTabsSupportingBrowsersAsync: jest.fn(async () => ({
    browserPackages: ['org.browser'],
    preferredBrowserPackage: null as string | null,
  })),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
};
jest.mock('expo-web-browser/build/ExpoWebBrowser', () => ({
  __esModule: true,
  get default() {
    return mockBrowser;
  },
}));

const openLink = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
beforeEach(() => jest.clearAllMocks());

const UPI = 'upi://pay?pa=shop@bank&am=1';
const SHOP = 'https://play.example/pay?id=1';
const GOOGLE_PAY = 'intent://pay?pa=shop@bank&am=1#Intent;scheme=upi;package=org.gpay;end';

test.each([
  [UPI, UPI],
  ['intent://pay?pa=shop@bank&am=1#Intent;action=VIEW;scheme=upi;S.x=a;end', UPI],
  // Only payments may name their app.
  ['intent://scan#Intent;scheme=zxing;package=org.zxing;end', 'zxing://scan'],
  ['https://other.example/#Intent', 'https://other.example/#Intent'],
])('Android opens %s as %s', async (url, opened) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await openUrl(url);
  expect(openLink.mock.calls).toEqual([[opened]]);
  expect(mockBrowser.openBrowserAsync).not.toHaveBeenCalled();
});

test('the payment app that was chosen on a page opens, or any other if it is missing', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await openUrl(GOOGLE_PAY);
  const app = expect.objectContaining({ browserPackage: 'org.gpay', showInRecents: true });
  expect(jest.mocked(mockBrowser.openBrowserAsync).mock.calls).toEqual([[UPI, app]]);
  expect(openLink).not.toHaveBeenCalled();

  mockBrowser.openBrowserAsync.mockRejectedValueOnce(new Error('No matching activity'));
  await openUrl(GOOGLE_PAY);
  expect(openLink.mock.calls).toEqual([[UPI]]);
});

test('iOS never passes a payment to its browser view, which would end the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await openUrl(GOOGLE_PAY);
  expect(mockBrowser.openBrowserAsync).not.toHaveBeenCalled();
});

test('a page can name a web page for phones without the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const link = (fallback: string) =>
    `intent://pay#Intent;scheme=shop;S.browser_fallback_url=${encodeURIComponent(fallback)};end`;
  openLink.mockRejectedValueOnce(new Error('No app'));
  await openUrl(link(SHOP));
  expect(openLink.mock.calls).toEqual([['shop://pay'], [SHOP]]);

  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  expect(await canOpenUrl(link(SHOP))).toBe(true);
  expect(await canOpenUrl(link('javascript:alert(1)'))).toBe(false);
});

test('Android opens our own pages in a named browser, since the app claims their links', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const page = `${ENVIRONMENTS.PROD.web}privacy-policy/`;
  await openUrl(page);
  const { calls } = jest.mocked(mockBrowser.openBrowserAsync).mock;
  expect(calls).toEqual([[page, expect.objectContaining({ browserPackage: 'org.browser' })]]);

  mockBrowser.getCustomTabsSupportingBrowsersAsync.mockResolvedValueOnce({
    browserPackages: [],
    preferredBrowserPackage: null,
  });
  await expect(openUrl(page)).rejects.toThrow('No browser');
  expect(openLink).not.toHaveBeenCalled();
});
