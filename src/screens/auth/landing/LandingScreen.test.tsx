import { act, fireEvent } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

test('renders without slides, and shows them once they load', async () => {
  const { screen } = await openRoute('LandingScreen');
  expect(screen.getByRole('button', { name: 'Get Started' })).toBeTruthy();
  const headings = () => screen.queryAllByRole('heading').length;
  const before = headings();

  await act(() => store.dispatch(setAppData({ splashScreens: [{ title: 'Safe' }, null, 7] })));
  expect(headings()).toBe(before + 1);
  expect(screen.getByText('Safe')).toBeTruthy();
  await act(() => store.dispatch(setAppData({ splashScreens: 'none' })));
  expect(headings()).toBe(before);
});

test('the slides advance, but not under a finger', async () => {
  const { screen } = await openRoute('LandingScreen');
  await act(() =>
    store.dispatch(setAppData({ splashScreens: [{ title: 'Safe' }, { title: 'Sound' }] })),
  );
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  jest.useFakeTimers();
  const slide = screen.getByText('Safe');
  fireEvent(slide, 'touchStart');
  fireEvent(slide, 'scrollBeginDrag');
  fireEvent(slide, 'touchCancel');
  act(() => jest.advanceTimersByTime(5000));
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(slide, 'scrollEndDrag');
  act(() => jest.advanceTimersByTime(1700));
  expect(scrollTo).toHaveBeenCalledTimes(1);
  fireEvent(slide, 'scrollBeginDrag'); // and no end, as after a call
  act(() => jest.advanceTimersByTime(10_000));
  expect(scrollTo).toHaveBeenCalledTimes(2);
  act(() => jest.advanceTimersByTime(1700));
  expect(scrollTo).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
