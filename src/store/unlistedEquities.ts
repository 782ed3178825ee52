import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  ShareCategory,
  UnlistedEquityAsset,
  UnlistedHolding,
  UnlistedPortfolio,
  UnlistedPurchaseCount,
  UnlistedTransaction,
} from '@/api/unlistedRecords';
import { addListFetch, createListFetch, emptyLists, isFirstLoad } from './cachedLists';

const lists = emptyLists({
  unlistedEquities: [] as UnlistedEquityAsset[],
  purchaseCount: [] as UnlistedPurchaseCount[],
  portfolio: {} as UnlistedPortfolio,
  transactions: [] as UnlistedTransaction[],
});

const initialState = {
  ...lists,
  /** The portfolio without its totals. */
  holdings: [] as UnlistedHolding[],
  /** Which shares the listing shows. */
  category: 'live' as ShareCategory,
};

type UnlistedState = typeof initialState;

export const fetchUnlistedEquities = createListFetch(
  'fetchUnlistedEquities',
  () => UnlistedEquityService.getList(),
  ({ data = [] }) =>
    data.filter(({ isActive, showOnBrowse }) => isActive === true && showOnBrowse === true),
);
export const fetchUnlistedSharePurchaseCount = createListFetch(
  'fetchUnlistedSharePurchaseCount',
  (asset: { isin?: string } | undefined) =>
    UnlistedEquityService.fetchUnlistedSharePurchaseCount(asset),
  ({ data = [] }) => data,
);
export const fetchUnlistedEquityPortfolio = createListFetch(
  'fetchUnlistedEquityPortfolio',
  () => UnlistedEquityService.getPortfolio(),
  ({ data = {} }) => data,
);
export const fetchUnlistedEquityTransactions = createListFetch(
  'fetchUnlistedEquityTransactions',
  () => UnlistedEquityService.getOverallPortfolioTransactions(),
  ({ data = [] }) => data,
);

function withoutTotals({ cumulative, ...holdings }: UnlistedPortfolio): UnlistedHolding[] {
  return Object.values(holdings);
}

const slice = createSlice({
  name: 'unlistedEquities',
  initialState,
  reducers: {
    setCategory(state, { payload }: PayloadAction<ShareCategory>) {
      state.category = payload;
    },
  },
  extraReducers: (builder) => {
    const always = { alwaysLoading: true };
    addListFetch(builder, 'unlistedEquities', fetchUnlistedEquities);
    addListFetch(builder, 'purchaseCount', fetchUnlistedSharePurchaseCount);
    addListFetch(builder, 'portfolio', fetchUnlistedEquityPortfolio, always);
    addListFetch(builder, 'transactions', fetchUnlistedEquityTransactions, always);
    builder.addMatcher(fetchUnlistedEquityPortfolio.fulfilled.match, (state, { payload }) => {
      state.holdings = withoutTotals(payload.data);
    });
  },
});

export const { setCategory } = slice.actions;
export const unlistedEquitiesReducer = slice.reducer;

interface StateWithShares {
  unlistedEquities: UnlistedState;
}

export const selectUnlistedEquities = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.unlistedEquities;
export const selectPurchaseCount = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.purchaseCount;
export const selectUnlistedPortfolio = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.portfolio;
export const selectUnlistedHoldings = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.holdings;
export const selectUnlistedTransactions = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.transactions;
export const selectUnlistedErrors = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.errors;
export const selectUnlistedEquitiesFailed = ({ unlistedEquities }: StateWithShares) =>
  unlistedEquities.loadingStates.unlistedEquities === 'failed';
export const selectCategory = ({ unlistedEquities }: StateWithShares) => unlistedEquities.category;

const isLoading =
  (key: keyof UnlistedState['loadingStates']) =>
  ({ unlistedEquities }: StateWithShares) =>
    isFirstLoad(unlistedEquities, key, { idleCounts: true });
export const selectUnlistedEquitiesLoading = isLoading('unlistedEquities');
export const selectPurchaseCountLoading = isLoading('purchaseCount');
export const selectPortfolioLoading = isLoading('portfolio');
export const selectTransactionsLoading = isLoading('transactions');
/** The holdings arrive with the portfolio. */
export const selectHoldingsLoading = selectPortfolioLoading;
