import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { showToast } from '@/platform/toast';
import { useRecaptcha } from './useRecaptcha';

const mockSite = 'https://parvel.example';
jest.mock('@/platform/toast');
jest.mock('@/settings/build', () => ({
  ...jest.requireActual<object>('@/settings/build'),
  isSandbox: false,
}));
jest.mock('@/http/recaptchaConfig', () => ({
  getRecaptchaConfig: () => ({ siteKey: 'key', baseUrl: mockSite }),
}));

const onVerify = jest.fn();
const onFailure = jest.fn();
let controller: ReturnType<typeof useRecaptcha<string>>;
function Probe() {
  controller = useRecaptcha<string>({ onVerify, onFailure });
  return <View>{controller.Recaptcha}</View>;
}

const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const findPage = () => screen.queryByLabelText('Security check');
const post = (message: object) =>
  fireEvent(screen.getByLabelText('Security check'), 'message', {
    nativeEvent: { data: JSON.stringify(message), url: `${mockSite}/` },
  });
const postToken = () => post({ outcome: 'token', value: 'token' });
const messages = () => jest.mocked(showToast).mock.calls.map(([, text]) => text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<Probe />);
  act(() => controller.openRecaptcha('LOGIN'));
  advance(100);
});

test('an ordinary check returns the token with its action, and offers no way out', () => {
  post({ stage: 'checking' });
  advance(3000);
  expect([controller.loading, screen.queryByText('Cancel')]).toEqual([true, null]);
  postToken();
  expect(onVerify.mock.calls).toEqual([[{ action: 'LOGIN', captchaToken: 'token' }]]);
  advance(120_000);
  expect([controller.loading, findPage(), messages()]).toEqual([false, null, []]);
});

test('a puzzle stays until it is solved', () => {
  post({ stage: 'checking' });
  post({ stage: 'puzzle' });
  advance(29_000);
  act(() => controller.openRecaptcha('VERIFY')); // a code has come by SMS
  advance(120_000);
  postToken();
  expect(onVerify.mock.calls).toEqual([[{ action: 'VERIFY', captchaToken: 'token' }]]);
  advance(120_000);
  expect([findPage(), messages()]).toEqual([null, []]);
});

test('a puzzle that the user closes ends the check without a word', () => {
  post({ stage: 'puzzle' });
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect([findPage(), onFailure.mock.calls.length]).toEqual([null, 1]);

  act(() => controller.openRecaptcha('LOGIN'));
  advance(100);
  post({ stage: 'puzzle' });
  post({ stage: 'puzzleHidden' });
  advance(10_000);
  expect([findPage(), onFailure.mock.calls.length]).toEqual([null, 2]);
  advance(120_000);
  expect([findPage(), messages()]).toEqual([null, []]);
});

test.each([
  ['the connection is lost', () => post({ outcome: 'error', value: 'unreachable' }), /connect/],
  ['Google does not load within a minute', () => advance(60_000), /too long/],
  [
    'Google loads but never answers',
    () => {
      advance(50_000);
      post({ stage: 'checking' });
      advance(30_000);
    },
    /write to us/,
  ],
])('if %s, the user is told so once, and can try again', (_, fail, message) => {
  fail();
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 1]);
  advance(120_000);
  expect([findPage(), messages()]).toEqual([null, [expect.stringMatching(message)]]);

  act(() => controller.openRecaptcha('LOGIN'));
  advance(100);
  postToken();
  expect(onVerify).toHaveBeenCalledTimes(1);
});

test('an expired check is repeated, unless the user presses the button first', () => {
  post({ outcome: 'expired' });
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 1]);
  advance(1500);
  expect(controller.loading).toBe(true);

  post({ outcome: 'expired' });
  act(() => controller.openRecaptcha('LOGIN'));
  advance(100);
  postToken();
  advance(5000);
  expect([findPage(), onVerify.mock.calls.length]).toEqual([null, 1]);
});
