import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { openRoute } from '@/testing/openRoute';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockClear();
});
afterEach(() => storage.clear());

async function requestCode(mobile: string) {
  const { screen, sandbox } = await openRoute('LoginScreen', { params: { utm_source: 'friend' } });
  const field = await screen.findByLabelText('Mobile number');
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.changeText(field, mobile);
  fireEvent.press(screen.getByRole('button', { name: 'Get OTP' }));
  const sent = () =>
    sandbox.requests
      .filter(({ url }) => url.pathname.includes('/auth/'))
      .map(({ url, body }) => [url.pathname.split('/').at(-1), body]);
  return { screen, sandbox, sent };
}

const expectOtpScreen = () =>
  waitFor(() => expect(NavigationService.getCurrentScreen()).toBe('VerifyOtpScreen'));

test('a new number signs up with the attribution data from the link', async () => {
  const { sent } = await requestCode('9876543210');
  await expectOtpScreen();
  const body = { mobile: '9876543210', cCode: '91', source: 'mobileSignup', utm_source: 'friend' };
  expect(sent()).toEqual([['register', expect.objectContaining(body)]]);
});

test('a known number logs in without another press', async () => {
  const { sent } = await requestCode('9000000003');
  await expectOtpScreen();
  expect(sent().map(([path]) => path)).toEqual(['register', 'login']);
});

test('a number that is being edited is not sent', async () => {
  const { screen, sent } = await requestCode('9000000003');
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '90000');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(sent()).toEqual([]);
  expect(NavigationService.getCurrentScreen()).toBe('LoginScreen');
});
