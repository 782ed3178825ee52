import { fireEvent, render, screen } from '@testing-library/react-native';
import { RecentTransactions } from './RecentTransactions';

const order = (day: number) => ({
  orderId: `order-${day}`,
  createdAt: `2026-03-0${day}T10:00:00Z`,
});
const shownIds = () => screen.getAllByText(/^order-/).map(({ props }) => props.children);

test('the newest three places are shown until expanded; an order without an id takes one', () => {
  const transactions = [order(1), order(3), { ...order(4), orderId: undefined }, order(2)];
  render(<RecentTransactions type="US" transactions={transactions} />);
  expect(shownIds()).toEqual(['order-3', 'order-2']);

  fireEvent.press(screen.getByText('Show all transactions'));
  expect(shownIds()).toEqual(['order-3', 'order-2', 'order-1']);
  fireEvent.press(screen.getByText('Hide transactions'));
  expect(shownIds()).toHaveLength(2);
  expect(transactions[0]).toEqual(order(1));
});

test('three orders need no toggle, and an undated one comes last', () => {
  render(<RecentTransactions transactions={[order(1), { orderId: 'order-undated' }, order(2)]} />);
  expect(shownIds()).toEqual(['order-2', 'order-1', 'order-undated']);
  expect(screen.queryByText('Show all transactions')).toBeNull();
});
