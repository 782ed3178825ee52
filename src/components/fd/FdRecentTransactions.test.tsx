/*
 * Renders the booking list with seven bookings and checks order, cut-off, formatting and
 * placeholders. Order ids start with "FD", so counting texts with that prefix counts cards.
 */
import { render, screen } from '@testing-library/react-native';
import { FdRecentTransactions } from './FdRecentTransactions';

/**
 * The days are shuffled so that the expected order can only come from sorting; each id carries its
 * day.
 */
const bookings = [3, 7, 1, 5, 2, 6, 4].map((day) => ({
  orderId: `FD${day}`,
  createdAt: `2026-03-0${day}T09:30:00`,
  amount: 125_000.456,
}));

test('shows the five newest bookings, or all', () => {
  render(<FdRecentTransactions transactions={bookings} />);
  expect(screen.getAllByText(/^FD/).map(({ props }) => props.children)).toEqual([
    'FD7',
    'FD6',
    'FD5',
    'FD4',
    'FD3',
  ]);
  expect(screen.getByText('07 Mar, 2026 - 09:30 am')).toBeOnTheScreen();
  expect(screen.getAllByText('₹ 1,25,000.46')).toHaveLength(5);
  screen.rerender(<FdRecentTransactions showsAll transactions={bookings} />);
  expect(screen.getAllByText(/^FD/)).toHaveLength(7);
});

test('placeholders stand in for known bookings only', () => {
  render(<FdRecentTransactions loading transactions={bookings} />);
  // The outer view has one child, the list, and that holds five placeholders: the cut to five
  // applies while loading too.
  expect(screen.toJSON()).toMatchObject({ children: [{ children: { length: 5 } }] });
  expect(screen.queryByText(/^FD/)).toBeNull();
  screen.rerender(<FdRecentTransactions loading transactions={[]} />);
  expect(screen.toJSON()).toBeNull();
});
