import { startSandbox } from '@/testing/sandbox';
import { findOwner, findOwnerSoon } from './findOwner';

afterEach(() => jest.useRealTimers());

test.each([
  ['text', '919000000001'],
  ['a number', 919000000001],
])('finds the owner of a phone number that is sent as %s', async (_, phone) => {
  const { control } = startSandbox();
  const body = { success: true, email: null, phone };
  await control('next', { path: 'getUserEmail', body });
  expect(await findOwner('919000000001')).toMatchObject({ email: null, phone: '919000000001' });
});

test('a slow server delays the refusal of a code by 3 seconds only', async () => {
  jest.useFakeTimers();
  startSandbox();
  globalThis.fetch = () => new Promise(() => {});
  const search = findOwnerSoon('ananya.iyer@mail.example');
  await jest.advanceTimersByTimeAsync(3000);
  expect(await search).toBeUndefined();
});
