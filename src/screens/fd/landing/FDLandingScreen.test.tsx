/*
 * Opens the landing page from another screen, which leaves time to prepare the sandbox and the
 * store before the page mounts.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { fetchFdList } from '@/store/fd';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

test('deposits that could not be loaded leave the rest of the page, and a retry', async () => {
  const { sandbox, screen } = await openRoute('LandingScreen', { as: '9000000003' });
  // One answer fails, so the first load ends in an error and the retry succeeds.
  await sandbox.control('next', { path: 'fixedDeposits/fd', status: 500 });
  act(() => NavigationService.navigate('FDLandingScreen'));

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: /^Book Now, Uttarkashi/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  expect(screen.getByRole('button', { name: 'See all FAQs' })).toBeOnTheScreen();
});

test('stored deposits are not loaded again, and show even if the questions fail', async () => {
  const { sandbox, screen } = await openRoute('LandingScreen', { as: '9000000003' });
  // Fills the store beforehand, so the page finds a list that is not empty and skips its own
  // fetch.
  await act(() => store.dispatch(fetchFdList()));
  await sandbox.control('next', { path: 'faqs/generic', status: 500 });
  act(() => NavigationService.navigate('FDLandingScreen'));

  expect(await screen.findByRole('button', { name: /^Book Now, Uttarkashi/ })).toBeOnTheScreen();
  expect(screen.queryByText('Frequently Asked Questions')).toBeNull();
  // The one request counted here is the dispatch above; a second would mean that the page had
  // loaded the deposits again.
  const loads = sandbox.requests.filter(({ url }) => url.pathname.endsWith('fixedDeposits/fd'));
  expect(loads).toHaveLength(1);
});
