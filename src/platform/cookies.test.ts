import { Networking, Platform } from 'react-native';
import { clearCookies } from './cookies';

jest.unmock('./cookies');

const mockCleared: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: () => ({ clearAsync: async () => mockCleared.push('web views') }),
}));

test.each([
  ['ios', ['web views', 'requests']],
  ['android', ['requests']],
] as const)('%s clears the cookie stores %j', async (os, stores) => {
  mockCleared.length = 0;
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Networking, 'clearCookies').mockImplementation((done) => {
    mockCleared.push('requests');
    done(true);
  });
  await clearCookies();
  expect(mockCleared).toEqual(stores);
});
