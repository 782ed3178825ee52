import { AccessibilityInfo, AppState, Platform } from 'react-native';
import { readingTime } from './readingTime';

test.each([
  ['a short message', 'Copied', 3000],
  ['a long message', 'x'.repeat(150), 9000],
])('%s stays long enough to be read', (_, text, ms) => {
  expect(readingTime(text, 3000)).toBe(ms);
});

test('on Android, the user decides how long a message stays at the least', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(AccessibilityInfo.getRecommendedTimeoutMillis).mockResolvedValueOnce(30_000);
  for (const [, onChange] of jest.mocked(AppState.addEventListener).mock.calls) onChange('active');
  await Promise.resolve();
  expect(readingTime('Copied', 3000)).toBe(30_000);
  platform.restore();
});
