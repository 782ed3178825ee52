import { act, renderHook } from '@testing-library/react-native';
import { useAction } from './useAction';

test('a second press while it is at work does nothing; after a failure it can be pressed again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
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
