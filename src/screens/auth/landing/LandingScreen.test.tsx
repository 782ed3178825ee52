import { act } from '@testing-library/react-native';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

test('needs no slides, and shows those that arrive later', async () => {
  const { screen } = await openRoute('LandingScreen');
  expect(screen.getByRole('button', { name: 'Get Started' })).toBeTruthy();

  await act(() => store.dispatch(setAppData({ splashScreens: [{ title: 'Safe' }, null, 7] })));
  expect(screen.getAllByRole('heading')).toHaveLength(3);
  expect(screen.getByText('Safe')).toBeTruthy();
  await act(() => store.dispatch(setAppData({ splashScreens: 'none' })));
  expect(screen.queryByRole('heading')).toBeNull();
});
