import { BullionsService, type QuoteInput } from '@/api/BullionsService';
import type { BullionQuote, TradeSide } from '@/api/bullionRecords';
import { HttpError, isRefusal } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { setIsFetchingPrice, setPriceInput } from './bullions';
import type { Operation } from './operation';
import { priceInputOf } from './priceInput';
import { sameId } from './sameId';

const NO_QUOTE: Record<TradeSide, string> = {
  BUY: 'No valid quote found',
  SELL: 'No valid sell quote found in response',
};

/**
 * In "EXECUTE" mode the partner opens an order and locks its price. Nothing is bought or sold until
 * the order is confirmed.
 */
export async function fetchQuote(side: TradeSide, input: QuoteInput): Promise<BullionQuote> {
  const send = side === 'BUY' ? BullionsService.getQuote : BullionsService.getSellQuote;
  const request = send(input);
  if (await takesTooLong(request)) throw new HttpError('timeout');
  const { data: body } = await request;
  const { success, message, data: quote = {} } = body;
  const isComplete = input.mode === 'EXECUTE' ? quote.order_id : Object.keys(quote).length > 0;
  if (success !== false && isComplete) return quote;
  // Without a refusal, the message to a sale reads as a success.
  const reason = success === false || side === 'BUY' ? message : undefined;
  throw new HttpError('refused', undefined, reason || NO_QUOTE[side]);
}

/** The newest request for each side and product. The responses to earlier ones are dropped. */
const latest = new Map<string, object>();

const requestPrice =
  (side: TradeSide, input: QuoteInput): Operation<Promise<BullionQuote | undefined>> =>
  async (dispatch, getState) => {
    const { products } = getState().bullions;
    const productCode =
      products.find(({ product_id }) => sameId(product_id, input.productId))?.code ?? '';
    const key = `${side} ${productCode}`;
    const request = {};
    latest.set(key, request);
    const hasSignedOut = watchSignOut();
    const isCurrent = () => latest.get(key) === request && !hasSignedOut();

    let quote: BullionQuote | undefined;
    dispatch(setIsFetchingPrice({ type: side, productCode, isLoading: true }));
    try {
      const response = await fetchQuote(side, { ...input, mode: 'CALCULATE' });
      if (isCurrent()) {
        quote = response;
        dispatch(setPriceInput({ type: side, input: priceInputOf(quote, side), productCode }));
      }
    } catch (error) {
      if (isCurrent()) {
        if (isRefusal(error)) showToast('error', error.message);
        else logError('Failed to fetch quote', error);
      }
    }
    if (isCurrent()) dispatch(setIsFetchingPrice({ type: side, productCode, isLoading: false }));
    return quote;
  };

/**
 * Fetches what a quantity costs. Resolves with nothing if there is no price, or if a newer request has
 * replaced this one.
 */
export const getQuote = (input: QuoteInput) => requestPrice('BUY', input);

/** Like `getQuote`, for a sale. */
export const getSellQuote = (input: QuoteInput) => requestPrice('SELL', input);
