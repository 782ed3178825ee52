import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { PendingOrders } from './PendingOrders';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const copy = (id: string) =>
  fireEvent.press(screen.getByRole('button', { name: `Copy order id ${id}` }));

test.each([
  [
    {
      createdAt: '2026-03-05T12:00:00',
      paymentType: 'upi',
      benefits: { total: { userAmount: 123456.789 } },
    },
    ['05 Mar 2026', '₹ 1,23,456.79', 'UPI'],
  ],
  [{}, ['N/A', '₹ --']],
  [{ createdAt: 'soon' }, ['Invalid Date']],
])('the order %j reads %j', (order, texts) => {
  render(<PendingOrders orders={[{ orderId: 'A', ...order }]} />);
  for (const text of texts) screen.getByText(text);
});

test("a second copy moves the note, and the first copy's timer hides it", async () => {
  render(<PendingOrders orders={[{ orderId: 'A' }, { orderId: 'B' }]} />);
  await act(async () => copy('A'));
  act(() => jest.advanceTimersByTime(1000));
  await act(async () => copy('B'));
  expect(setStringAsync).toHaveBeenLastCalledWith('B');
  act(() => jest.advanceTimersByTime(1999));
  screen.getByText('Copied to clipboard');
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
});
