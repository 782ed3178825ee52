import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { storage } from '@/platform/storage';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/alert');

beforeAll(() => MaterialCommunityIcons.loadFont());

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
  const arrives = async (heading: RegExp, params: object) => {
    await app.screen.findByText(heading);
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject(params);
  };
  const spoil = (answer: object) => act(() => app.sandbox.control('next', answer));
  return { ...app, press, sentTo, arrives, spoil };
}

const told = (...alert: unknown[]) =>
  waitFor(() => expect(showAlert).toHaveBeenLastCalledWith(...alert));

test('an address gets a code, and the referral goes along until one is taken', async () => {
  const { screen, press, sentTo, arrives, spoil } = await open('VERIFY_EMAIL');
  const address = screen.getByLabelText('E-mail address');

  fireEvent.changeText(address, 'rohit.kulkarni@mail.example');
  press('Get email OTP');
  await told('', 'This e-mail address belongs to another account.');

  fireEvent.changeText(address, 'Asha@mail.example');
  await spoil({ path: 'v2/userEmailVerify', status: 500 });
  press('Get email OTP');
  await told('', 'Something went wrong. Please try again later');

  press('Get email OTP');
  await arrives(/^Verify your email/, { name: 'Asha Rao', email: 'asha@mail.example' });
  expect(sentTo('/updateUserEmail')).toMatchObject([
    { email: 'rohit.kulkarni@mail.example', refCode: 'FRIEND' },
    { name: 'Asha Rao', email: 'asha@mail.example', refCode: 'FRIEND' },
    expect.not.objectContaining({ refCode: expect.anything() }),
  ]);
});

test('who lacks a phone number alone is asked for it', async () => {
  const { screen, press, sentTo, arrives } = await open('VERIFY_PHONE');
  expect(screen.queryByText('Continue with Google')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '9811122333');
  press('Get OTP');
  const number = { mobile: '9811122333', cCode: '91' };
  await arrives(/^Verify your mobile/, { action: 'VERIFY_PHONE', ...number });
  expect(sentTo('/sendOtp')).toMatchObject([number]);
});

test("a Google account's address becomes the user's", async () => {
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type: 'success' });
  jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue({ accessToken: GOOGLE_ACCOUNT });
  const { screen, press, sentTo, arrives } = await open('VERIFY_EMAIL');
  press('Continue with Google');
  await screen.findByText('Verified Successfully!');
  expect(sentTo('/userEmailVerify')).toMatchObject([{ refCode: 'FRIEND', familyName: 'Rao' }]);
  expect(await storage.getItem('ref_code')).toBeNull();
  expect(store.getState().session.session).toMatchObject({ email: GOOGLE_ACCOUNT });
  await arrives(/^Tell us what/, { name: 'Asha Rao' });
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
    'meets a failure',
    { path: 'isExisitingUser', status: 502, body: 'Bad gateway' },
    ['Error', 'Something went wrong. Please try again later.'],
  ],
])('a Google account that %s changes nothing', async (_, answer, alert) => {
  const type = answer ? 'success' : 'cancelled';
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type });
  jest.spyOn(googleSignIn, 'getTokens').mockResolvedValue({ accessToken: GOOGLE_ACCOUNT });
  const { screen, press, spoil } = await open('VERIFY_EMAIL');
  if (answer) await spoil(answer);
  press('Continue with Google');
  await told(...alert);
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Continue with Google' })).toBeEnabled(),
  );
  expect(store.getState().session.session?.email).toBe('ananya.iyer@mail.example');
  expect(await storage.getItem('ref_code')).toBe('FRIEND');
});
