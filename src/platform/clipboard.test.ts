import { Platform } from 'react-native';
import { clearClipboard } from './clipboard';

const mockCalls: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: () => ({ clearAsync: async () => mockCalls.push('cleared') }),
}));
jest.mock('expo-clipboard', () => ({
  setStringAsync: async (text: string) => mockCalls.push(`copied "${text}"`),
}));

test('Android has no text copied, of which it would tell the user', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  clearClipboard();
  expect(mockCalls).toEqual(['cleared']);
});
