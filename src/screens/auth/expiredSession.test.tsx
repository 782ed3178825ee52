import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { onSessionExpired, resetExpiryGuard } from '@/http/expiredSession';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { showToast } from '@/platform/toast';
import { endSession } from '@/services/session/endSession';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast', () => ({
  ...jest.requireActual('@/platform/toast'),
  showToast: jest.fn(),
}));

const person = { name: 'Ananya Iyer', email: 'new@mail.example', phone: '919000000001' };

const CONTACT = {
  route: 'UpdateContactDetailsScreen',
  params: { session: person, action: 'VERIFY_EMAIL' },
} as const;
const EMAIL_CODE = { route: 'EmailOtpScreen', params: person } as const;
const SMS_CODE = {
  route: 'VerifyOtpScreen',
  params: { action: 'VERIFY_PHONE', cCode: '91', mobile: '9876500000' },
} as const;

test.each([
  ['Get email OTP', CONTACT, /^$/],
  ['Continue with Google', CONTACT, /^$/],
  ['Verify', EMAIL_CODE, /^Digit 1/],
  ['Resend OTP', EMAIL_CODE, /^$/],
  ['Verify', SMS_CODE, /^One-time/],
])('"%s" with an expired session says so once', async (button, { route, params }, codeField) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ type: 'success' });
  jest
    .spyOn(googleSignIn, 'getTokens')
    .mockResolvedValue({ accessToken: 'asha.rao@gmail.example' });
  onSessionExpired(endSession);
  resetExpiryGuard();
  const { screen, sandbox } = await openRoute(route, { params, as: '9000000001' });
  for (let second = 0; second <= 30; second++) await act(() => jest.advanceTimersByTime(1000));
  await sandbox.control('expire', {});

  for (const field of screen.queryAllByLabelText(codeField)) fireEvent.changeText(field, '1234');
  fireEvent.press(screen.getByRole('button', { name: button }));
  await waitFor(() => expect(NavigationService.getCurrentScreen()).toBe('LoginScreen'));
  for (let second = 0; second < 3; second++) await act(() => jest.advanceTimersByTime(1000));
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['', expect.stringMatching(/expired/), undefined],
  ]);
  expect(showToast).not.toHaveBeenCalled();
});
