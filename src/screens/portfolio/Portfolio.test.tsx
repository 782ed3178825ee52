import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { setOrderedWeight, setPortfolio } from '@/store/bullions/bullions';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

const ANANYA = '9000000001'; // new
const MEERA = '9000000003'; // invests in everything

beforeEach(() => {
  store.dispatch(clearAllReducers());
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => void store.dispatch(clearSession())); // stops the start-up sequence

async function openPortfolio(as: string, fault?: object) {
  const { screen, sandbox } = await openRoute('HomeScreen', { as });
  if (fault) await sandbox.control('next', fault);
  const open = async (name: string | RegExp) =>
    fireEvent.press(await screen.findByRole('tab', { name }));
  await open('Portfolio');
  return { screen, sandbox, open };
}

test('a new user is invited on every chip, and holds nothing on none', async () => {
  const { screen, open } = await openPortfolio(ANANYA);
  await screen.findByText('Buy your first unlisted share!');
  expect(screen.queryByText(/^(Current value|Invested)$/)).toBeNull();
  await open('Gold & Silver');
  await screen.findByText('Invest in 24K Digital Gold');
  await open('FDs');
  fireEvent.press(await screen.findByText('Start Exploring'));
  await screen.findByRole('tab', { name: 'Home' });
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ segment: 'fd' });
});

test('coming back from another screen reloads what may have been ordered there', async () => {
  const { screen, sandbox } = await openPortfolio(MEERA);
  await screen.findByText('View FD portfolio');
  const loads = () =>
    sandbox.requests.filter(({ url }) => /getNetWorth|equities.portfolio.$/.test(url.pathname));
  expect(loads()).toHaveLength(2);

  await act(async () => navigationRef.navigate('ReportsScreen'));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(loads()).toHaveLength(4));
});

test.each([
  ['getNetWorth', 'fixed deposits', 'View gold & silver portfolio', 'View FD portfolio'],
  ['sso/verify', 'gold & silver', 'View FD portfolio', 'View gold & silver portfolio'],
])('while %s fails, the total lacks the %s, and the others stand', async (path, name, ...cards) => {
  const { screen } = await openPortfolio(MEERA, { path, status: 500, times: 5 });
  await screen.findByText(`Your ${name} could not be loaded`);
  await screen.findByText(/^For now without/);
  const [others, own] = cards;
  expect(screen.getByText(others)).toBeOnTheScreen();
  expect(screen.queryByText(own)).toBeNull();
});

test('the other products do not wait for a slow partner', async () => {
  jest.useFakeTimers();
  const { screen } = await openPortfolio(MEERA, { path: 'sso/verify', delay: 60_000 });
  await screen.findByText('View FD portfolio');
  expect(screen.queryByText('Invested')).toBeNull();
  expect(screen.getByText(/^Up to .*% off/)).toBeOnTheScreen(); // or all below would move later
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('Invested')).toBeOnTheScreen();
  expect(screen.getByText('For now without gold & silver')).toBeOnTheScreen();
});

test.each([
  ['first', ANANYA, 'Buy your first unlisted share!'],
  ['further', MEERA, 'View FD portfolio'],
])('a %s purchase that the partner shows late is on every page', async (_, as, loaded) => {
  const { screen, open } = await openPortfolio(as);
  await screen.findByText(loaded);
  const before = store.getState().bullions.portfolio.XAU?.total_quantity ?? 0;
  const weights = { earlier: [before], after: 9.25 };
  act(() => void store.dispatch(setOrderedWeight({ productCode: 'XAU', weights })));
  expect(screen.getByText('9.25 gm')).toBeOnTheScreen();
  expect(screen.queryByText(/^For now without/)).toBeNull();
  await open('Gold & Silver');
  expect(await screen.findAllByText('9.25 gm')).toHaveLength(2);
  expect(screen.getAllByText('Updating...')).toHaveLength(4);
});

test('who has sold all gold has none in the total, though the partner still lists it', async () => {
  const { screen } = await openPortfolio(ANANYA);
  await screen.findByText('Buy your first unlisted share!');
  const gold = { total_quantity: 8, current_amount: 108_000, invested_amount: 84_000 };
  act(() => void store.dispatch(setPortfolio({ ALL: gold, XAU: gold })));
  expect(screen.getAllByText('₹1,08,000')).not.toHaveLength(0);
  const weights = { earlier: [8], after: 0 };
  act(() => void store.dispatch(setOrderedWeight({ productCode: 'XAU', weights })));
  expect(screen.queryByText('₹1,08,000')).toBeNull();
});

test('after a failed reload, nobody is told that they hold nothing', async () => {
  const { screen, sandbox } = await openPortfolio(ANANYA);
  await screen.findByText('Buy your first unlisted share!');
  await act(async () => navigationRef.navigate('ReportsScreen'));
  await sandbox.control('next', { path: 'equities/portfolio/', status: 500 });
  await act(async () => navigationRef.goBack());

  await screen.findByText('Your unlisted shares could not be loaded');
  expect(screen.queryByText('Buy your first unlisted share!')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Buy your first unlisted share!');
});
