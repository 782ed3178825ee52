import { act, fireEvent } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';

const APPROVED = '9000000003';
const NEW_USER = '9000000001';

beforeEach(() => void store.dispatch(clearAllReducers()));

test('a user without KYC is led there, and sees what it would bring', async () => {
  const { screen } = await openRoute('ReferralScreen', { as: NEW_USER });
  const start = await screen.findByRole('button', { name: 'Start KYC' });
  expect(screen.queryByText('View referral dashboard')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Rewards' }));
  expect(screen.getByText('Complete your KYC!')).toBeOnTheScreen();
  expect(await screen.findAllByRole('button', { name: /^View / })).toHaveLength(3); // popular shares

  await act(async () => fireEvent.press(start));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
});

test('an approval that comes later opens the programme', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, screen } = await openRoute('LandingScreen', { as: APPROVED });
  await sandbox.control('next', { path: 'stats/checkpoints/status', status: 500, times: 2 });
  await act(async () => navigationRef.navigate('ReferralScreen'));
  await screen.findByRole('button', { name: 'Start KYC' });

  await act(() => store.dispatch(fetchKYCState()));
  expect(await screen.findByRole('button', { name: 'Refer a friend' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'Rewards' }));
  const rows = () => screen.getAllByText('Unlisted shares').length;
  expect(rows()).toBe(10);
  fireEvent.press(screen.getByRole('button', { name: 'View More' }));
  expect(rows()).toBeGreaterThan(10);
});
