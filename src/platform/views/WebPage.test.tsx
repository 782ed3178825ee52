import { fireEvent, render, screen } from '@testing-library/react-native';
import { openUrl } from '../openUrl';
import { Video } from './Video';
import { WebPage } from './WebPage';

jest.mock('../openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

test('only messages from the allowed origins are delivered', () => {
  const onMessage = jest.fn();
  const origins = ['https://partner.example'];
  render(<WebPage title="Partner" uri="https://partner.example" {...{ origins, onMessage }} />);
  const post = (url: string) =>
    fireEvent(screen.getByLabelText('Partner'), 'message', {
      nativeEvent: { data: '{"action":"GO_BACK"}', url },
    });

  post('https://partner.example.evil.example/');
  post('https://evil.example/?from=https://partner.example');
  post('about:blank');
  expect(onMessage).not.toHaveBeenCalled();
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
  expect(shouldLoad({ url: 'upi://pay?am=1' })).toBe(false);
  expect(openUrl).toHaveBeenCalledWith('upi://pay?am=1');
});

test('a video autoplays inline without a loading view, and can go full screen', () => {
  render(<Video youtubeId="abc" />);
  expect(screen.getByLabelText('Video').props).toMatchObject({
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    allowsFullscreenVideo: true,
    startInLoadingState: false,
  });
});
