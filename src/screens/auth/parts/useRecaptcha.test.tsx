import { act, render } from '@testing-library/react-native';
import type { Ref } from 'react';
import { showToast } from '@/platform/toast';
import type { RecaptchaHandle, RecaptchaProps } from '@/platform/views/Recaptcha';
import { useRecaptcha } from './useRecaptcha';

jest.mock('@/platform/toast');

const mockOpen = jest.fn();
let mockElement: RecaptchaProps;
jest.mock('@/platform/views/Recaptcha', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    Recaptcha({ ref, ...props }: RecaptchaProps & { ref: Ref<RecaptchaHandle> }) {
      mockElement = props;
      useImperativeHandle(ref, () => ({ open: mockOpen }));
      return null;
    },
  };
});

const onVerify = jest.fn();
const onFailure = jest.fn();
let controller: ReturnType<typeof useRecaptcha<string>>;
function Probe() {
  controller = useRecaptcha<string>({ onVerify, onFailure });
  return controller.Recaptcha;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<Probe />);
  act(() => controller.openRecaptcha('LOGIN'));
});

const advance = (time: number) => act(() => jest.advanceTimersByTime(time));

test('returns the token with its action, and does not time out afterwards', () => {
  advance(100);
  expect([mockOpen.mock.calls.length, controller.loading]).toEqual([1, true]);
  act(() => mockElement.onVerify('token'));
  expect(onVerify).toHaveBeenCalledWith({ action: 'LOGIN', captchaToken: 'token' });
  advance(60_000);
  expect(controller.loading).toBe(false);
  expect(showToast).not.toHaveBeenCalled();
});

test('an error shows a toast and is retried with the same timeout', () => {
  advance(100);
  act(() => mockElement.onError('refused'));
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 1]);
  advance(1500);
  expect([mockOpen.mock.calls.length, controller.loading]).toEqual([2, true]);
  advance(29_000);
  expect(controller.loading).toBe(true);
  advance(1000);
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 2]);
  expect(showToast).toHaveBeenCalledTimes(2);
});

test('a check that has ended does not time out a newer one', () => {
  advance(100);
  act(() => mockElement.onVerify('token'));
  advance(29_950);
  act(() => controller.openRecaptcha('LOGIN'));
  advance(30_000);
  expect(controller.loading).toBe(true);
  advance(100);
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 1]);
});

test('pressing again before the retry opens only one challenge', () => {
  advance(100);
  act(() => mockElement.onError('refused'));
  act(() => controller.openRecaptcha('LOGIN'));
  advance(100);
  act(() => mockElement.onVerify('token'));
  advance(5000);
  expect(mockOpen).toHaveBeenCalledTimes(2);
});

test('an action that replaces another takes its token, and opens no second challenge', () => {
  advance(100);
  act(() => controller.openRecaptcha('VERIFY'));
  act(() => mockElement.onVerify('token'));
  advance(100);
  expect(onVerify.mock.calls).toEqual([[{ action: 'VERIFY', captchaToken: 'token' }]]);
  expect(mockOpen).toHaveBeenCalledTimes(1);
});

test('a check that cannot open leaves the screen usable', () => {
  mockOpen.mockImplementationOnce(() => {
    throw new Error('No web view');
  });
  advance(100);
  expect([controller.loading, onFailure.mock.calls.length]).toEqual([false, 1]);
});
