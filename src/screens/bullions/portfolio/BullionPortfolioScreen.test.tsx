import { act, fireEvent, screen } from '@testing-library/react-native';
import { BullionsService } from '@/api/BullionsService';
import { navigationRef } from '@/platform/navigation';
import { openUrl } from '@/platform/openUrl';
import { showToast } from '@/platform/toast';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/openUrl', () => ({
  ...jest.requireActual('@/platform/openUrl'),
  canOpenUrl: async () => true,
  openUrl: jest.fn(async () => {}),
}));
jest.mock('@/platform/toast');

const ANANYA = '9000000001';
const MEERA = '9000000003';

async function openPortfolio({ productCode = '', as = MEERA, fault = {} } = {}) {
  const { sandbox } = await openRoute('LandingScreen', { as });
  if ('path' in fault) await sandbox.control('next', fault);
  act(() => navigationRef.navigate('BullionPortfolioScreen', { productCode }));
  return sandbox;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers(); // FlashList sets state in an animation frame
  store.dispatch(clearAllReducers());
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a portfolio that was not read can be retried, and then shows what the partner holds', async () => {
  await openPortfolio({ fault: { path: 'portfolio', status: 500 } });
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Start exploring')).toBeNull();

  press('Try again');
  await screen.findByText('24K Digital Gold');
  const { data } = (await BullionsService.getPortfolio()).data;
  expect(screen.getAllByText(`${data?.XAU?.total_quantity} gm`)).toHaveLength(2);
  expect(screen.getByText(`${data?.XAG?.total_quantity} gm`)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('tab', { name: 'Silver' }));
  expect(screen.getByText('Digital Silver')).toBeOnTheScreen();
});

test('a user without an account is invited, and no orders or prices are requested', async () => {
  const { requests } = await openPortfolio({ as: ANANYA, productCode: 'XAG' });
  await screen.findByText('Invest in pure Digital Silver');
  expect(requests.filter(({ url }) => url.pathname.includes('/orders/'))).toEqual([]);
});

test('the notice of a cancelled SIP goes once the partner has archived it', async () => {
  const sandbox = await openPortfolio({ productCode: 'XAG' });
  await screen.findByText(/^Your Daily SIP of ₹50, started on .+, has been cancelled\.$/);
  const loads = () => sandbox.requests.filter(({ url }) => /\/subscriptions$/.test(url.pathname));
  const loadsBefore = loads().length;

  await sandbox.control('next', { path: 'archive', body: { message: 'Archiving unsuccessful' } });
  press(/^Dismiss/);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(loads()).toHaveLength(loadsBefore);

  press(/^Dismiss/);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByText(/has been cancelled/)).toBeNull();
});

test('all orders can be opened, and an invoice opens once or says why not', async () => {
  const sandbox = await openPortfolio();
  fireEvent.press(await screen.findByText('View more'));
  await screen.findByText('Gold Transactions');
  const [download] = await screen.findAllByText('Download Invoice');

  const refusal = { success: false, message: 'The invoice is not ready yet.' };
  await sandbox.control('next', { path: 'invoice', body: refusal });
  if (download) fireEvent.press(download);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(showToast).toHaveBeenCalledWith('error', refusal.message);

  if (download) for (let press = 0; press < 3; press++) fireEvent.press(download);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(openUrl).toHaveBeenCalledTimes(1);
});
