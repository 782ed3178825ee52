import { BullionsService } from '@/api/BullionsService';
import { isCancelled, isTemporary, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { oneAtATime } from '@/http/oneAtATime';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { setOrderedWeight } from '@/store/bullions/bullions';
import { reloadAfterOrder } from '@/store/bullions/holdings';
import { sameId } from '@/store/bullions/sameId';
import { store } from '@/store/store';
import { takesTooLong } from '@/utils/takesTooLong';
import { outcomeOnCard } from '../transactions/orderStatus';
import { nextSale, type Sale, type SaleEvent } from './sale';
import { blocksSales } from './standing';

/** A user who opens the app only now and then must still be paid. */
const MAX_AGE_MS = 30 * DAY_MS;
/** How much longer a user waits for the word that a sale was refused. */
const MAX_CHECK_MS = 1000;

/** The sales of gold and silver. */
export const sales = createJournal<Sale, SaleEvent>({
  kind: 'bullionSale',
  maxAgeOf: () => MAX_AGE_MS,
  next: nextSale,
  question(sale) {
    if (sale.stage === 'uncertain' || sale.stage === 'missing') {
      return { about: sale.stage, send: () => fetchExecution(sale) };
    }
    if (sale.stage !== 'sold') return undefined;
    return { about: 'payout', send: () => payouts.run(sale.id, () => requestPayout(sale)) };
  },
});

function reloadAfterSale({ productCode, weights }: Sale, isSold: boolean): void {
  if (isSold) store.dispatch(setOrderedWeight({ productCode, weights }));
  store.dispatch(reloadAfterOrder(productCode));
}

/** Only the partner's word is certain: an order may take minutes to reach it. */
async function fetchExecution(sale: Sale & Entry): Promise<SaleEvent | undefined> {
  const { orderId, productCode } = sale;
  const { success, transactions } = (await BullionsService.getTransactions({ productCode })).data;
  if (success === false || !transactions) return undefined; // that says nothing of the order
  const order = transactions.find(({ order_id }) => sameId(order_id, orderId));
  const outcome = outcomeOnCard(order?.order_status ?? '');
  const isUntouched = !order || outcome === 'info';
  if (isUntouched && !blocksSales(sale)) return { type: 'notFound' };
  if (outcome !== 'success' && outcome !== 'error') return undefined;
  reloadAfterSale(sale, outcome === 'success');
  return { type: outcome === 'success' ? 'executed' : 'notExecuted' };
}

/** A slow request must not be overtaken by its own repetition, which the partner would refuse. */
const payouts = oneAtATime<SaleEvent | undefined>();

async function requestPayout(sale: Sale & Entry): Promise<SaleEvent | undefined> {
  const { id, orderId, account, mayBePaidOut = false } = sale;
  await sales.receive(id, { type: 'requestPayout' });
  try {
    const payout = { orderId, paymentReferenceId: account.refrence_id };
    const { success } = (await BullionsService.initiatePayout(payout)).data;
    return success === false ? { type: 'payoutRefused', mayBePaidOut } : { type: 'paidOut' };
  } catch (error) {
    if (isCancelled(error)) return undefined;
    logFailure('Paying out a sale of bullion (Error):', error);
    if (!isTurnedDown(error)) return { type: 'payoutLost', mayBePaidOut: true };
    return { type: isTemporary(error) ? 'payoutLost' : 'payoutRefused', mayBePaidOut };
  }
}

async function execute(sale: Sale): Promise<SaleEvent> {
  try {
    const { success } = (await BullionsService.executeOrder({ orderId: sale.orderId })).data;
    reloadAfterSale(sale, success === true);
    if (success !== undefined) return { type: success ? 'executed' : 'notExecuted' };
  } catch (error) {
    if (isCancelled(error)) return { type: 'restart' }; // the user's next sign-in goes on with it
    logFailure('Selling bullion (Error):', error);
    if (isTurnedDown(error)) return { type: 'notExecuted' };
  }
  return { type: 'executionLost' };
}

/** The partner refuses what it has already carried out, and the network may have sent it twice. */
async function checkRefusal(sale: Sale & Entry): Promise<SaleEvent> {
  const answer = fetchExecution(sale).catch(() => undefined);
  const isLate = await takesTooLong(answer, MAX_CHECK_MS);
  // The user hears of the refusal. If the sale turns up later, it is told and paid out all the same.
  return (!isLate && (await answer)) || { type: 'notFound' };
}

/** Has the partner carry out a sale. Resolves when its record has the response. Never rejects. */
export async function executeSale(sale: Sale & Entry): Promise<void> {
  const execution = execute(sale).then((event) =>
    event.type === 'notExecuted' ? checkRefusal(sale) : event,
  );
  if (await takesTooLong(execution)) await sales.receive(sale.id, { type: 'executionLost' });
  await sales.receive(sale.id, await execution);
}
