import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ContextType } from 'react';
import { BondsService } from '@/api/BondsService';
import { showResultToast, showToast } from '@/platform/toast';
import { startSandboxAs } from '@/testing/sandbox';
import { emptyJournal } from '@/testing/walkFlow';
import { bondOrders } from '../orders/bondOrders';
import { RecentTransactionsComponent } from './RecentTransactionsComponent';

jest.mock('@/platform/toast');

const ISSUE = 'nilgiriipo1';
const updateTransactions = jest.fn();
const setShowAllTransactions = jest.fn();

const list = (props: Partial<ComponentProps<typeof RecentTransactionsComponent>>) => (
  <RecentTransactionsComponent
    bonds={[]}
    showAllTransactions={false}
    setShowAllTransactions={setShowAllTransactions}
    bondTransactionsLoading={false}
    updateTransactions={updateTransactions}
    {...props}
  />
);

const press = (name: string) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0] ?? screen.root);
const untilIdle = () =>
  waitFor(() => expect(screen.queryAllByRole('button', { busy: true }).length).toBe(0));

async function showBids(navigation?: ContextType<typeof NavigationContext>) {
  const sandbox = await startSandboxAs('9000000003');
  const bonds = (await BondsService.getBonds({ product: ISSUE })).data.data;
  const transactions = (await BondsService.getTimeline({ product: ISSUE })).data.data ?? [];
  render(list({ bonds, transactions }), {
    wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
  });
  return { sandbox, bonds, transactions };
}

beforeEach(() => {
  emptyJournal();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('more than five transactions are shown on request', () => {
  const transactions = [...'abcdef'].map((orderId) => ({ orderId }));
  render(list({ transactions: transactions.slice(1) }));
  expect(screen.queryByText('Show All Transactions')).toBeNull();

  screen.rerender(list({ transactions }));
  expect(screen.getAllByText('Purchase')).toHaveLength(5);
  press('Show All Transactions');
  screen.rerender(list({ transactions, showAllTransactions: true }));
  expect(screen.getAllByText('Purchase')).toHaveLength(6);
  press('Hide Transactions');
  expect(setShowAllTransactions.mock.calls).toEqual([[true], [false]]);
});

test('the amount on a card is the one that its host lists, also while this phone knows the order', async () => {
  const order = { orderId: 'O1', amountBreakup: { userAmount: 9850 } };
  await bondOrders.begin({ stage: 'payable', product: 'a', name: 'A', facts: [], order });
  render(list({ transactions: [{ orderId: 'O1', amountBreakup: { amount: 10_000 } }] }));
  expect(screen.getByText('₹ 10,000')).toBeOnTheScreen();
});

test('the chosen bid is cancelled once, even if a reload has moved it', async () => {
  const { sandbox, bonds, transactions } = await showBids();
  press('Cancel');
  screen.rerender(list({ bonds, transactions: transactions.toReversed() }));
  press('Confirm');
  press('Confirm');
  await untilIdle();

  const sent = sandbox.requests.filter(({ url }) => url.pathname.endsWith('cancelApplication'));
  expect(sent).toMatchObject([{ body: { orderId: transactions[0]?.orderId } }]);
  expect(showToast).toHaveBeenCalledWith('success', 'Bid cancelled!');
  expect(updateTransactions).toHaveBeenCalledTimes(1);
});

const UNCONFIRMED = [['error', expect.stringMatching(/may have been cancelled/)]];

test.each([
  [{ body: { success: false, message: 'Too late.' } }, 'Bid pending', [['error', 'Too late.']]],
  [{ body: {} }, 'Bid pending', UNCONFIRMED],
  [{ status: 500 }, 'Bid pending', UNCONFIRMED],
  [{ status: 500 }, 'Bid cancelled', [['success', 'Bid cancelled!']]],
  [{ status: 400 }, 'Bid cancelled', [['success', 'Bid cancelled!']]],
])('a cancel that gets %j, with "%s" in the list', async (response, status, toasts) => {
  const { sandbox, transactions } = await showBids();
  await sandbox.control('next', { path: 'cancelApplication', ...response });
  const data = transactions.map((bid) => ({ ...bid, status }));
  await sandbox.control('next', { path: 'pg/timeline', body: { success: true, data } });
  press('Cancel');
  press('Confirm');
  await untilIdle();

  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
  expect(updateTransactions).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Confirm')).toBeNull();
});

test('a cancellation ends every bid of its application before the list is reloaded', async () => {
  const { bonds, transactions } = await showBids();
  const [bid] = transactions;
  screen.rerender(list({ bonds, transactions: [bid ?? {}, { ...bid, orderId: 'other series' }] }));
  let finishReload = () => {};
  updateTransactions.mockReturnValue(new Promise<void>((resolve) => (finishReload = resolve)));
  press('Cancel');
  press('Confirm');
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('success', 'Bid cancelled!'));
  expect(screen.getAllByText('Bid cancelled')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  finishReload();
  await untilIdle();
});

test.each([
  [{}, 'success', /^Your bid for Nilgiri .* has been cancelled/],
  [{ status: 500 }, 'error', /^Your bid for Nilgiri .* may have been cancelled/],
  [{ body: { success: false, message: 'Too late.' } }, 'error', /^Your bid for Nil.*: Too late\.$/],
])('a cancel that gets %j after its page was left names the issue', async (fault, type, text) => {
  const isFocused = jest.fn(() => true);
  const navigation = { isFocused, addListener: () => () => {} };
  const { sandbox } = await showBids(navigation as never);
  updateTransactions.mockResolvedValue(undefined);
  await sandbox.control('next', { path: 'cancelApplication', ...fault });
  press('Cancel');
  press('Confirm');
  isFocused.mockReturnValue(false);
  await untilIdle();
  expect(jest.mocked(showResultToast).mock.lastCall?.slice(0, 2)).toEqual([
    type,
    expect.stringMatching(text),
  ]);
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  [{ body: {} }, []],
  [{ body: { success: false, message: 'Not now.' } }, [['error', 'Not now.']]],
  [{ status: 500, body: { message: 'Try later.' } }, [['error', 'Try later.']]],
])('a refresh that gets %j reloads the list', async (response, toasts) => {
  const { sandbox } = await showBids();
  await sandbox.control('next', { path: 'ipo/status', ...response });
  press('Refresh');
  await untilIdle();

  expect(updateTransactions).toHaveBeenCalledTimes(1);
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
});
