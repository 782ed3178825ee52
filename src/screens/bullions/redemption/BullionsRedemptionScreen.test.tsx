import { act, fireEvent, screen } from '@testing-library/react-native';
import { BullionsService } from '@/api/BullionsService';
import { navigationRef } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { showResultToast } from '@/platform/toast';
import { setPaymentIds } from '@/store/bullions/bullions';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { advance, press } from '@/testing/walkFlow';

jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const MEERA = '9000000003';
const heldGold = () => store.getState().bullions.portfolio.XAU?.total_quantity;
const route = () => navigationRef.getCurrentRoute()?.name;

async function open() {
  const { sandbox } = await openRoute('HomeScreen', { as: MEERA });
  const params = { mode: 'sell', productCode: 'XAU' } as const;
  await act(async () => navigationRef.navigate('BullionsRedemptionScreen', params));
  await advance();
  return (path: string) =>
    sandbox.requests.filter(({ url }) => url.pathname.endsWith(path)).map(({ body }) => body);
}

async function enter(amount: string) {
  fireEvent.changeText(screen.getByLabelText('Amount in rupees'), amount);
  await advance();
}

beforeEach(() => {
  store.dispatch(clearAllReducers());
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test('sells all gold, once, to the chosen account', async () => {
  const sent = await open();
  const quantity = String(heldGold());
  fireEvent.press(screen.getByRole('checkbox', { name: 'Sell all my Gold' }));
  await advance();
  await press('Next');
  fireEvent.press(screen.getByRole('radio', { name: `${MEERA}@upi` }));
  await press('Next');
  expect(sent('sell-quote').at(-1)).toMatchObject({ mode: 'EXECUTE', unit_type: 'W', quantity });
  // A list that arrives late must not change where the money goes.
  act(() => void store.dispatch(setPaymentIds({})));

  await press('Sell Gold');
  screen.getByText(`credited to your upi id ${MEERA}@upi`, { exact: false });
  expect(sent('execute-order')).toHaveLength(1);
  expect(sent('payout')).toMatchObject([{ upi_refrence_id: expect.stringMatching(/-1$/) }]);

  await press('Got it');
  expect(heldGold()).toBe(0);
  expect(route()).toBe('HomeScreen');
});

test('says that the gold has been sold when only the payout fails, even after another screen', async () => {
  await open();
  await enter('914');
  await press('Next');
  await press('Next');
  await press('Sell Gold');
  const warning = 'Your gold has been sold, but not paid out';
  screen.getByText(warning, { exact: false });
  await act(async () => navigationRef.navigate('GeneralFAQScreen'));
  await advance();
  expect(screen.queryByText(warning, { exact: false })).toBeNull();
  await act(async () => navigationRef.goBack());
  await advance();
  screen.getByText(warning, { exact: false });
});

test('the result of another order waits until this one has been read', async () => {
  await open();
  await enter('300');
  await press('Next');
  await press('Next');
  await press('Sell Gold');
  screen.getByText('All done!');
  act(() => void showResultToast('error', 'Your purchase of silver for ₹50 was unsuccessful.'));
  expect(screen.queryByText(/^Your purchase of silver/)).toBeNull();
  await press('Got it');
  screen.getByText(/^Your purchase of silver/);
});

test('nothing is sold if the phone can not store the sale', async () => {
  const sent = await open();
  await enter('300');
  await press('Next');
  await press('Next');
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await press('Sell Gold');
  screen.getByText(/^Your phone's storage is full/);
  expect(sent('execute-order')).toEqual([]);
});

test('a price that was refused is not confirmed again', async () => {
  const sent = await open();
  await enter('912');
  await press('Next');
  for (let attempt = 0; attempt < 2; attempt++) {
    await press('Next');
    await press('Sell Gold');
  }
  const orders = sent('validate-quote').map((body) => JSON.stringify(body));
  expect(orders).toHaveLength(2);
  expect(new Set(orders).size).toBe(2);
});

test('going back returns to the entered amount first, but a sign-out passes', async () => {
  await open();
  await enter('500');
  await press('Next');
  act(() => navigationRef.goBack());
  expect(screen.getByLabelText('Amount in rupees')).toHaveDisplayValue('500');
  await press('Next');
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'HomeScreen' }] }));
  expect(route()).toBe('HomeScreen');
});

test('no amount can be entered until a lost sale is known to have ended', async () => {
  await open();
  await enter('300');
  await press('Next');
  await press('Next');
  jest.spyOn(BullionsService, 'executeOrder').mockRejectedValueOnce(new Error('Lost'));
  await press('Sell Gold');
  await press('Got it');
  const params = { mode: 'sell', productCode: 'XAU' } as const;
  await act(async () => navigationRef.navigate('BullionsRedemptionScreen', params));
  await advance();
  screen.getByText(/^You can sell more gold once we know/);
  expect(screen.getByLabelText('Amount in rupees').props.editable).toBe(false);
});
