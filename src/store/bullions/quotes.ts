import { BullionsService, type QuoteInput } from '@/api/BullionsService';
import type { BullionQuote, PartnerAnswer, TradeSide } from '@/api/bullionRecords';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { numberOf, recordOf } from '@/utils/readers';
import { setIsFetchingQuote, setPriceInput, setQuoteDetails } from './bullions';
import type { Operation } from './operation';
import { priceInputOf } from './priceInput';
import { lockQuote, stopTimer } from './quoteLock';
import { beginQuoteRequest, endQuoteRequest } from './quoteRequests';
import { sameId } from './sameId';

const NO_QUOTE: Record<TradeSide, string> = {
  BUY: 'No valid quote found',
  SELL: 'No valid sell quote found in response',
};

/** The quote in an answer. Where there is none, the user is told. */
function quoteIn(
  { success, message, data }: PartnerAnswer<BullionQuote>,
  side: TradeSide,
): BullionQuote | undefined {
  const quote = recordOf(data);
  if (success !== false && Object.keys(quote).length > 0) return quote;
  if (success === false || side === 'BUY') {
    showToast('error', message || NO_QUOTE[side]);
  } else {
    // The message of such an answer says that all is well.
    console.warn(NO_QUOTE.SELL);
    showToast('error', NO_QUOTE.SELL);
  }
  return undefined;
}

const keepQuote =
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
    const validity = numberOf(quote.buffer_quote_validity_time) ?? 0;
    dispatch(lockQuote(validity, (isWanted) => requestQuote(side, input, isWanted)));
  };

const requestQuote =
  (side: TradeSide, input: QuoteInput, isRenewalWanted?: () => boolean): Operation =>
  async (dispatch) => {
    // Before this request is registered, or it would cancel itself.
    if (!isRenewalWanted) dispatch(stopTimer());
    const request = beginQuoteRequest(`${side} ${input.productId}`, input.mode === 'EXECUTE');
    const isWanted = () =>
      !request.isOvertaken && !request.wasReset() && (isRenewalWanted?.() ?? true);

    dispatch(setIsFetchingQuote(true));
    try {
      const ask = side === 'BUY' ? BullionsService.getQuote : BullionsService.getSellQuote;
      const { data: answer } = await ask(input);
      const quote = isWanted() && quoteIn(recordOf(answer), side);
      if (quote) dispatch(keepQuote(quote, side, input));
    } catch (error) {
      if (side === 'BUY' && isWanted()) logError('Failed to fetch quote', error);
    }
    const othersRun = endQuoteRequest(request);
    if (!request.wasReset()) dispatch(setIsFetchingQuote(othersRun));
  };

/** What a purchase costs. In the mode "EXECUTE" the partner opens an order and locks its price. */
export const getQuote = ({ mode = 'CALCULATE', ...input }: QuoteInput) =>
  requestQuote('BUY', { ...input, mode });

/** The same for a sale. */
export const getSellQuote = ({ mode = 'CALCULATE', ...input }: QuoteInput) =>
  requestQuote('SELL', { ...input, mode });
