import { act, renderHook } from '@testing-library/react-native';
import { useRequest } from './useRequest';

/** A server whose answers the test gives by hand. */
function makeServer() {
  const asked: { code: string; answer(text: string): void; fail(): void }[] = [];
  const ask = (code: string) =>
    new Promise<string>((resolve, reject) => {
      asked.push({ code, answer: resolve, fail: () => reject(new Error('offline')) });
    });
  return { ask, asked };
}

test('shows the answer for the key on screen, whichever comes last', async () => {
  const { ask, asked } = makeServer();
  const { result, rerender } = renderHook(({ code }: { code: string }) => useRequest(ask, code), {
    initialProps: { code: 'a' },
  });
  rerender({ code: 'b' });
  await act(async () => asked[1]?.answer('bond b'));
  await act(async () => asked[0]?.answer('bond a'));
  expect(asked.map(({ code }) => code)).toEqual(['a', 'b']);
  expect(result.current).toMatchObject({ data: 'bond b', isLoading: false });

  rerender({ code: 'c' });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
});

test('a refresh keeps what is on screen, also when it fails', async () => {
  const { ask, asked } = makeServer();
  const { result } = renderHook(() => useRequest(ask, 'a'));
  await act(async () => asked[0]?.answer('old'));
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ data: 'old', isLoading: true });
  await act(async () => asked[1]?.fail());
  expect(result.current).toMatchObject({
    data: 'old',
    isLoading: false,
    error: { message: 'offline' },
  });
  act(() => result.current.reload());
  await act(async () => asked[2]?.answer('new'));
  expect(result.current).toMatchObject({ data: 'new', error: undefined });
});
