import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, PartnerResponse } from '@/api/bullionRecords';
import { isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import { askUntilKnown } from '@/services/askUntilKnown';
import { createJournal, DAY_MS, type Entry } from '@/services/oldJournal';
import { giveUpWhenSlow } from '@/store/bullions/giveUpWhenSlow';
import { getTransactionsForBullionProduct, reloadHoldings } from '@/store/bullions/holdings';
import { sameId } from '@/store/bullions/sameId';
import { store } from '@/store/store';
import { outcomeOnCard } from '../transactions/orderStatus';
import { type PayoutAccount, type SaleEnd, saleResult } from './saleResult';
import { type Tell, tellResult } from './tellResult';

interface SaleOrder {
  orderId: PartnerId;
  productCode: string;
  productName: string;
  account: PayoutAccount;
  /** The order has been sold, and the partner may have paid it out. */
  isPayoutRequested?: boolean;
  /** How it has ended. The user may not have seen that yet. */
  end?: SaleEnd;
}

export type Sale = SaleOrder & Entry;

/** A user who opens the app only now and then must still be paid. */
const MAX_AGE_MS = 30 * DAY_MS;
/** An execution that hasn't reached the partner by then never will. */
const MAX_TRANSIT_MS = 2 * 60_000;

/** From before an order is executed until the user has been told how it has ended. */
const journal = createJournal<SaleOrder>('bullionSale', MAX_AGE_MS);

/** What a request has brought about. After "unknown" it may have been carried out. */
type Outcome = 'done' | 'declined' | 'notSent' | 'unknown';

/** The partner turns these down whatever the order: they can be sent again. */
const REPEATABLE_STATUSES = [401, 429];

/** `unmarked` is the outcome of a response without a `success`. */
async function outcomeOf(
  request: Promise<{ data: PartnerResponse }>,
  unmarked: Outcome,
): Promise<Outcome> {
  try {
    const { success } = (await request).data;
    if (success === undefined) return unmarked;
    return success ? 'done' : 'declined';
  } catch (error) {
    logFailure('Selling bullion (Error):', error);
    if (!isTurnedDown(error)) return 'unknown';
    const isRepeatable = REPEATABLE_STATUSES.includes(error.response?.status ?? 0);
    return isRepeatable || error.code === 'notSent' ? 'notSent' : 'declined';
  }
}

/** If the app ends before the user can see the result, it is told at the next start. */
async function finish(sale: Sale, end: SaleEnd, tell: Tell): Promise<void> {
  const hasSignedOut = watchSignOut();
  await journal.update(sale.id, { end });
  if (hasSignedOut()) return;
  await tell(saleResult(end, sale));
  if (!hasSignedOut()) await journal.remove(sale.id);
}

/** Requests the payout of a sold order, and repeats that until the partner has responded. */
async function payOut(sale: Sale, tell: Tell, isToldOfSale = false): Promise<void> {
  const { id, orderId, account } = sale;
  const hasSignedOut = watchSignOut();
  let isRepeated = sale.isPayoutRequested === true;
  let delayNotice: Promise<void> | undefined;
  await journal.update(id, { isPayoutRequested: true });
  if (hasSignedOut()) return;

  async function requestPayout(): Promise<Outcome | undefined> {
    const paymentReferenceId = account.refrence_id;
    const payout = BullionsService.initiatePayout({ orderId, paymentReferenceId });
    const outcome = await outcomeOf(payout, 'done');
    if (outcome === 'done' || outcome === 'declined') return outcome;
    if (outcome === 'unknown') isRepeated = true;
    if (!hasSignedOut()) delayNotice ??= tell(saleResult('payoutUnknown', sale));
    return undefined;
  }

  const outcome = await askUntilKnown(() => journal.has(id), requestPayout);
  if (!outcome) return;
  if (outcome === 'done') {
    const isTold = isToldOfSale && !delayNotice;
    return isTold ? journal.remove(id) : finish(sale, 'sold', tell);
  }
  // The partner also turns down what it has already paid out.
  if (!isRepeated) return finish(sale, 'unpaid', tell);
  if (!delayNotice) return finish(sale, 'payoutUnknown', tell);
  await delayNotice;
  await journal.remove(id);
}

/** Resolves with whether the order has been executed, once that is certain. */
async function fetchIsSold(
  { orderId, productCode, startedAt }: Sale,
  isExecuting: () => boolean,
): Promise<boolean | undefined> {
  const { transactions } = (await BullionsService.getTransactions({ productCode })).data;
  if (!transactions) return undefined;
  const order = transactions.find(({ order_id }) => sameId(order_id, orderId));
  const outcome = outcomeOnCard(order?.order_status ?? '');
  if (outcome === 'success') return true;
  if (outcome === 'error') return false;
  const hasNotBegun = outcome === undefined || outcome === 'info';
  const isLost = hasNotBegun && !isExecuting() && Date.now() - startedAt > MAX_TRANSIT_MS;
  return isLost ? false : undefined;
}

/** Settles a sale whose end is unknown, and tells the user. Never rejects. */
async function follow(sale: Sale, tell = tellResult, isExecuting = () => false): Promise<void> {
  const { id, productCode } = sale;
  if (sale.end) return finish(sale, sale.end, tell);
  const isSold =
    sale.isPayoutRequested ||
    (await askUntilKnown(
      () => journal.has(id),
      () => fetchIsSold(sale, isExecuting),
    ));
  if (isSold === undefined) return;
  void store.dispatch(reloadHoldings());
  void store.dispatch(getTransactionsForBullionProduct({ productCode }));
  return isSold ? payOut(sale, tell) : finish(sale, 'failed', tell);
}

/**
 * Executes a confirmed order and has it paid out. `tell` is called with all news. What a restart or a
 * sign-out interrupts goes on at the user's next start.
 */
async function execute(order: SaleOrder, tell: Tell): Promise<void> {
  const hasSignedOut = watchSignOut();
  const sale = await journal.add(order);
  if (hasSignedOut()) return;
  let isExecuting = true;
  const execution = outcomeOf(BullionsService.executeOrder(order), 'unknown').finally(() => {
    isExecuting = false;
  });
  const outcome = await giveUpWhenSlow(execution).catch(() => 'unknown' as const);
  if (hasSignedOut()) return;
  if (outcome === 'unknown') {
    void tell(saleResult('unknown', sale));
    return follow(sale, tell, () => isExecuting);
  }
  if (outcome !== 'done') return finish(sale, 'failed', tell);
  void tell(saleResult('sold', sale));
  await payOut(sale, tell, true);
}

export const sales = {
  execute,
  follow,
  list: journal.list,
  /** Those whose end isn't known yet. */
  unsettled: () => journal.list().filter(({ end }) => !end),
  onChange: journal.onChange,
};
