/*
 * Keeps the fd data that several screens share in one slice, together with the fetch status of
 * each entry. A thunk requests the data through FdService and picks the part of the body to store;
 * addListFetch then writes it under a key of the state, from where the selectors read it. That key
 * ties the initial state, the reducers and the selectors together.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { FaqSectionRecord } from '@/api/FAQService';
import {
  type FdHolding,
  type FdNetWorth,
  type FdProduct,
  FdService,
  type FdTestimonial,
  type FdTransaction,
} from '@/api/FdService';
import {
  addListFetch,
  byOrder,
  createListFetch,
  emptyLists,
  isFirstLoad,
  resetLists,
  setListLoadingState,
} from './cachedLists';

/**
 * emptyLists derives the status maps from these keys, so an entry added here gets its loading
 * state, error and fetch time as well.
 */
const initialState = emptyLists({
  fdList: [] as FdProduct[],
  fdHoldings: [] as FdHolding[],
  fdPortfolio: {} as FdNetWorth,
  fdTransactions: [] as FdTransaction[],
  fdFaq: [] as FaqSectionRecord[],
  testimonials: [] as FdTestimonial[],
});

type FdState = typeof initialState;
type FdKey = keyof FdState['loadingStates'];

// These two parse strictly: malformed data fails the fetch and leaves the list unchanged.
export const fetchFdList = createListFetch(
  'fd/fetchFdList',
  () => FdService.getFd(),
  ({ data = [] }) => byOrder(data.filter(({ isActive }) => isActive === true)),
);
/**
 * The body holds a record of holdings: { a: x, b: y } is stored as [x, y], and the keys are lost.
 */
export const fetchFdHoldings = createListFetch(
  'fd/fetchFdHoldings',
  FdService.getFDCards,
  ({ data = {} }) => Object.values(data),
);

export const fetchFdPortfolio = createListFetch(
  'fd/fetchFdPortfolio',
  () => FdService.getFdPortfolio(),
  ({ data = {} }) => data,
);
/**
 * The filter is not stored. A fetch for one product replaces the whole list of transactions, also
 * one that was fetched without a filter.
 */
export const fetchFdTransactions = createListFetch(
  'fd/fetchFdTransactions',
  (filter: { product?: string } | undefined) => FdService.getFdTimeLine(filter),
  ({ data = [] }) => data,
);
export const fetchFdFaq = createListFetch(
  'fd/fetchFdFaq',
  (params: Record<string, string> | undefined) => FdService.getFaq(params),
  ({ data }) => data?.questions ?? [],
);
export const fetchTestimonials = createListFetch(
  'fd/fetchTestimonials',
  FdService.getTestimonials,
  ({ data }) => data?.testimonials ?? [],
);

const slice = createSlice({
  name: 'fd',
  initialState,
  reducers: { resetFdData: resetLists(initialState), setLoadingState: setListLoadingState },
  extraReducers: (builder) => {
    addListFetch(builder, 'fdList', fetchFdList);
    // So that a retry shows its progress, also where an empty record is stored.
    const always = { alwaysLoading: true };
    // Every fetch of these sets 'loading', even over stored data. The selectors made by isLoading
    // still turn true only before the first success.
    addListFetch(builder, 'fdHoldings', fetchFdHoldings, always);
    addListFetch(builder, 'fdPortfolio', fetchFdPortfolio, always);
    addListFetch(builder, 'fdTransactions', fetchFdTransactions, always);
    addListFetch(builder, 'fdFaq', fetchFdFaq);
    addListFetch(builder, 'testimonials', fetchTestimonials);
  },
});

/**
 * resetFdData({ dataKey: 'fdFaq' }) resets that list alone; without a payload it resets the whole
 * slice.
 */
export const { resetFdData, setLoadingState } = slice.actions;
export const fdReducer = slice.reducer;

/**
 * The selectors need no more of the state than this, but the reducer has to be mounted under the
 * name fd.
 */
interface StateWithFd {
  fd: FdState;
}

export const selectFdList = ({ fd }: StateWithFd) => fd.fdList;
export const selectFdHoldings = ({ fd }: StateWithFd) => fd.fdHoldings;
export const selectFdPortfolio = ({ fd }: StateWithFd) => fd.fdPortfolio;
export const selectFdTransactions = ({ fd }: StateWithFd) => fd.fdTransactions;
export const selectFdFaq = ({ fd }: StateWithFd) => fd.fdFaq;
export const selectTestimonials = ({ fd }: StateWithFd) => fd.testimonials;

/**
 * False before a first fetch has started and after it has failed, so a screen has to tell those
 * cases by selectLoadingState.
 */
const isLoading =
  (key: FdKey) =>
  ({ fd }: StateWithFd) =>
    isFirstLoad(fd, key);
export const selectFdListLoading = isLoading('fdList');
export const selectFdHoldingsLoading = isLoading('fdHoldings');
export const selectFdPortfolioLoading = isLoading('fdPortfolio');
export const selectFdTransactionsLoading = isLoading('fdTransactions');
export const selectFdFaqLoading = isLoading('fdFaq');
export const selectTestimonialsLoading = isLoading('testimonials');

export const selectLoadingState = ({ fd }: StateWithFd, key: FdKey) => fd.loadingStates[key];
export const selectFdErrors = ({ fd }: StateWithFd) => fd.errors;
/**
 * Null until the first success. A later failure leaves the time as it was.
 */
export const selectLastFetched = ({ fd }: StateWithFd, key: FdKey) => fd.lastFetched[key];
