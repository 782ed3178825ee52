import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedEquityAsset,
  UnlistedPriceQuote,
  UnlistedTransaction,
} from '@/api/unlistedRecords';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { isSigned } from '@/components/unlistedEquity/orders/standing';
import {
  errorMessage,
  HttpError,
  isCancelled,
  isRefusal,
  isTurnedDown,
  serverMessage,
} from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import type { Entry } from '@/services/journal/entries';
import { store } from '@/store/store';
import { fetchUnlistedEquityPortfolio, selectUnlistedHoldings } from '@/store/unlistedEquities';
import { takesTooLong } from '@/utils/takesTooLong';
import { fetchQuote, today } from '../quotes';
import type { Order } from './purchaseStep';

const FALLBACK = 'Something went wrong';
const NOT_PENDING =
  'An order that was no longer pending has not been cancelled. It may have been paid: please look at your transactions.';
const NOT_SIGNED = 'Your order could not be signed, so it has not been placed.';

const orRefusal = { fallback: FALLBACK };
const refusal = () => new HttpError('refused', undefined, FALLBACK);

const getPendingOrders = async () =>
  (await requireSuccess(UnlistedEquityService.getPendingTransactionList())).data ?? [];

/** Of any company, as far as is known after two seconds. */
export async function ownsShares(): Promise<boolean> {
  await takesTooLong(store.dispatch(fetchUnlistedEquityPortfolio()), 2000);
  return selectUnlistedHoldings(store.getState()).length > 0;
}

/** The order whose response was lost, if the host has received it. */
async function findLostOrder({ isin, units, earlierOrderIds }: ShareOrder) {
  const lost = (await getPendingOrders()).find(
    ({ orderId = '', ...order }) =>
      order.ISIN === isin && order.units === units && !earlierOrderIds.includes(orderId),
  );
  return lost?.orderId;
}

async function createOrder({ isin, units }: ShareOrder): Promise<string> {
  const request = { isin, units, tradeDate: today() };
  const { data } = await requireSuccess(UnlistedEquityService.createOrder(request), orRefusal);
  if (!data?.orderId) throw refusal();
  return data.orderId;
}

async function generateEsignUrl(orderId: string): Promise<string> {
  const request = UnlistedEquityService.generateEsignUrl({ orderId });
  const { data: link } = await requireSuccess(request, orRefusal);
  if (!link?.eSigningUrl) throw refusal();
  return link.eSigningUrl;
}

/**
 * Creates the order of a record, unless an earlier try has done so. Resolves with the link to its
 * agreement, or with nothing after a failure, which is written into the record. Never rejects.
 */
export async function placeOrder(record: ShareOrder & Entry): Promise<string | undefined> {
  const { id, isLost } = record;
  let { orderId } = record;
  try {
    if (!orderId && isLost) orderId = await findLostOrder(record);
    orderId ??= await createOrder(record);
    await shareOrders.receive(id, { type: 'created', orderId });
    return await generateEsignUrl(orderId);
  } catch (error) {
    if (isCancelled(error)) return undefined;
    if (!isRefusal(error)) logFailure('Create Order (Error):', error);
    const reason = errorMessage(error);
    await shareOrders.receive(id, { type: 'notCreated', reason, isLost: !isRefusal(error) });
    return undefined;
  }
}

/** Marks an order as failed. Resolves with the reason if that doesn't work. */
export async function cancelOrder(id: string): Promise<string | undefined> {
  const { isin = '', orderId = '' } = shareOrders.find(id) ?? {};
  try {
    await requireSuccess(UnlistedEquityService.cancelOrderStatus({ isin, orderId }), orRefusal);
    return undefined;
  } catch (error) {
    return isCancelled(error) ? undefined : errorMessage(error);
  }
}

/** Resolves with the host's reason if it doesn't accept the signature. Rejects if that isn't known. */
async function sendSignature(url: string, orderId: string): Promise<string | undefined> {
  try {
    const { data: body } = await UnlistedEquityService.handleDigioRedirection(url);
    return body.data?.orderId === orderId ? undefined : (serverMessage(body) ?? NOT_SIGNED);
  } catch (error) {
    logFailure('GET Handle Redirect URL (Error):', error);
    if (isTurnedDown(error)) return errorMessage(error);
    throw error;
  }
}

/**
 * Hands the signing page's return URL to the server, which decides whether the order is signed. Its
 * record still has the stage "signed" if that isn't known. Resolves with the order and the quote of its
 * units, if that can be had. Never rejects.
 */
export async function processDigioCallback(order: Order, url: string): Promise<Order> {
  const { id, units, quote } = order;
  const { isin = '', orderId = '' } = shareOrders.find(id) ?? {};
  try {
    const reason = await sendSignature(url, orderId);
    // The host refuses a signature that it has already, though its first response may have been lost.
    if (
      reason &&
      !isSigned((await UnlistedEquityService.getOrderDetails({ isin, orderId })).data.data)
    ) {
      await shareOrders.receive(id, { type: 'notSigned', reason });
      return order;
    }
  } catch {
    return order;
  }
  await shareOrders.receive(id, { type: 'signatureConfirmed' });
  if (quote?.amount !== undefined) return order;
  return { ...order, quote: await fetchQuote(isin, units).catch(() => undefined) };
}

/**
 * Cancels these orders and no other: the request that cancels everything would also end an order
 * whose money is on its way.
 */
export async function cancelPendingOrders(listed: readonly UnlistedTransaction[]): Promise<void> {
  const pending = await getPendingOrders();
  const orders = listed.filter(({ orderId }) => pending.some((order) => order.orderId === orderId));
  if (orders.length > 0 && orders.length === pending.length) {
    await requireSuccess(UnlistedEquityService.cancelPendingTransactions());
  } else {
    const cancel = ({ ISIN: isin = '', orderId = '' }: UnlistedTransaction) =>
      requireSuccess(UnlistedEquityService.cancelOrderStatus({ isin, orderId }));
    await Promise.all(orders.map(cancel));
  }
  if (orders.length < listed.length) throw new HttpError('refused', undefined, NOT_PENDING);
}

/** Asks to be told when the share is on sale. Resolves with the server's message, if there is one. */
export async function sendIntent(
  isin: string,
  { minUnits, productType }: UnlistedEquityAsset = {},
  { amount, benefits }: UnlistedPriceQuote = {},
): Promise<string | undefined> {
  const data = {
    status: true,
    units: minUnits,
    productType,
    amount: benefits ? benefits.total?.withBenefitAmount : amount,
  };
  const request = { isin, headers: productHeader(), data };
  return serverMessage((await UnlistedEquityService.createIntent(request)).data);
}
