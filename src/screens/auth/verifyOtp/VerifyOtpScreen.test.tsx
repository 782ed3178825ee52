/*
 * Runs the OTP screen against the sandbox, from entering a code to the screen and session that
 * result. `open` shows the route and then requests a code for the number, so that the sandbox has
 * one to check. Timers are fake, which lets the tests run through the resend countdown and the
 * delays of the bot check without waiting. Codes arrive either by typing or through a simulated
 * SMS, and four characters start the verification without a press on "Verify".
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { storedSession } from '@/http/session';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import type { OtpAction } from '@/services/routeParams';
import { LoginService } from '@/services/session/LoginService';
import { openRoute } from '@/testing/openRoute';

/**
 * Provided as a global by the test environment; this line gives it a type and creates nothing.
 */
declare const device: { receiveSms(text: string): void };

// The screen listens for SMS on Android alone.
jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));
// The other company settings stay real. The staff code has four characters, because the screen
// compares it once the input is complete.
jest.mock('@/settings/company', () => ({
  ...jest.requireActual('@/settings/company'),
  HIDDEN_STAFF_CODE: '.123',
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockClear();
});
afterEach(() => storage.clear());

const recipient = { cCode: '91', mobile: '9876543210' };

async function open(action: OtpAction, mobile = recipient.mobile, as?: string) {
  const { screen, sandbox } = await openRoute('VerifyOtpScreen', {
    params: { action, cCode: '91', mobile },
    as,
  });
  const field = await screen.findByLabelText('One-time password');
  // With `as`, a user is signed in and the code is requested for a change of number instead, so
  // this choice is not used.
  const requestOtp = action === 'PHONE_LOGIN_WITH_OTP' ? LoginService.login : LoginService.register;
  const body = { ...recipient, mobile, captchaToken: 'token' };
  await act(
    async () => void (await (as ? LoginService.getUpdatePhoneOtp(body) : requestOtp(body))),
  );
  return { screen, sandbox, type: (code: string) => fireEvent.changeText(field, code) };
}

const expectScreen = (screen = 'HomeScreen') =>
  waitFor(() => expect(NavigationService.getCurrentScreen()).toBe(screen));

async function endCountdown() {
  // Each second has its own `act`, so that the updates and effects of one tick are done before the
  // next. A single jump of 30 seconds could skip timers that are set in between.
  for (let second = 0; second < 30; second += 1) await act(() => jest.advanceTimersByTime(1000));
}

test('a wrong code shows an error until edited; the right one signs the new user in', async () => {
  const { screen, type } = await open('PHONE_SIGNUP_WITH_OTP');
  type('4321');
  await screen.findByText('Incorrect OTP. Please check it and try again.');
  // The four digits are still there, but the button stays disabled until the code is edited, so
  // the same wrong code can't be sent again.
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
  type('432');
  await waitFor(() => expect(screen.queryByText(/Incorrect OTP/)).toBeNull());

  type('1234');
  await expectScreen('UpdateContactDetailsScreen'); // home redirects users without an e-mail address
  expect(await storedSession()).toMatchObject({
    isNewUser: true,
    token: expect.any(String),
    phone: '919876543210',
  });
});

test('fills in the code from an SMS', async () => {
  await open('PHONE_LOGIN_WITH_OTP', '9000000003');
  act(() => device.receiveSms('<#> 1234 is your OTP for Parvel Money. SandboxHash'));
  await expectScreen();
  expect(await storedSession()).toMatchObject({ name: 'Meera Nair' });
  // The flag belongs to sign-ups; a login must not store it.
  expect(await storedSession()).not.toHaveProperty('isNewUser');
});

test('stores no session if the profile request fails, and allows a retry', async () => {
  const { screen, sandbox, type } = await open('PHONE_LOGIN_WITH_OTP', '9000000003');
  await sandbox.control('next', { path: 'getUserEmail', status: 500 });
  type('1234');
  await waitFor(() => expect(Alert.alert).toHaveBeenCalled());
  expect(jest.mocked(Alert.alert).mock.calls[0]?.[1]).toContain('unable to switch the user');
  // `switchUser` comes before `saveSession`, so a failed profile request leaves nothing behind.
  expect(await storedSession()).toBeNull();
  // The code is still in the field, and the user can press the button without typing it again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Verify' })).toBeEnabled());
});

test('the code can be resent after 30 seconds', async () => {
  const { screen, sandbox, type } = await open('PHONE_SIGNUP_WITH_OTP');
  type('12');
  const resend = screen.getByRole('button', { name: 'Resend OTP' });
  expect(resend).toBeDisabled();
  await endCountdown();
  fireEvent.press(resend);
  // A sent code locks the button again, and a new countdown appears.
  await waitFor(() => expect(screen.getByText(/^in \d\ds$/)).toBeTruthy());
  expect(sandbox.requests.at(-1)?.body).toMatchObject({ medium: 'sms', ...recipient });
  // The "12" typed before belonged to the old code.
  expect(screen.getByLabelText('One-time password').props.value).toBe('');
});

test('"Verify" spins until the response to a resend arrives', async () => {
  const { screen } = await open('PHONE_SIGNUP_WITH_OTP');
  await endCountdown();
  const resendOtp = jest.spyOn(LoginService, 'resendRegisterOtp');
  // This promise never settles, which holds the screen in the middle of the resend.
  resendOtp.mockReturnValueOnce(new Promise(() => {}));
  fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' }));
  await waitFor(() => expect(resendOtp).toHaveBeenCalled());
  await act(async () => {});
  // The label is gone while the button is busy.
  expect(screen.queryByText('Verify')).toBeNull();
});

test('an SMS that arrives during the bot check of a resend is verified and cancels the resend', async () => {
  const { screen, sandbox } = await open('PHONE_SIGNUP_WITH_OTP');
  await endCountdown();
  const resend = () => screen.getByRole('button', { name: 'Resend OTP' });
  fireEvent.press(resend());
  // A wrong code on purpose: the error proves that the code was verified, and the user stays on
  // the screen, where the resend button can be checked.
  act(() => device.receiveSms('<#> 4321 is your OTP for Parvel Money. SandboxHash'));
  await screen.findByText(/Incorrect OTP/);
  expect(resend()).toBeEnabled();
  // The verification has replaced the resend as the pending action, so the token was used for the
  // verification.
  expect(sandbox.requests.some(({ url }) => url.pathname.includes('resendOtp'))).toBe(false);
});

test.each([
  ['', false],
  [', although the first response was lost', true],
])('a signed-in user verifies a new number%s', async (_, wasSent) => {
  const { type } = await open('VERIFY_PHONE', '9876500000', '9000000001');
  // Uses up the code before the screen sends it, as if the answer to a first attempt had been
  // lost. The second attempt must still lead home.
  if (wasSent) await LoginService.verifyUpdatePhoneOtp('1234');
  type('1234');
  await expectScreen();
});

test('the hidden code opens the staff tools without a verify request', async () => {
  const { screen, sandbox, type } = await open('PHONE_SIGNUP_WITH_OTP');
  type('.123');
  await screen.findByLabelText('Staff tools');
  // The staff code is caught before the bot check opens, so no request is made.
  expect(sandbox.requests.some(({ url }) => url.pathname.includes('verify'))).toBe(false);
});
