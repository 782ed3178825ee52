import { Linking, Platform } from 'react-native';
import { ENVIRONMENTS } from '@/settings/environments';
import { openUrl } from './openUrl';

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

test.each([
  [UPI, UPI],
  [`intent://pay?pa=shop@bank&am=1#Intent;scheme=upi;package=com.pay;end`, UPI],
  [`intent://pay?pa=shop@bank&am=1#Intent;action=VIEW;scheme=upi;S.x=a;end`, UPI],
  ['https://other.example/#Intent', 'https://other.example/#Intent'],
])('Android opens %s as %s', async (url, opened) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await openUrl(url);
  expect(openLink.mock.calls).toEqual([[opened]]);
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
