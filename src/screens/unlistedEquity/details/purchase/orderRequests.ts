import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import { HttpError, isCancelled, isRefusal, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { showAlert } from '@/platform/alert';
import { fetchQuote, today } from '../quotes';
import type { Draft, Order } from './purchaseStep';

const FALLBACK = 'Something went wrong';

const orRefusal = { fallback: FALLBACK };

type SigningResult =
  | { status: 'ready'; order: Order; url: string }
  | { status: 'refused'; message: string }
  /** Worth another try. `draft` names the order if it was created. */
  | { status: 'failed'; draft: Draft; message?: string };

const messageOf = (error: unknown) =>
  error instanceof HttpError ? serverMessage(error.response?.data) : undefined;

/** Creates the order, unless the draft has one, and fetches the link to its agreement. */
export async function prepareSigning(isin: string, draft: Draft): Promise<SigningResult> {
  let { orderId } = draft;
  try {
    if (!orderId) {
      const request = { isin, units: draft.units, tradeDate: today() };
      const created = await requireSuccess(UnlistedEquityService.createOrder(request), orRefusal);
      orderId = created.data?.orderId;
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
    return { status: 'failed', draft: { ...draft, orderId }, message: messageOf(error) };
  }
}

/** Marks an order as failed, and tells the user only if that doesn't work. */
export async function cancelOrder(isin: string, { orderId }: Order): Promise<void> {
  try {
    await requireSuccess(UnlistedEquityService.cancelOrderStatus({ isin, orderId }), orRefusal);
  } catch (error) {
    if (!isCancelled(error)) showAlert('', messageOf(error) ?? FALLBACK);
  }
}

/**
 * Hands the signing page's return URL to the server, which decides whether the order is signed.
 * Resolves with the signed order and, if it can be had, the quote of its units.
 */
export async function processDigioCallback(
  isin: string,
  order: Order,
  url: string,
): Promise<Order | undefined> {
  try {
    const { data } = (await UnlistedEquityService.handleDigioRedirection(url)).data;
    if (data?.orderId !== order.orderId) return undefined;
  } catch (error) {
    logFailure('GET Handle Redirect URL (Error):', error);
    return undefined;
  }
  if (order.quote?.amount !== undefined) return order;
  return { ...order, quote: await fetchQuote(isin, order.units).catch(() => undefined) };
}

/** Resolves with whether all pending orders are cancelled. */
export async function cancelPendingOrders(): Promise<boolean> {
  try {
    return (await UnlistedEquityService.cancelPendingTransactions()).data.success === true;
  } catch (error) {
    logFailure('err', error);
    return false;
  }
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
  return UnlistedEquityService.createIntent({ isin, headers: productHeader(), data }).then(
    (response) => serverMessage(response.data),
    () => undefined,
  );
}
