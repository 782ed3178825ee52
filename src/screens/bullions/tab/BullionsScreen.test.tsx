import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/toast');

const ANANYA = '9000000001';
const ROHIT = '9000000002';
const MEERA = '9000000003';
const SANA = '9000000007';

async function open(as: string, params?: RouteParams['BullionsScreen'], ...faults: object[]) {
  const { sandbox } = await openRoute('LandingScreen', { as });
  for (const fault of faults) await sandbox.control('next', fault);
  act(() => navigationRef.navigate('BullionsScreen', params));
  return {
    sandbox,
    count: (ending: string) =>
      sandbox.requests.filter(({ url }) => url.pathname.endsWith(ending)).length,
  };
}

const pressFirst = (name: string) => {
  const [button] = screen.getAllByRole('button', { name });
  if (button) fireEvent.press(button);
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  store.dispatch(clearAllReducers());
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a new user sees the page while their account is opened, and can buy once it is', async () => {
  const { count } = await open(ANANYA);
  await screen.findByText('24K Digital Gold');
  expect(count('/portfolio')).toBe(0);
  expect(screen.getByText('Make a solid savings')).toBeOnTheScreen();
  expect(screen.queryAllByText('COMING SOON')).toEqual([]);

  pressFirst('Buy');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'BullionsInvestmentScreen' });
  expect(count('/signup')).toBe(1);
});

test("the route's metal comes first, and then the user's choice", async () => {
  await open(MEERA, { productCode: 'XAG' });
  await screen.findByText('Your Silver');
  expect(screen.queryByText('Make a solid savings')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Gold' }));
  expect(screen.getByText('Your Gold')).toBeOnTheScreen();
  act(() => navigationRef.navigate('BullionsScreen', { productCode: 'XAG' }));
  expect(await screen.findByText('Your Silver')).toBeOnTheScreen();
});

test('a failed load can be retried', async () => {
  await open(MEERA, undefined, { path: 'portfolio', status: 500 });
  await screen.findByText('Something went wrong');
  pressFirst('Try again');
  expect(await screen.findByText('Your Gold')).toBeOnTheScreen();
});

test('a failed sign-in is told by the page alone, with the reason', async () => {
  const refusal = { success: false, message: 'Gold and Silver are closed today.' };
  await open(MEERA, undefined, { path: 'sso/verify', body: refusal });
  expect(await screen.findByText(refusal.message)).toBeOnTheScreen();
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  ['refuses an account again', ROHIT, 2, 'Your PAN is already registered.'],
  [
    'then opens one that may not trade',
    SANA,
    1,
    "You're not yet eligible to transact in Gold and Silver",
  ],
])('prices need no account, and "Buy" tells if the partner %s', async (_, phone, times, reason) => {
  const refusal = { success: false, message: 'Your PAN is already registered.' };
  await open(phone, undefined, { path: 'signup', body: refusal, times });
  await screen.findByText('24K Digital Gold');
  pressFirst('Buy');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(showToast).toHaveBeenCalledWith('error', reason);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'BullionsScreen' });
});

test('without an account, there are no SIPs yet', async () => {
  const status = { path: '/status', body: { data: { is_registered: false } } };
  await open(ROHIT, undefined, status, { path: 'signup', body: { success: false } });
  expect(await screen.findAllByText('COMING SOON')).toHaveLength(3);
});

test('a user whom the partner refuses stays, after one more look at the status', async () => {
  const { count, sandbox } = await open(SANA);
  await screen.findByText('24K Digital Gold');
  const statusReads = count('/status');
  pressFirst('Buy');
  pressFirst('Start SIP');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith('error', expect.stringContaining('not yet eligible'));
  expect(count('/status')).toBe(statusReads + 1);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'BullionsScreen' });

  await sandbox.control('next', { path: '/status', status: 500 });
  pressFirst('Buy');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(showToast).toHaveBeenLastCalledWith('error', expect.stringContaining('could not check'));
});
