import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';
import { TransactionCard } from './TransactionCard';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => {}) }));
jest.mock('@/platform/toast');
jest.mock('@/components/common/Svg', () => ({ Svg: () => null }));

const ORDER: UnlistedTransaction = {
  orderId: '0123456789abcdefghijklmn',
  status: 'order created',
  unitPrice: 100000.5,
  timeline: { created: { title: 'Order Created', status: 'success' } },
};

const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.runOnlyPendingTimers();
  jest.restoreAllMocks();
});

test('an order without steps or members offers neither sheet', () => {
  const transaction = { ...ORDER, timeline: {}, basketTxns: [] };
  render(<TransactionCard transaction={transaction} index={0} isBasket />);
  expect(screen.getByText('Order Created')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Status|Breakup/ })).toBeNull();
});

test.each([
  ['ios', [['success', 'copied to clipboard']]],
  ['android', []],
] as const)('copying the id on %s', async (os, toasts) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<TransactionCard transaction={ORDER} index={0} />);
  await press(/Copy/);
  expect(copyText).toHaveBeenCalledWith(ORDER.orderId);
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
});

test('the status sheet shortens the id, copies all of it, and confirms only a real copy', async () => {
  render(<TransactionCard transaction={ORDER} index={0} />);
  await press('Status: Order Created');
  expect(screen.getByText('Price Per Share: ₹1,00,000.5')).toBeOnTheScreen();

  jest.mocked(copyText).mockRejectedValueOnce(new Error('Denied'));
  const pressId = () => act(async () => fireEvent.press(screen.getByText('0123456789abcde...')));
  await pressId();
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
  expect(showToast).toHaveBeenCalledWith('error', 'Something went wrong');

  await pressId();
  expect(copyText).toHaveBeenLastCalledWith(ORDER.orderId);
  expect(screen.getByText('Copied to clipboard')).toBeOnTheScreen();
  wait(3000);
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
});

test("on iOS a member's status opens over the breakup, and closes back to it", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const basket = { orderId: 'basket', basketTxns: [ORDER] };
  render(<TransactionCard transaction={basket} index={0} isBasket />);
  await press('Breakup');
  expect(screen.queryByText(/0123456789/)).toBeNull();

  await press('Status: Order Created');
  expect(screen.getByText('Transaction Status')).toBeOnTheScreen();
  await press('Close');
  wait(1000);
  expect(screen.queryByText('Transaction Status')).toBeNull();
  expect(screen.getByText('Basket Breakup Transactions')).toBeOnTheScreen();
});
