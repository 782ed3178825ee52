import type { BullionOrder, BullionTransactionItem } from '@/api/bullionRecords';
import { formatGrams, MISSING } from '@/utils/figures';
import { capitalize } from '@/utils/text';

const join = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/** "Purchase Gold - Daily SIP", "Sell Silver" */
function titleOf(order: BullionOrder, productName: string): string {
  const { transaction_type: type, investment_mode: mode, plan_details: plan } = order;
  const title = join(type === 'BUY' ? 'Purchase' : capitalize(type), productName);
  return mode === 'recurring' ? `${title} - ${join(capitalize(plan?.name), 'SIP')}` : title;
}

/** Prepares an order for the transaction lists. */
export const toTransactionItem = (
  order: BullionOrder,
  productName: string,
): BullionTransactionItem => ({
  name: titleOf(order, productName),
  orderId: order.order_id,
  createdAt: order.created_at,
  status: order.order_status ? `Order ${order.order_status}` : '',
  quantity: order.quantity_in_grams ? formatGrams(order.quantity_in_grams) : MISSING,
  amount: order.amount,
});

/** "Gold Daily SIP Transactions" */
export const transactionsTitle = (product = '', mode = ''): string =>
  product ? join(capitalize(product), mode, 'Transactions') : 'Transactions';
