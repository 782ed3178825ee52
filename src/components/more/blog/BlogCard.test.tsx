import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { BlogCard } from './BlogCard';

const blogUrl = 'https://blog.example/';
const blogs = ['one', 'two', 'three', 'four'].map((title) => ({ title, blogUrl: blogUrl + title }));

const page = () =>
  screen.queryAllByLabelText('Blog').find(({ props }) => props.source)?.props.source.uri;

beforeEach(() => {
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

test.each([
  ['a post', { blogs }, /^two/, { title: 'two', url: `${blogUrl}two` }],
  [
    'the blog',
    { blogs, appConf: { blogUrl } },
    'Explore the blog',
    { title: 'Parvel Money Blogs', url: blogUrl },
  ],
  [
    'the blog at its default address',
    {},
    'Explore the blog',
    { title: 'Parvel Money Blogs', url: expect.stringMatching(/\/web\/blog\/$/) },
  ],
  [
    'nothing for a post without an address',
    { blogs: [{ label1: 'Bonds' }] },
    'Bonds',
    { title: '', url: '' },
  ],
])('opens %s', async (_, config, name, eventData) => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation();
  store.dispatch(setAppData(config));
  render(
    <Provider store={store}>
      <BlogCard />
    </Provider>,
  );
  expect(screen.queryByText('four')).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  expect(logEvent).toHaveBeenLastCalledWith({ eventName: 'Home_Blog', eventData });
  expect(page()).toEqual(eventData.url || undefined);

  if (!eventData.url) return;
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(page()).toBeUndefined();
});
