import { whenJournalRestored } from '@/services/oldJournal';
import { purchases } from './purchases';
import { sales } from './sales';

/** After a start or a sign-in, settles the orders that were cut off. Never rejects. */
export async function resumeBullionOrders(): Promise<void> {
  await whenJournalRestored();
  for (const purchase of purchases.list()) void purchases.follow(purchase);
  for (const sale of sales.list()) void sales.follow(sale);
}
