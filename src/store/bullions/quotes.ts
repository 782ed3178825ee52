import { BullionsService, type QuoteInput } from '@/api/BullionsService';
import type { BullionQuote, PartnerResponse, TradeSide } from '@/api/bullionRecords';
import { errorMessage } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { numberOf, recordOf } from '@/utils/readers';
import { setIsFetchingQuote, setPriceInput, setQuoteDetails } from './bullions';
import type { Operation } from './operation';
import { priceInputOf } from './priceInput';
import { lockQuote, stopTimer } from './quoteLock';
import { awaitsQuote, beginQuoteRequest, endQuoteRequest } from './quoteRequests';
import { sameId } from './sameId';

const NO_QUOTE: Record<TradeSide, string> = {
  BUY: 'No valid quote found',
  SELL: 'No valid sell quote found in response',
};

/** Returns the quote in a response, or shows an error toast if there is none. */
function extractQuote(
  { success, message, data }: PartnerResponse<BullionQuote>,
  side: TradeSide,
): BullionQuote | undefined {
  const quote = recordOf(data);
  if (success !== false && Object.keys(quote).length > 0) return quote;
  if (success === false || side === 'BUY') {
    showToast('error', message || NO_QUOTE[side]);
  } else {
    // Not a refusal, so its message would read as a success.
    console.warn(NO_QUOTE.SELL);
    showToast('error', NO_QUOTE.SELL);
  }
  return undefined;
}

const storeQuote =
  (quote: BullionQuote, side: TradeSide, input: QuoteInput): Operation<void> =>
  (dispatch, getState) => {
    const { products } = getState().bullions;
    const productCode =
      products.find(({ product_id }) => sameId(product_id, input.productId))?.code ?? '';
    const type = quote.type === 'BUY' || quote.type === 'SELL' ? quote.type : side;
    if (input.mode !== 'EXECUTE') {
      dispatch(setPriceInput({ type, input: priceInputOf(quote, side), productCode }));
      return;
    }
    dispatch(setQuoteDetails({ quote, type, productCode }));
    const validityMs = numberOf(quote.buffer_quote_validity_time) ?? 0;
    dispatch(lockQuote(validityMs, (isCurrent) => requestQuote(side, input, isCurrent)));
  };

const requestQuote =
  (
    side: TradeSide,
    input: QuoteInput,
    isRenewalCurrent?: () => boolean,
  ): Operation<Promise<BullionQuote | undefined>> =>
  async (dispatch) => {
    // Before this request is registered, or it would cancel itself.
    if (!isRenewalCurrent) dispatch(stopTimer());
    const request = beginQuoteRequest(`${side} ${input.productId}`, input.mode === 'EXECUTE');
    const isCurrent = () =>
      !request.isStale && !request.hasSignedOut() && (isRenewalCurrent?.() ?? true);

    let quote: BullionQuote | undefined;
    dispatch(setIsFetchingQuote(true));
    try {
      const fetchQuote = side === 'BUY' ? BullionsService.getQuote : BullionsService.getSellQuote;
      const { data: body } = await fetchQuote(input);
      if (isCurrent()) quote = extractQuote(recordOf(body), side);
      if (quote) dispatch(storeQuote(quote, side, input));
    } catch (error) {
      if (isCurrent()) {
        if (side === 'BUY') logError('Failed to fetch quote', error);
        // The user has pressed a button, and would wait for the sheet.
        if (input.mode === 'EXECUTE' && !isRenewalCurrent) showToast('error', errorMessage(error));
      }
    }
    endQuoteRequest(request);
    if (!request.isStale && !request.hasSignedOut()) dispatch(setIsFetchingQuote(awaitsQuote()));
    return quote;
  };

/**
 * Requests a purchase quote. In "EXECUTE" mode the partner opens an order and locks its price.
 * Resolves with the quote, or with nothing if there is none or a newer request has replaced it.
 */
export const getQuote = ({ mode = 'CALCULATE', ...input }: QuoteInput) =>
  requestQuote('BUY', { ...input, mode });

/** Like `getQuote`, for a sale. */
export const getSellQuote = ({ mode = 'CALCULATE', ...input }: QuoteInput) =>
  requestQuote('SELL', { ...input, mode });
