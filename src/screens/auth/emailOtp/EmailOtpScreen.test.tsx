import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { LoginService } from '@/services/session/LoginService';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/alert');

afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const params = { name: 'Ananya Iyer', email: 'new@mail.example', phone: '919000000001' };

async function open() {
  const app = await openRoute('EmailOtpScreen', { params, as: '9000000001' });
  await app.screen.findByText('Verify your email');
  await LoginService.updateUserEmail({ name: params.name, email: params.email });
  await LoginService.getUpdateEmailOtp();
  const box = (number: number) => app.screen.getByLabelText(`Digit ${number} of the OTP`);
  const verify = () => fireEvent.press(app.screen.getByRole('button', { name: 'Verify' }));
  return { ...app, box, verify };
}

test('a wrong code stays editable; the right one completes the sign-up', async () => {
  const { screen, box, verify } = await open();
  fireEvent.changeText(box(1), '1235');
  verify();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching(/^Incorr/)));

  fireEvent.changeText(box(4), '');
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
  fireEvent.changeText(box(4), '4');
  verify();
  await screen.findByText('Verified Successfully!');
  expect(store.getState().session.session).toMatchObject({ email: params.email, verified: true });
  await screen.findByText('Welcome!');
});

test('a code whose response was lost completes the sign-up at the next attempt', async () => {
  const { screen, box, verify } = await open();
  await LoginService.verifyUpdateEmailOtp({ otp: '1234' });
  fireEvent.changeText(box(1), '1234');
  verify();
  await screen.findByText('Verified Successfully!');
  expect(store.getState().session.session).toMatchObject({ email: params.email, verified: true });
});

test('Backspace removes one digit, whether or not the box reports a change too', async () => {
  const { box } = await open();
  const code = () => [1, 2, 3, 4].map((number) => box(number).props.value).join('');
  const backspace = (number: number) =>
    fireEvent(box(number), 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault() {} });
  fireEvent.changeText(box(1), '1234');

  backspace(2); // with the caret left of the digit
  expect(code()).toBe('134');
  backspace(2);
  fireEvent.changeText(box(2), '');
  expect(code()).toBe('14');
  backspace(3);
  expect(code()).toBe('1');
});

test.each([
  ['fails', { status: 500 }],
  ['sends no code', { body: { success: true, msg: 'Queued' } }],
])('a resend that %s shows an alert and can be retried', async (_, response) => {
  jest.useFakeTimers();
  const { sandbox, screen } = await open();
  for (let second = 0; second <= 30; second++) await act(() => jest.advanceTimersByTime(1000));
  await sandbox.control('next', { path: 'userEmailVerify', ...response });

  const resend = () => fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' }));
  resend();
  const refusal = 'Unable to send OTP. Please try again.';
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('', refusal));
  await act(async () => {});
  resend();
  await screen.findByText('in 30s');
});
