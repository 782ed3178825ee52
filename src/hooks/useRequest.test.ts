import { act, render, renderHook } from '@testing-library/react-native';
import { createElement, memo } from 'react';
import { useQuote } from './useQuote';
import { useRequest } from './useRequest';

/** A server whose responses the test sends by hand. */
function createServer() {
  const requests: { args: string; resolve(text: string): void; reject(error: Error): void }[] = [];
  return {
    fetch: (...args: (string | number)[]) =>
      new Promise<string>((resolve, reject) =>
        requests.push({ args: args.join(), resolve, reject }),
      ),
    sent: () => requests.map(({ args }) => args),
    respond: (index: number, text: string) => act(async () => requests[index]?.resolve(text)),
    fail: (index: number) => act(async () => requests[index]?.reject(new Error('offline'))),
  };
}

function renderRequest(enabled = true) {
  const server = createServer();
  const hook = renderHook(
    (props: { code: string; enabled: boolean }) =>
      useRequest(server.fetch, [props.code], { enabled: props.enabled }),
    { initialProps: { code: 'a', enabled } },
  );
  return { server, ...hook };
}

test('shows the response for the current arguments, whichever arrives last', async () => {
  const { server, result, rerender } = renderRequest();
  rerender({ code: 'b', enabled: true });
  await server.respond(1, 'bond b');
  await server.respond(0, 'bond a');
  expect(server.sent()).toEqual(['a', 'b']);
  expect(result.current).toMatchObject({ data: 'bond b', isLoading: false });

  rerender({ code: 'c', enabled: true });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
});

test('a reload can be awaited, and keeps the data on screen even if it fails', async () => {
  const { server, result } = renderRequest();
  const reloaded = jest.fn();
  await server.respond(0, 'old');
  act(() => void result.current.reload().then(reloaded));
  expect(result.current).toMatchObject({ data: 'old', isLoading: true });
  expect(reloaded).not.toHaveBeenCalled();
  await server.fail(1);
  expect(result.current).toMatchObject({
    data: 'old',
    isLoading: false,
    error: { message: 'offline' },
  });

  act(() => void result.current.reload().then(reloaded));
  await server.respond(2, 'new');
  expect(result.current).toMatchObject({ data: 'new', error: undefined });
  expect(reloaded.mock.calls).toEqual([[undefined], ['new']]);
});

test('a reload that was handed on uses the current arguments, and stops with the screen', async () => {
  const { server, result, rerender, unmount } = renderRequest();
  const { reload } = result.current;
  rerender({ code: 'b', enabled: true });
  act(() => void reload());
  await server.respond(2, 'newer');
  await server.respond(1, 'older');
  expect(result.current.data).toBe('newer');
  unmount();
  await reload();
  expect(server.sent()).toEqual(['a', 'b', 'b']);
});

const Details = memo(({ fetch, code }: { fetch(code: string): Promise<string>; code: string }) => {
  useRequest(fetch, [code]);
  return null;
});

test('sends the current arguments from a memoised component', () => {
  const { fetch, sent } = createServer();
  const { rerender } = render(createElement(Details, { fetch, code: 'a' }));
  rerender(createElement(Details, { fetch, code: 'b' }));
  expect(sent()).toEqual(['a', 'b']);
});

test('a reload resolves with nothing when the arguments have changed meanwhile', async () => {
  const { server, result, rerender } = renderRequest();
  const reloaded = jest.fn();
  act(() => void result.current.reload().then(reloaded));
  rerender({ code: 'b', enabled: true });
  await server.respond(1, 'bond a');
  expect(reloaded.mock.calls).toEqual([[undefined]]);
});

test('sends nothing while it is disabled', async () => {
  const { server, result, rerender } = renderRequest(false);
  await act(() => result.current.reload());
  expect(server.sent()).toEqual([]);
  expect(result.current.isLoading).toBe(false);

  rerender({ code: 'a', enabled: true });
  await server.respond(0, 'bond a');
  rerender({ code: 'a', enabled: false });
  expect(result.current).toMatchObject({ data: 'bond a', isLoading: false });
});

describe('a quote', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  function renderQuote() {
    const server = createServer();
    const hook = renderHook(
      ({ isin, units }: { isin: string; units: number }) =>
        useQuote(server.fetch, isin, units, { enabled: units > 0 }),
      { initialProps: { isin: 'a', units: 1 } },
    );
    return { server, ...hook };
  }

  test('is requested for the last value of a burst, and not once the field is empty', () => {
    const { server, rerender } = renderQuote();
    wait(499);
    rerender({ isin: 'a', units: 12 });
    wait(499);
    expect(server.sent()).toEqual([]);
    wait(1);
    rerender({ isin: 'a', units: 1 });
    rerender({ isin: 'a', units: 0 });
    wait(500);
    expect(server.sent()).toEqual(['a,12']);
  });

  test('for other units is only displayed, and one for another asset not at all', async () => {
    const { server, result, rerender } = renderQuote();
    wait(500);
    await server.respond(0, '₹100');
    expect(result.current).toMatchObject({ quote: '₹100', lastQuote: '₹100' });

    rerender({ isin: 'a', units: 2 });
    expect(result.current).toMatchObject({ quote: undefined, lastQuote: '₹100', isLoading: true });
    wait(500);
    await server.fail(1);
    expect(result.current).toMatchObject({ quote: undefined, lastQuote: '₹100', isLoading: false });

    rerender({ isin: 'b', units: 2 });
    expect(result.current).toMatchObject({ lastQuote: undefined, error: undefined });
  });
});
