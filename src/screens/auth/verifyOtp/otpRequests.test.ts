import { readLogin } from './otpRequests';

const failed = (text: string) => ({ type: 'failed', text: expect.stringContaining(text) });

test.each([
  [{ success: true, otp: false, token: 'a', url: '/', message: 1 }, 'signedIn', failed('unable')],
  [{ success: true, otp: true }, 'sent', { type: 'sent' }],
  [{ message: '10' }, 'wrongCode', { type: 'wrongCode', text: '' }],
  [{ success: true, message: 9, data: 'Wait' }, 'signedIn', failed('Wait')],
  [{ success: true, message: 9 }, 'signedIn', failed('after 10 minutes')],
  [{ success: false, data: 'Blocked' }, 'failed', failed('Blocked')],
  [{ success: false }, 'failed', failed('Authentication failed')],
  [undefined, 'failed', failed('try later')],
])('%j verifies to %s', (response, verified, resent) => {
  expect(readLogin(response, true).type).toBe(verified);
  expect(readLogin(response, false)).toEqual(resent);
});

test('the session holds the user fields without the response envelope', () => {
  const response = { success: true, token: 'a', url: '/', message: 1, userId: 'u' };
  expect(readLogin(response, true)).toEqual({
    type: 'signedIn',
    session: { token: 'a', userId: 'u' },
  });
});
