import type { BullionOrder } from '@/api/bullionRecords';
import { toTransactionItem, transactionsTitle } from './transactionItem';

const SIP = { transaction_type: 'BUY', investment_mode: 'recurring' };

test.each<[BullionOrder, string]>([
  [{ transaction_type: 'BUY', investment_mode: 'one_time' }, 'Purchase Gold'],
  [{ transaction_type: 'SELL' }, 'Sell Gold'],
  [{ transaction_type: 'REDEEM' }, 'Redeem Gold'],
  [{ ...SIP, plan_details: { name: 'DAILY' } }, 'Purchase Gold - Daily SIP'],
  [SIP, 'Purchase Gold - SIP'],
])('%j is called "%s"', (order, name) => {
  expect(toTransactionItem(order, 'Gold').name).toBe(name);
});

test.each([
  [0.07512, '0.07512 gm'],
  [0, '--'],
  [undefined, '--'],
])('a quantity of %s reads %s', (quantity_in_grams, text) => {
  expect(toTransactionItem({ quantity_in_grams }, 'Gold').quantity).toBe(text);
});

test.each([
  ['GOLD', 'Daily SIP', 'Gold Daily SIP Transactions'],
  ['Gold', '', 'Gold Transactions'],
  ['', 'Daily SIP', 'Transactions'],
])('the full list of %s %s is titled "%s"', (product, mode, title) => {
  expect(transactionsTitle(product, mode)).toBe(title);
});
