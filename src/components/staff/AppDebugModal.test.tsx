import { act, fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/alert');
jest.mock('@/settings/company', () => ({
  ...jest.requireActual('@/settings/company'),
  HIDDEN_STAFF_CODE: '.123',
}));

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.clear();
});

/** Opens the form by the hidden code, and fills it in. */
async function openForm() {
  const { sandbox } = await openRoute('VerifyOtpScreen', {
    params: { action: 'PHONE_LOGIN_WITH_OTP', mobile: '9000000001', cCode: '91' },
  });
  type('One-time password', '.123');
  await wait(500);
  type('Enter E-mail', 'Meera.NAIR@mail.example');
  expect(continueButton()).toBeDisabled();
  type('Password', 'sandbox');
  return sandbox;
}

test('signs staff in as another user; a refusal leaves the form as it is', async () => {
  const sandbox = await openForm();
  type('Password', 'guess');
  fireEvent.press(continueButton());
  expect(continueButton()).toBeDisabled();
  await wait(2000);
  screen.getByDisplayValue('meera.nair@mail.example');

  type('Password', 'sandbox');
  fireEvent.press(continueButton());
  await wait(900);
  expect(sandbox.requests.at(-1)?.body).toEqual({
    password: 'sandbox',
    source: 'iosApp',
    email: '_staff_user_meera.nair@mail.example',
  });
  const session = JSON.parse((await storage.getItem('session')) ?? '');
  expect(session).toMatchObject({ name: 'Meera Nair', token: expect.any(String) });
  expect(session).not.toHaveProperty('success');
  expect(store.getState().session.session).toEqual(session);
  expect(NavigationService.getCurrentScreen()).toBe('VerifyOtpScreen');
  await wait(200);
  expect(NavigationService.getCurrentScreen()).toBe('HomeScreen');
  expect(showAlert).not.toHaveBeenCalled();
});

test('a failed request is logged by its message alone, a failed write shows an alert', async () => {
  const sandbox = await openForm();
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  await sandbox.control('next', { path: 'auth/login', status: 500 });
  fireEvent.press(continueButton());
  await wait(100);
  const message = 'Something went wrong. Please try again later.';
  expect(logged.mock.calls).toEqual([['Switch User (Err):', message, 500]]);

  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  fireEvent.press(continueButton());
  await wait(2000);
  expect(showAlert).toHaveBeenCalledWith('', 'Unable to save session details');
  expect(NavigationService.getCurrentScreen()).toBe('VerifyOtpScreen');
});

test('closing the form before the response arrives does not sign in', async () => {
  await openForm();
  fireEvent.press(continueButton());
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await wait(2000);
  expect(await storage.getItem('session')).toBeNull();
});
