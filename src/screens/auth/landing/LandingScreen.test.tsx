import { act } from '@testing-library/react-native';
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
