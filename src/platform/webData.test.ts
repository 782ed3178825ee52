import { Networking, Platform } from 'react-native';
import { clearCookies, clearWebData } from './webData';

jest.unmock('./webData');

const mockCleared: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: () => ({
    clearCookiesAsync: async () => mockCleared.push('web view cookies'),
    clearAllAsync: async () => mockCleared.push('everything'),
  }),
}));

beforeEach(() => {
  mockCleared.length = 0;
  jest.spyOn(Networking, 'clearCookies').mockImplementation((done) => {
    mockCleared.push('cookies');
    done(true);
  });
});

test.each([
  ['ios', ['web view cookies', 'cookies'], ['everything', 'cookies']],
  ['android', ['cookies'], ['everything']],
] as const)('%s clears the cookie stores %j, and at a sign-out %j', async (os, stores, all) => {
  jest.replaceProperty(Platform, 'OS', os);
  await clearCookies();
  expect(mockCleared.splice(0)).toEqual(stores);
  await clearWebData();
  expect(mockCleared).toEqual(all);
});
