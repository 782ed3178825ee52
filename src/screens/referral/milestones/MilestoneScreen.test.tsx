/*
 * Opens the milestones within the whole app, with prepared server answers, and follows both ways
 * out: sharing an earned badge and going to where the next one is earned. The native modules for
 * capturing and sharing are replaced, so the tests can see when a capture starts and what would be
 * shared.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Alert, Image } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { openRoute } from '@/testing/openRoute';

const mockCapture = jest.fn(async () => 'data:image/jpeg;base64,AA==');
// Jest moves this call above the constants, so `mockCapture` may only be read when the function
// runs. The `mock` prefix is what lets the factory refer to it.
jest.mock('react-native-view-shot', () => ({ captureRef: () => mockCapture() }));
const mockShare = jest.fn();
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { open: (options: object) => mockShare(options) },
}));

test('shares an earned badge once its picture has loaded', async () => {
  const { sandbox, screen } = await openRoute('LandingScreen', { as: '9000000001' });
  const badge = { name: 'Early bird', active: true, activeIcon: 'https://a.example/bird.png' };
  // Set before navigating, because the screen requests its badges as soon as it mounts.
  await sandbox.control('next', { path: 'plg/badge', body: { success: true, data: [badge] } });
  act(() => NavigationService.navigate('MilestoneScreen'));
  expect(await screen.findByText('All milestone achieved')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Early bird'));
  const share = await screen.findByRole('button', { name: 'Share' });
  await waitFor(() =>
    expect(sandbox.requests.some(({ url }) => url.pathname.includes('getOneLink'))).toBe(true),
  );
  fireEvent.press(share);
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
  // The card is mounted by now, but its icon is still loading.
  expect(mockCapture).not.toHaveBeenCalled();

  // No picture really loads here, so the event is fired by hand. The icon's address ends in
  // `.png`, which makes the card use React Native's `Image` and not the one for SVG.
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  await waitFor(() => expect(mockShare).toHaveBeenCalledTimes(1));
  expect(mockShare).toHaveBeenCalledWith(
    expect.objectContaining({
      url: 'data:image/jpeg;base64,AA==',
      message: expect.stringMatching(/the Early bird badge .*get started:\nhttp\S+\n\n#/s),
    }),
  );
  expect(screen.getByRole('button', { name: 'Share' })).toBeOnTheScreen();
});

test('leads to the next badge, and claims nothing after a failed load', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { sandbox, screen } = await openRoute('LandingScreen', { as: '9000000001' });
  // Applies to one request only, so the retry below gets the regular badges.
  await sandbox.control('next', { path: 'plg/badge', body: { success: false, message: 'Closed' } });
  act(() => NavigationService.navigate('MilestoneScreen'));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(alert.mock.calls).toEqual([['Closed', undefined, undefined, undefined]]);
  expect(screen.queryByText('All milestone achieved')).toBeNull();

  fireEvent.press(retry);
  expect(await screen.findByText('Go for it')).toBeOnTheScreen();
  // The title stands in the card and in the timeline. The first match is the card, which skips the
  // preview.
  fireEvent.press(screen.getAllByText('Complete your KYC')[0]);
  expect(await screen.findByText('PAN details')).toBeOnTheScreen();
});
