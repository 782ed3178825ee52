import { act, renderHook } from '@testing-library/react-native';
import { HttpError } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { useAction } from './useAction';

jest.mock('@/platform/toast');

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('ignores a second press while it runs, and can be pressed again after a failure', async () => {
  let fail = () => {};
  const pay = jest.fn(() => new Promise<void>((_, reject) => (fail = () => reject(new Error()))));
  const { result } = renderHook(() => useAction(pay));
  const press = () => act(() => result.current[0]());

  press();
  press();
  expect(pay).toHaveBeenCalledTimes(1);
  expect(result.current[1]).toBe(true);

  await act(async () => fail());
  expect(result.current[1]).toBe(false);
  press();
  expect(pay).toHaveBeenCalledTimes(2);
});

test.each([
  ['a failed request', new HttpError('refused', undefined, 'Sold out'), ['Sold out']],
  ['a bug', new TypeError('x is undefined'), ['Something went wrong. Please try again later.']],
  ['a request that outlived its user', new HttpError('cancelled'), []],
])('the toast after %s', async (_, error, toasts) => {
  const { result } = renderHook(() =>
    useAction(() => {
      throw error;
    }),
  );
  await act(async () => result.current[0]());
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts.map((text) => ['error', text]));
  expect(result.current[1]).toBe(false);
});
