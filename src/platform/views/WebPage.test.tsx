/*
 * Tests `WebPage`, and `Video` on top of it, without a real browser: events are fired at the
 * element that carries the title as its label, or its handler props are called directly. They
 * cover which messages and URLs get through, how a step back treats redirects, and what happens
 * when the page's process ends. `openUrl` is mocked for all tests, so its calls are cleared before
 * each of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { lastPress } from '../lastPress';
import { openUrl } from '../openUrl';
import { Video } from './Video';
import { WebPage, type WebPageHandle } from './WebPage';

jest.mock('../openUrl', () => ({ openUrl: jest.fn(async () => {}) }));
beforeEach(() => jest.clearAllMocks());

test('only messages from the allowed origins are delivered', () => {
  const onMessage = jest.fn();
  const origins = ['https://partner.example'];
  render(<WebPage title="Partner" uri="https://partner.example" {...{ origins, onMessage }} />);
  // `url` is the address of the page that sends the message, and decides whether it is delivered.
  const post = (url: string) =>
    fireEvent(screen.getByLabelText('Partner'), 'message', {
      nativeEvent: { data: '{"action":"GO_BACK"}', url },
    });

  // The first address starts with the allowed origin and the second contains it, so comparing by
  // prefix or substring would let them through. `about:blank` has no origin of that kind.
  post('https://partner.example.evil.example/');
  post('https://evil.example/?from=https://partner.example');
  post('about:blank');
  expect(onMessage).not.toHaveBeenCalled();
  // The path and the hash don't count, and the callback receives the bare origin as its second
  // argument.
  post('https://partner.example/done#end');
  expect(onMessage).toHaveBeenCalledWith('{"action":"GO_BACK"}', 'https://partner.example');
});

test('onBeforeLoad can block a URL, and links to other apps open externally', () => {
  const onBeforeLoad = (url: string) => !url.includes('callback');
  render(<WebPage title="Partner" uri="https://partner.example" onBeforeLoad={onBeforeLoad} />);
  const { onShouldStartLoadWithRequest: shouldLoad } = screen.getByLabelText('Partner').props;

  expect(shouldLoad({ url: 'https://bank.example/pay' })).toBe(true);
  expect(shouldLoad({ url: 'https://api.example/callback' })).toBe(false);
  expect(openUrl).not.toHaveBeenCalled();
  // A scheme of another app is refused here too, but handed to `openUrl`, unlike the URL that
  // `onBeforeLoad` has blocked.
  expect(shouldLoad({ url: 'upi://pay?am=1' })).toBe(false);
  expect(openUrl).toHaveBeenCalledWith('upi://pay?am=1');
});

test('a new window leaves the app on Android, and replaces the page on iPhones, with a way back', () => {
  const targetUrl = 'https://partner.example/statement';
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<WebPage title="Partner" uri="https://partner.example" />);
  fireEvent(screen.getByLabelText('Partner'), 'openWindow', { nativeEvent: { targetUrl } });
  expect(openUrl).toHaveBeenLastCalledWith(targetUrl);

  jest.replaceProperty(Platform, 'OS', 'ios');
  screen.rerender(<WebPage title="Partner" uri="https://partner.example" />);
  // Read again after the rerender, since the handlers differ between the platforms.
  const { props } = screen.getByLabelText('Partner');
  expect(props.onOpenWindow).toBeUndefined();
  expect(props.allowsBackForwardNavigationGestures).toBe(true);
  const shouldLoad = (url: string) => props.onShouldStartLoadWithRequest({ url, isTopFrame: true });
  expect(shouldLoad(targetUrl)).toBe(true);
  // In the top frame a blank page would replace the partner's.
  expect(shouldLoad('about:blank')).toBe(false);
});

test('a step back goes to the page before, unless that one sends the user on again at once', () => {
  const page = createRef<WebPageHandle>();
  render(<WebPage ref={page} title="Partner" uri="https://partner.example" />);
  const visit = (path: string, canGoBack: boolean) =>
    screen.getByLabelText('Partner').props.onNavigationStateChange({ url: path, canGoBack });
  const stepBack = () => page.current?.stepBack();

  visit('/sign-in', false);
  expect(stepBack()).toBe(false);
  visit('/orders', true);
  expect(stepBack()).toBe(true);
  // This is where the step back has led. The page then moves on to `/orders` with no press in
  // between, so it counts as a redirect, and another step back is refused although `canGoBack` is
  // true.
  visit('/sign-in', false);
  visit('/orders', true);
  expect(stepBack()).toBe(false);

  visit('/order', true);
  expect(stepBack()).toBe(true);
  visit('/orders', true);
  // The move from `/orders` to `/order` after a step back looks just like the redirect above. Only
  // the changed time of the last press tells that the user made it.
  lastPress.at = 1; // the user follows the link once more
  visit('/order', true);
  expect(stepBack()).toBe(true);
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page whose process has ended in the background (%s) starts over when the user is back',
  (event) => {
    // Keeps the subscribed listeners, so that the test can send them state changes and check at
    // the end that none is left.
    const listeners = new Set<(state: AppStateStatus) => void>();
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    });
    const enter = (state: AppStateStatus) =>
      act(() => {
        // Set before the listeners run, so that both ways of learning the state agree.
        AppState.currentState = state;
        for (const listener of listeners) listener(state);
      });
    const onRestart = jest.fn();
    render(<WebPage title="Partner" uri="https://partner.example" onRestart={onRestart} />);

    enter('background');
    fireEvent(screen.getByLabelText('Partner'), event);
    // In the background the web view is removed and not replaced until the app is active again.
    expect(screen.queryByLabelText('Partner')).toBeNull();
    enter('active');
    expect(screen.getByLabelText('Partner').props.source.uri).toBe('https://partner.example');
    expect(onRestart).toHaveBeenCalledTimes(1);
    expect(listeners.size).toBe(0);
  },
);

test('a page that ends again at once is reported instead of starting over for ever', () => {
  jest.useFakeTimers();
  // With the app active, a restart needn't wait for a change of state.
  AppState.currentState = 'active';
  const onLoadError = jest.fn();
  render(<WebPage title="Partner" uri="https://partner.example" onLoadError={onLoadError} />);
  const end = () => fireEvent(screen.getByLabelText('Partner'), 'renderProcessGone');
  end();
  // A minute lies between the first two ends, so both lead to a restart. The third follows the
  // second with no time in between, and is reported.
  jest.advanceTimersByTime(60_000);
  end();
  expect(onLoadError).not.toHaveBeenCalled();
  end();
  expect(onLoadError).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a video autoplays inline without a loading view, and can go full screen', () => {
  render(<Video youtubeId="abc" />);
  // `Video` sets none of these props itself, so this also covers how `WebPage` translates its own.
  expect(screen.getByLabelText('Video').props).toMatchObject({
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    allowsFullscreenVideo: true,
    startInLoadingState: false,
  });
});
