/*
 * Opens the orders screen through its route, once with orders and once without params, and checks
 * the title, the rows and the empty text.
 */
import { screen } from '@testing-library/react-native';
import { openRoute } from '@/testing/openRoute';

const order = (displayName: string, createdAt: string, orderId?: string) => ({
  displayName,
  createdAt,
  orderId,
});

// The orders are given out of sequence, and the one without an id lies between two others by date,
// so sorting and filtering are both put to the test.
test('lists every order that has an id, newest first', async () => {
  const transactions = [
    order('Oldest', '2025-11-30T10:00:00Z', '1'),
    order('Newest', '2026-02-01T10:00:00Z', '2'),
    order('Without id', '2026-01-15T10:00:00Z'),
    order('Middle', '2026-01-02T10:00:00Z', '3'),
  ];
  await openRoute('PortScreen', { params: { transactions } });

  expect(await screen.findByText('Unlisted Shares Transactions')).toBeOnTheScreen();
  const names = screen.getAllByText(/^(Oldest|Newest|Without id|Middle)$/);
  expect(names.map((name) => name.props.children)).toEqual(['Newest', 'Middle', 'Oldest']);
});

test('opened by a link, without orders', async () => {
  await openRoute('PortScreen');
  expect(await screen.findByText('There are no transactions yet')).toBeOnTheScreen();
});
