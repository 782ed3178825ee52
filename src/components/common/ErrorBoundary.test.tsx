import { act, fireEvent, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Animated, Text } from 'react-native';
import { crashlytics } from '@/platform/sdk/crashlytics';
import { ErrorBoundary } from './ErrorBoundary';

const recordError = jest.spyOn(crashlytics, 'recordError');
let failures: number;

function Page() {
  useEffect(() => {
    if (failures === 0) return;
    failures -= 1;
    throw new Error('broken');
  });
  return <Text>Page</Text>;
}

function Broken(): never {
  throw new Error('broken');
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([
  ['fails once', 1],
  ['keeps failing behind the sheet', 2],
])(
  'shows the error sheet for a page that %s, and renders it again after "Okay"',
  async (_, times) => {
    failures = times;
    const screen = render(
      <ErrorBoundary>
        <Page />
      </ErrorBoundary>,
    );
    expect(screen.getByText(/Sorry, something went wrong/)).toBeTruthy();
    expect(recordError).toHaveBeenCalledTimes(times);

    fireEvent.press(screen.getByText('Okay'));
    await act(() => jest.advanceTimersByTime(700));
    expect(screen.queryByText(/Sorry/)).toBeNull();
    expect(screen.getByText('Page')).toBeTruthy();
  },
);

test('the sheet slides up for a failure in the first render, and again after "Okay"', async () => {
  const timing = jest.spyOn(Animated, 'timing');
  const targets = () => timing.mock.calls.map(([, { toValue }]) => (toValue === 0 ? 'up' : 'down'));
  const screen = render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  expect(targets()).toEqual(['up']);

  fireEvent.press(screen.getByText('Okay'));
  await act(() => jest.advanceTimersByTime(700));
  expect(targets()).toEqual(['up', 'down', 'up']);
});
