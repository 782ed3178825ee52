import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type {
  BullionOrder,
  BullionPricePoint,
  BullionSubscriptionHistory,
  PartnerId,
  TradeSide,
} from '@/api/bullionRecords';
import { mayLackOrder, type WeightChange } from './orderedWeight';
import { mergePrices } from './prices';
import { type BullionPriceInput, type BullionsState, initialState } from './state';

/** Creates a reducer that replaces one field. */
const set =
  <Field extends keyof BullionsState>(field: Field) =>
  (state: BullionsState, { payload }: PayloadAction<BullionsState[Field]>) => {
    state[field] = payload;
  };

type ProductAction<Values> = PayloadAction<{ productCode: string } & Values>;
type PlanAction<Values> = PayloadAction<{ planId: PartnerId } & Values>;

const slice = createSlice({
  name: 'BullionsSlice',
  initialState,
  reducers: {
    resetBullionsState: () => initialState,

    setIsLoggingIn: set('isLoggingIn'),
    setLoginError: set('loginError'),
    setSignUpError: set('signUpError'),
    setLoginSuccess(
      state,
      { payload }: PayloadAction<Pick<BullionsState, 'ssoToken' | 'refreshToken' | 'expiresIn'>>,
    ) {
      const { ssoToken, refreshToken, expiresIn } = payload;
      Object.assign(state, { ssoToken, refreshToken, expiresIn });
      state.loginError = undefined;
      state.tokenFetchedAt = Date.now();
    },
    /** Clears a token that the partner rejected, unless a newer one has replaced it. */
    dropToken(state, { payload }: PayloadAction<string>) {
      if (state.ssoToken === payload) state.ssoToken = '';
    },

    setIsFetchingKycStatus: set('isFetchingKycStatus'),
    setKycStatus: set('kycStatus'),

    setIsFetchingProducts: set('isFetchingProducts'),
    setProducts: set('products'),
    setActiveProductCode: set('activeProductCode'),

    setIsFetchingBuyPriceForProduct(state, { payload }: ProductAction<{ isLoading: boolean }>) {
      state.isFetchingBuyPrice[payload.productCode] = payload.isLoading;
    },
    setProductPrices(
      state,
      { payload }: ProductAction<{ prices: BullionPricePoint[]; livePrice?: number }>,
    ) {
      const { productCode, prices, livePrice } = payload;
      // Thousands of points: the original is read much faster than the draft.
      const stored = original(state)?.prices[productCode] ?? [];
      state.prices[productCode] = mergePrices(stored, prices);
      state.lastFetchedAt[productCode] = Date.now();
      state.livePrice.BUY[productCode] = livePrice || 0;
    },

    setPriceInput(
      state,
      { payload }: ProductAction<{ type: TradeSide; input: BullionPriceInput }>,
    ) {
      const { type, input, productCode } = payload;
      state.priceInput[type][productCode] = input;
      state.livePrice[type][productCode] = input.price_per_gram || 0;
    },
    resetPriceInput(state) {
      state.priceInput = initialState.priceInput;
    },
    setLivePrice(state, { payload }: ProductAction<{ type: TradeSide; price?: number }>) {
      const { type, price = 0, productCode } = payload;
      state.livePrice[type][productCode] = price;
    },
    setIsFetchingPrice(state, { payload }: ProductAction<{ type: TradeSide; isLoading: boolean }>) {
      state.isFetchingPrice[payload.type][payload.productCode] = payload.isLoading;
    },

    setIsFetchingPaymentIds: set('setIsFetchingPaymentIds'),
    setPaymentIds: set('paymentIds'),
    setPaymentStatus: set('paymentStatus'),
    clearBullionPaymentSession(state) {
      state.paymentStatus = {};
    },

    setIsFetchingPortfolio: set('isFetchingPortfolio'),
    setPortfolio(state, { payload }: PayloadAction<BullionsState['portfolio']>) {
      state.portfolio = payload;
      state.hasLoadedPortfolio = true;
      state.portfolioIssue = undefined;
    },
    markPortfolioUnavailable(state) {
      state.portfolioIssue = 'unavailable';
    },
    markPortfolioOutdated(state) {
      // What an order has changed is known already.
      state.portfolioIssue = mayLackOrder(state) ? undefined : 'outdated';
      state.portfolioChanges += 1;
    },
    /** For an order that has been carried out. Older records don't have these weights. */
    setOrderedWeight(state, { payload }: ProductAction<{ weights?: WeightChange }>) {
      const { productCode, weights } = payload;
      if (weights?.earlier) state.orderedWeights[productCode] = weights;
    },
    clearOrderedWeights(state) {
      state.orderedWeights = {};
    },
    setActivePortfolioTab: set('activePortfolioTab'),

    setIsFetchingSubscriptionPlans: set('isFetchingSubscriptionPlans'),
    setSubscriptionPlans: set('subscriptionPlans'),
    setActivePlanId(state, { payload }: PlanAction<{ productId: PartnerId }>) {
      state.activePlanId[payload.productId] = payload.planId;
    },

    setIsFetchingSubscriptions: set('isFetchingSubscriptions'),
    setActiveSubscriptions(
      state,
      { payload }: PayloadAction<BullionsState['activeSubscriptions']>,
    ) {
      state.activeSubscriptions = payload;
      state.hasLoadedSubscriptions = true;
    },
    setActiveSubscriptionId: set('activeSubscriptionId'),

    setIsFetchingTransactions(state, { payload }: ProductAction<{ isLoading: boolean }>) {
      state.isFetchingTransactions[payload.productCode] = payload.isLoading;
    },
    setTransactions(state, { payload }: ProductAction<{ transactions: BullionOrder[] }>) {
      state.transactions[payload.productCode] = payload.transactions;
    },

    setIsFetchingSubscriptionTransactions(state, { payload }: PlanAction<{ isLoading: boolean }>) {
      state.isFetchingSubscriptionTransactions[payload.planId] = payload.isLoading;
    },
    setSubscriptionTransactions(
      state,
      { payload }: PlanAction<{ transactions: BullionSubscriptionHistory }>,
    ) {
      state.subscriptionTransactions[payload.planId] = payload.transactions;
    },
  },
});

export const {
  resetBullionsState,
  setIsLoggingIn,
  setLoginError,
  setSignUpError,
  setLoginSuccess,
  dropToken,
  setIsFetchingKycStatus,
  setKycStatus,
  setIsFetchingProducts,
  setProducts,
  setActiveProductCode,
  setIsFetchingBuyPriceForProduct,
  setProductPrices,
  setPriceInput,
  resetPriceInput,
  setLivePrice,
  setIsFetchingPrice,
  setIsFetchingPaymentIds,
  setPaymentIds,
  setPaymentStatus,
  clearBullionPaymentSession,
  setIsFetchingPortfolio,
  setPortfolio,
  markPortfolioOutdated,
  markPortfolioUnavailable,
  setOrderedWeight,
  clearOrderedWeights,
  setActivePortfolioTab,
  setIsFetchingSubscriptionPlans,
  setSubscriptionPlans,
  setActivePlanId,
  setIsFetchingSubscriptions,
  setActiveSubscriptions,
  setActiveSubscriptionId,
  setIsFetchingTransactions,
  setTransactions,
  setIsFetchingSubscriptionTransactions,
  setSubscriptionTransactions,
} = slice.actions;

export const BullionsSlice = slice.reducer;
