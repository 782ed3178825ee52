import { configureStore, createSlice } from '@reduxjs/toolkit';
import type { ApiResponse } from '@/http/apiClient';
import {
  addListFetch,
  createListFetch,
  emptyLists,
  isFirstLoad,
  resetLists,
  setListLoadingState,
} from './cachedLists';
import { clearAllReducers } from './rootReducer';
import { dropStaleResponses } from './staleResponses';

/** A section with a list and a record, whose answers the test gives by hand. */
function makeStore() {
  const asked: { answer(body: object): void; fail(message: string): void }[] = [];
  const ask = () =>
    new Promise<{ data: ApiResponse }>((resolve, reject) => {
      asked.push({
        answer: (body) => resolve({ data: body as ApiResponse }),
        fail: (message) => reject(new Error(message)),
      });
    });
  const fetchOffers = createListFetch('shop/fetchOffers', ask, (body) => body.data ?? []);
  const fetchWorth = createListFetch('shop/fetchWorth', ask, (body) => body.data ?? {});
  const initialState = emptyLists({ offers: [] as string[], worth: {} as { total?: number } });
  const section = createSlice({
    name: 'shop',
    initialState,
    reducers: { reset: resetLists(initialState), setLoadingState: setListLoadingState },
    extraReducers: (builder) => {
      addListFetch(builder, 'offers', fetchOffers);
      addListFetch(builder, 'worth', fetchWorth, { alwaysLoading: true });
    },
  });
  const store = configureStore({
    reducer: section.reducer,
    middleware: (defaults) => defaults().prepend(dropStaleResponses),
  });
  return { store, asked, fetchOffers, fetchWorth, ...section.actions };
}

test('shows a placeholder for the first fetch only, and keeps the list when a later one fails', async () => {
  const { store, asked, fetchOffers } = makeStore();
  const first = store.dispatch(fetchOffers());
  expect(isFirstLoad(store.getState(), 'offers')).toBe(true);
  asked[0]?.answer({ success: true, data: ['a'] });
  await first;

  for (const spoil of [
    () => asked[1]?.fail('no network'),
    () => asked[2]?.answer({}),
    () => asked[3]?.answer({ success: false, message: 'refused' }),
  ]) {
    const next = store.dispatch(fetchOffers());
    expect(store.getState().loadingStates.offers).not.toBe('loading');
    spoil();
    await next;
    expect(store.getState()).toMatchObject({
      offers: ['a'],
      loadingStates: { offers: 'failed' },
    });
  }
  expect(store.getState().errors.offers).toBe('refused');
  expect(isFirstLoad(store.getState(), 'offers')).toBe(false);
});

test('of two overlapping fetches the newer one holds, whichever answers last', async () => {
  const { store, asked, fetchOffers, fetchWorth } = makeStore();
  const all = [fetchOffers(), fetchOffers(), fetchWorth()].map((fetch) => store.dispatch(fetch));
  asked[1]?.answer({ data: ['new'] });
  asked[2]?.answer({ data: { total: 1 } });
  await Promise.all(all.slice(1));
  asked[0]?.answer({ data: ['old'] });
  await all[0];
  expect(store.getState()).toMatchObject({ offers: ['new'], worth: { total: 1 } });
});

test.each([
  ['before', [0, 1], 'failed'],
  ['after', [1, 0], 'succeeded'],
])('a good response is kept when it arrives %s a newer fetch fails', async (_, order, state) => {
  const { store, asked, fetchOffers } = makeStore();
  const fetches = [store.dispatch(fetchOffers()), store.dispatch(fetchOffers())];
  for (const index of order) {
    if (index === 0) asked[0]?.answer({ data: ['good'] });
    else asked[1]?.fail('no network');
    await fetches[index];
  }
  expect(store.getState()).toMatchObject({ offers: ['good'], loadingStates: { offers: state } });
});

test('an answer to somebody who has signed out is dropped', async () => {
  const { store, asked, fetchOffers } = makeStore();
  const fetch = store.dispatch(fetchOffers());
  store.dispatch(clearAllReducers());
  asked[0]?.answer({ data: ['theirs'] });
  await fetch;
  expect(store.getState().offers).toEqual([]);
});

test('resets one list, or the whole section without a known key', async () => {
  const { store, asked, fetchOffers, fetchWorth, reset, setLoadingState } = makeStore();
  const initial = store.getState();
  const fill = async () => {
    const fetches = [store.dispatch(fetchOffers()), store.dispatch(fetchWorth())];
    asked.at(-2)?.answer({ data: ['a'] });
    asked.at(-1)?.answer({ data: { total: 1 } });
    await Promise.all(fetches);
  };
  await fill();
  store.dispatch(reset({ dataKey: 'worth' }));
  expect(store.getState()).toMatchObject({ offers: ['a'], worth: {} });
  expect(store.getState().lastFetched.worth).toBeNull();
  store.dispatch(setLoadingState({ dataKey: 'nothing', loadingState: 'failed' }));
  expect(store.getState().loadingStates).not.toHaveProperty('nothing');
  for (const payload of [undefined, { dataKey: 'errors' }]) {
    await fill();
    store.dispatch(reset(payload));
    expect(store.getState()).toEqual(initial);
  }
});
