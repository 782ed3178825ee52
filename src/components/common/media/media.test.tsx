import { fireEvent, render, screen } from '@testing-library/react-native';
import { AnalyticsService } from '@/services/AnalyticsService';
import { TutorialCard } from './TutorialCard';
import { VideoPlayer } from './VideoPlayer';

const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});

test('a card opens its video and logs it, with its own event if it has one', () => {
  const own = { eventName: 'Gold_Video', eventData: { place: 2 } };
  render(
    <TutorialCard
      videos={[
        { title: 'Buying gold', videoId: 'abc' },
        { title: 'Coming soon', ...own },
      ]}
    />,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Coming soon' }));
  expect(logEvent).toHaveBeenLastCalledWith(own);
  expect(screen.queryByLabelText('Video')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Buying gold' }));
  expect(logEvent).toHaveBeenLastCalledWith({
    eventName: 'Home_Video',
    eventData: { title: 'Buying gold', videoId: 'abc' },
  });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test('a YouTube video takes precedence over a file; without either nothing shows', () => {
  const { rerender } = render(
    <VideoPlayer youtubeVideoId="abc" url="https://files.example/a.mp4" />,
  );
  expect(screen.getByLabelText('Video').props.source.html).toContain('/embed/abc');
  rerender(<VideoPlayer />);
  expect(screen.toJSON()).toBeNull();
});

test('a spinner shows while a file buffers, and hides when buffering ends', () => {
  render(<VideoPlayer url="https://files.example/a.mp4" />);
  const page = screen.getByLabelText('Video');
  const postMessage = (data: string) =>
    fireEvent(page, 'message', { nativeEvent: { data, url: page.props.source.baseUrl } });
  postMessage('buffering');
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  postMessage('done');
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
