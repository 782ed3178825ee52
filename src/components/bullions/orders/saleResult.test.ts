import { saleResult } from './saleResult';

test.each([
  ['upi_ids', 'upi id meera@ybl'],
  ['wallets', 'payment id meera@ybl'],
])('a sale paid out to one of the %s names the %s', (paymentMode, text) => {
  const account = { upi_id: 'meera@ybl', refrence_id: 7, paymentMode };
  const { description } = saleResult('sold', { productName: 'Gold', account });
  expect(description).toContain(`credited to your ${text} within`);
});
