import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedEquityAsset,
  UnlistedPriceQuote,
  UnlistedTransaction,
} from '@/api/unlistedRecords';
import {
  isTransferAwaited,
  paymentOutcome,
} from '@/components/unlistedEquity/transactions/transactionRules';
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
import { showAlert } from '@/platform/alert';
import { mayBePaid } from '../../payment/sharePayments';
import { fetchQuote, today } from '../quotes';
import type { Draft, Order } from './purchaseStep';

const FALLBACK = 'Something went wrong';
const NOT_PENDING =
  'An order that was no longer pending has not been cancelled. It may have been paid: please look at your transactions.';
const NOT_SIGNED = 'Your order could not be signed, so it has not been placed.';

const orRefusal = { fallback: FALLBACK };

type SigningResult =
  | { status: 'ready'; order: Order; url: string }
  | { status: 'refused'; message: string }
  /** Worth another try. `draft` names the order if it was created. */
  | { status: 'failed'; draft: Draft; message: string };

const getPendingOrders = async () =>
  (await requireSuccess(UnlistedEquityService.getPendingTransactionList())).data ?? [];

/** The order whose response was lost, if the host has received it. */
async function findLostOrder(isin: string, { units, earlierOrderIds }: Draft) {
  if (!earlierOrderIds) return undefined;
  const lost = (await getPendingOrders()).find(
    ({ orderId = '', ...order }) =>
      order.ISIN === isin && order.units === units && !earlierOrderIds.includes(orderId),
  );
  return lost?.orderId;
}

async function createOrder(isin: string, { units }: Draft) {
  const request = { isin, units, tradeDate: today() };
  return (await requireSuccess(UnlistedEquityService.createOrder(request), orRefusal)).data
    ?.orderId;
}

/**
 * Creates the order, unless the draft has one, and fetches the link to its agreement. `pendingIds`
 * are the orders that the user had before.
 */
export async function prepareSigning(
  isin: string,
  draft: Draft,
  pendingIds: readonly string[],
): Promise<SigningResult> {
  let { orderId, earlierOrderIds } = draft;
  try {
    orderId ??= await findLostOrder(isin, draft);
    if (!orderId) {
      earlierOrderIds = pendingIds;
      orderId = await createOrder(isin, draft);
    }
    if (!orderId) return { status: 'refused', message: FALLBACK };

    const link = await requireSuccess(
      UnlistedEquityService.generateEsignUrl({ orderId }),
      orRefusal,
    );
    const url = link.data?.eSigningUrl;
    if (!url) return { status: 'refused', message: FALLBACK };
    return { status: 'ready', order: { ...draft, orderId }, url };
  } catch (error) {
    if (isRefusal(error)) return { status: 'refused', message: error.message };
    logFailure('Create Order (Error):', error);
    if (isTurnedDown(error)) earlierOrderIds = draft.earlierOrderIds;
    return {
      status: 'failed',
      draft: { ...draft, orderId, earlierOrderIds },
      message: errorMessage(error),
    };
  }
}

/** Marks an order as failed, and tells the user only if that doesn't work. */
export async function cancelOrder(isin: string, { orderId }: Order): Promise<void> {
  try {
    await requireSuccess(UnlistedEquityService.cancelOrderStatus({ isin, orderId }), orRefusal);
  } catch (error) {
    if (!isCancelled(error)) showAlert('', errorMessage(error));
  }
}

export type SignatureResult =
  | { status: 'signed'; order: Order }
  | { status: 'refused'; message: string }
  /** The host may know of the signature: ask again. */
  | { status: 'unknown' };

/**
 * Hands the signing page's return URL to the server, which decides whether the order is signed. The
 * signed order has the quote of its units, if that can be had.
 */
export async function processDigioCallback(
  isin: string,
  order: Order,
  url: string,
): Promise<SignatureResult> {
  try {
    const { data: body } = await UnlistedEquityService.handleDigioRedirection(url);
    if (body.data?.orderId !== order.orderId) {
      return { status: 'refused', message: serverMessage(body) ?? NOT_SIGNED };
    }
  } catch (error) {
    logFailure('GET Handle Redirect URL (Error):', error);
    if (isTurnedDown(error)) return { status: 'refused', message: errorMessage(error) };
    return { status: 'unknown' };
  }
  if (order.quote?.amount !== undefined) return { status: 'signed', order };
  const quote = await fetchQuote(isin, order.units).catch(() => undefined);
  return { status: 'signed', order: { ...order, quote } };
}

/** False as long as money may be on its way, or if nobody knows. */
export async function isLeftUnpaid(isin: string, orderId: string): Promise<boolean> {
  if (mayBePaid(orderId)) return false;
  const orders = await UnlistedEquityService.getPortfolioTransactions({ isin }).then(
    ({ data }) => data.data,
    () => undefined,
  );
  const order = orders?.find((own) => own.orderId === orderId);
  return (
    order !== undefined && paymentOutcome(order.status) !== 'paid' && !isTransferAwaited(order)
  );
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
