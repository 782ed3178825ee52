import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { showAlert } from '@/platform/alert';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { storage } from '@/platform/storage';
import type { RouteParams } from '@/services/routeParams';
import { LoginService } from '@/services/session/LoginService';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/alert');

const GOOGLE_ACCOUNT = 'asha.rao@gmail.example';

async function open(action: RouteParams['UpdateContactDetailsScreen']['action']) {
  const phone = '919000000001';
  const session = { phone, verified: action === 'VERIFY_PHONE' };
  const app = await openRoute('UpdateContactDetailsScreen', {
    params: { session, action },
    as: phone,
  });
  await storage.setItem('ref_code', 'FRIEND');
  const name = await app.screen.findByLabelText('Name');
  fireEvent.changeText(name, 'Asha Rao');
  const press = (button: string) =>
    fireEvent.press(app.screen.getByRole('button', { name: button }));
  const sentTo = (path: string) =>
    app.sandbox.requests.filter(({ url }) => url.pathname.endsWith(path)).map(({ body }) => body);
  const expectScreen = async (heading: RegExp, params: object) => {
    await app.screen.findByText(heading);
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject(params);
  };
  const overrideNext = (response: object) => act(() => app.sandbox.control('next', response));
  return { ...app, press, sentTo, expectScreen, overrideNext };
}

const expectAlert = (...alert: unknown[]) =>
  waitFor(() => expect(showAlert).toHaveBeenLastCalledWith(...alert));

test('sends an e-mail OTP, and includes the referral code until a request succeeds', async () => {
  const { screen, press, sentTo, expectScreen, overrideNext } = await open('VERIFY_EMAIL');
  const address = screen.getByLabelText('E-mail address');

  fireEvent.changeText(address, 'rohit.kulkarni@mail.example');
  press('Get email OTP');
  await expectAlert('', 'This e-mail address belongs to another account.');

  fireEvent.changeText(address, ' Asha@mail.example ');
  await overrideNext({ path: 'v2/userEmailVerify', status: 500 });
  press('Get email OTP');
  await expectAlert('', 'Something went wrong. Please try again later');

  press('Get email OTP');
  await expectScreen(/^Verify your email/, { name: 'Asha Rao', email: 'asha@mail.example' });
  expect(sentTo('/updateUserEmail')).toMatchObject([
    { email: 'rohit.kulkarni@mail.example', refCode: 'FRIEND' },
    { name: 'Asha Rao', email: 'asha@mail.example', refCode: 'FRIEND' },
    expect.not.objectContaining({ refCode: expect.anything() }),
  ]);
});

test('asks only for the phone number when the e-mail address is verified', async () => {
  const { screen, press, sentTo, expectScreen } = await open('VERIFY_PHONE');
  expect(screen.queryByText('Continue with Google')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '9811122333');
  press('Get OTP');
  const number = { mobile: '9811122333', cCode: '91' };
  await expectScreen(/^Verify your mobile/, { action: 'VERIFY_PHONE', ...number });
  expect(sentTo('/sendOtp')).toMatchObject([number]);
});

test('hardware back leaves a page that covers the sign-up, but not the sign-up', async () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.unshift(listener);
    return { remove() {} };
  });
  const pressBack = () =>
    act(async () => {
      listeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 }));
    });
  await open('VERIFY_EMAIL');
  await act(async () => NavigationService.navigate('LoginQuestionsScreen'));
  await act(async () => NavigationService.navigate('GeneralFAQScreen'));
  for (let press = 0; press < 2; press += 1) {
    await pressBack();
    expect(NavigationService.getCurrentScreen()).toBe('LoginQuestionsScreen');
  }
});

test("Google sign-in sets the user's e-mail address", async () => {
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type: 'success' });
  jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue({ accessToken: GOOGLE_ACCOUNT });
  const { screen, press, sentTo, expectScreen } = await open('VERIFY_EMAIL');
  press('Continue with Google');
  await screen.findByText('Verified Successfully!');
  expect(sentTo('/userEmailVerify')).toMatchObject([{ refCode: 'FRIEND', familyName: 'Rao' }]);
  expect(await storage.getItem('ref_code')).toBeNull();
  expect(store.getState().session.session).toMatchObject({ email: GOOGLE_ACCOUNT });
  await expectScreen(/^Welcome!/, { name: 'Asha Rao' });
});

test('Google sign-in goes on after a lost response', async () => {
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type: 'success' });
  jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue({ accessToken: GOOGLE_ACCOUNT });
  const { press, expectScreen } = await open('VERIFY_EMAIL');
  const { socialEmailVerify } = LoginService;
  jest.spyOn(LoginService, 'socialEmailVerify').mockImplementationOnce(async (body) => {
    await socialEmailVerify(body);
    throw new Error('Connection lost');
  });
  press('Continue with Google');
  await expectAlert('Error', 'Connection lost');
  press('Continue with Google');
  await expectScreen(/^Welcome!/, { name: 'Asha Rao' });
});

test.each([
  ['is not chosen', undefined, ['Error', 'Cannot sign-up with Google. Please try again.']],
  [
    'has no name',
    { path: 'userinfo', body: { email: GOOGLE_ACCOUNT } },
    ['', 'Google sign-in failed. Please try again.'],
  ],
  [
    'has an address in use',
    { path: 'isExisitingUser', body: { success: true, message: '1' } },
    ['', 'Email already exists.'],
  ],
  [
    'is refused',
    { path: 'v2/userEmailVerify', body: { success: false } },
    ['Registration failed', undefined],
  ],
  [
    'hits a server error',
    { path: 'isExisitingUser', status: 502, body: 'Bad gateway' },
    ['Error', 'Something went wrong. Please try again later.'],
  ],
])('a Google account that %s changes nothing', async (_, response, alert) => {
  const type = response ? 'success' : 'cancelled';
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type });
  jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue({ accessToken: GOOGLE_ACCOUNT });
  const { screen, press, overrideNext } = await open('VERIFY_EMAIL');
  if (response) await overrideNext(response);
  press('Continue with Google');
  await expectAlert(...alert);
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Continue with Google' })).toBeEnabled(),
  );
  expect(store.getState().session.session?.email).toBe('ananya.iyer@mail.example');
  expect(await storage.getItem('ref_code')).toBe('FRIEND');
});
