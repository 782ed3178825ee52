import { BullionsService } from '@/api/BullionsService';
import type { Numeric, PartnerId, UnitType } from '@/api/bullionRecords';
import { logError } from '@/utils/logError';
import {
  setIsFetchingBuyPriceForProduct,
  setIsFetchingKycStatus,
  setIsFetchingProducts,
  setKycStatus,
  setProductPrices,
  setProducts,
} from './bullions';
import { load, type Operation } from './operation';
import { hasLongHistory } from './prices';

export const getBullionKycStatus = () =>
  load({
    setLoading: setIsFetchingKycStatus,
    request: BullionsService.getUserStatus,
    // The partner may refuse a user with no account; treat that as not registered.
    acceptsRefusal: true,
    onResponse: ({ success, data }) =>
      setKycStatus(data ?? (success ? { is_registered: false } : {})),
    errorLabel: 'Failed to fetch kyc status for Bullion due to',
  });

interface PriceRequest {
  productCode: string;
  /** How far back, such as "5Y". */
  duration?: string;
  unit?: UnitType;
  quantity?: Numeric;
}

/** Fetches a product's price history and its live price per gram. */
export const getBuyPriceForBullionProduct = ({
  productCode,
  duration = '5Y',
  unit,
  quantity,
}: PriceRequest) =>
  load({
    setLoading: (isLoading) => setIsFetchingBuyPriceForProduct({ productCode, isLoading }),
    request: () => BullionsService.getPrice({ productCode, duration, unit, quantity }),
    onResponse: ({ prices = [], live_price: livePrice }) =>
      setProductPrices({ productCode, prices, livePrice }),
    errorLabel: `Failed to fetch price for product ${productCode}`,
  });

/**
 * Fetches the history of the last week, and first that of five years unless it is known: a chart
 * must not show the change of a week as that of a year.
 */
export const getPriceHistory =
  (productCode: string): Operation =>
  async (dispatch, getState) => {
    if (!hasLongHistory(getState().bullions.prices[productCode])) {
      await dispatch(getBuyPriceForBullionProduct({ productCode }));
    }
    await dispatch(getBuyPriceForBullionProduct({ productCode, duration: '1W' }));
  };

/** Pages without prices need no histories. */
export const getBullionProducts = ({ withPrices = true } = {}) =>
  load({
    setLoading: setIsFetchingProducts,
    request: BullionsService.getProducts,
    onResponse:
      ({ products = [] }): Operation<void> =>
      (dispatch) => {
        dispatch(setProducts(products));
        if (!withPrices) return;
        for (const { code } of products) void dispatch(getPriceHistory(code));
      },
    errorLabel: 'Failed to fetch bullion products',
  });

/** Requests the sell price of a gram but stores nothing: the sell price comes from quotes. */
export const getSellPriceForBullionProduct =
  ({ productId }: { productId: PartnerId }): Operation =>
  async () => {
    await BullionsService.getSellQuote({
      productId,
      quantity: 1,
      unit: 'W',
      mode: 'CALCULATE',
    }).catch((error) => logError('Failed to fetch sell price', error));
  };
