import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';

const APPROVED = '9000000003';
const NEW_USER = '9000000001';

beforeEach(() => void store.dispatch(clearAllReducers()));

test('a user without KYC is led there, and sees what it would bring', async () => {
  await openRoute('ReferralScreen', { as: NEW_USER });
  const start = await screen.findByRole('button', { name: 'Start KYC' });
  expect(screen.queryByText('View referral dashboard')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Rewards' }));
  expect(screen.getByText('Complete your KYC!')).toBeOnTheScreen();
  expect(await screen.findAllByRole('button', { name: /^View / })).toHaveLength(3); // popular shares

  await act(async () => fireEvent.press(start));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
});

const retry = async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }));

test.each([
  ['another try', retry],
  ['an approval that comes later', () => store.dispatch(fetchKYCState())],
])('a user who could not be loaded is told so, until %s opens the programme', async (_, load) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox } = await openRoute('LandingScreen', { as: APPROVED });
  await sandbox.control('next', { path: 'stats/checkpoints/status', status: 500, times: 2 });
  await act(async () => navigationRef.navigate('ReferralScreen'));
  await screen.findByText('We could not load your account');
  expect(screen.queryByRole('button', { name: 'Start KYC' })).toBeNull();

  await act(async () => void (await load()));
  expect(await screen.findByRole('button', { name: 'Refer a friend' })).toBeOnTheScreen();
});

test('the rewards unfold, and can be loaded again if they have failed', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox } = await openRoute('LandingScreen', { as: APPROVED });
  await sandbox.control('next', { path: 'portfolio/rewards', status: 500 });
  await act(async () => navigationRef.navigate('ReferralScreen'));
  fireEvent.press(await screen.findByRole('tab', { name: 'Rewards' }));
  expect(await screen.findByText('We could not load your rewards')).toBeOnTheScreen();
  await act(retry);

  const rows = () => screen.getAllByText('Unlisted shares').length;
  await waitFor(() => expect(rows()).toBe(10));
  fireEvent.press(screen.getByRole('button', { name: 'View More' }));
  expect(rows()).toBeGreaterThan(10);
});
