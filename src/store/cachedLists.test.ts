/*
 * Tests the shared list reducers and thunks through a store whose requests stay open until a test
 * settles them. A dispatched fetch calls the fake request at once, so requests[n] belongs to the
 * fetch dispatched n-th, counting from 0, and the test decides by that index which answer arrives
 * when. Awaiting the dispatched promise afterwards lets the outcome pass through the middleware
 * before the state is checked.
 */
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

/** A slice with a list and a record, whose requests the test settles by hand. */
function makeStore() {
  const requests: { respond(body: object): void; fail(message: string): void }[] = [];
  const request = () =>
    new Promise<{ data: ApiResponse }>((resolve, reject) => {
      requests.push({
        // The cast lets a test send bodies that lack required fields, such as {}.
        respond: (body) => resolve({ data: body as ApiResponse }),
        fail: (message) => reject(new Error(message)),
      });
    });
  const fetchOffers = createListFetch('shop/fetchOffers', request, (body) => body.data ?? []);
  const fetchWorth = createListFetch('shop/fetchWorth', request, (body) => body.data ?? {});
  const initialState = emptyLists({ offers: [] as string[], worth: {} as { total?: number } });
  const slice = createSlice({
    name: 'shop',
    initialState,
    reducers: { reset: resetLists(initialState), setLoadingState: setListLoadingState },
    extraReducers: (builder) => {
      addListFetch(builder, 'offers', fetchOffers);
      addListFetch(builder, 'worth', fetchWorth, { alwaysLoading: true });
    },
  });
  const store = configureStore({
    reducer: slice.reducer,
    middleware: (defaults) => defaults().prepend(dropStaleResponses),
  });
  return { store, requests, fetchOffers, fetchWorth, ...slice.actions };
}

test('shows a placeholder for the first fetch only, and keeps the list when a later one fails', async () => {
  const { store, requests, fetchOffers } = makeStore();
  const first = store.dispatch(fetchOffers());
  expect(isFirstLoad(store.getState(), 'offers')).toBe(true);
  requests[0]?.respond({ success: true, data: ['a'] });
  await first;

  // In turn a network error, an empty body and a refusal. The indexes start at 1 because the first
  // fetch used request 0.
  for (const failRequest of [
    () => requests[1]?.fail('no network'),
    () => requests[2]?.respond({}),
    () => requests[3]?.respond({ success: false, message: 'refused' }),
  ]) {
    const next = store.dispatch(fetchOffers());
    // The list already holds 'a' and offers is added without alwaysLoading, so the pending action
    // leaves the earlier status: first 'succeeded', then 'failed'.
    expect(store.getState().loadingStates.offers).not.toBe('loading');
    failRequest();
    await next;
    expect(store.getState()).toMatchObject({
      offers: ['a'],
      loadingStates: { offers: 'failed' },
    });
  }
  expect(store.getState().errors.offers).toBe('refused');
  expect(isFirstLoad(store.getState(), 'offers')).toBe(false);
});

test('of two overlapping fetches the newer one wins, whichever responds last', async () => {
  const { store, requests, fetchOffers, fetchWorth } = makeStore();
  const all = [fetchOffers(), fetchOffers(), fetchWorth()].map((fetch) => store.dispatch(fetch));
  requests[1]?.respond({ data: ['new'] });
  requests[2]?.respond({ data: { total: 1 } });
  // The newer answers must be stored before the old one is released. The fetch of worth started
  // last, but must not supersede the one of offers.
  await Promise.all(all.slice(1));
  requests[0]?.respond({ data: ['old'] });
  await all[0];
  expect(store.getState()).toMatchObject({ offers: ['new'], worth: { total: 1 } });
});

// Request 0 is the older one and brings the good list; request 1 fails. The list survives in both
// orders, while the status is that of the answer that came last.
test.each([
  ['before', [0, 1], 'failed'],
  ['after', [1, 0], 'succeeded'],
])('a good response is kept when it arrives %s a newer fetch fails', async (_, order, state) => {
  const { store, requests, fetchOffers } = makeStore();
  const fetches = [store.dispatch(fetchOffers()), store.dispatch(fetchOffers())];
  for (const index of order) {
    if (index === 0) requests[0]?.respond({ data: ['good'] });
    else requests[1]?.fail('no network');
    await fetches[index];
  }
  expect(store.getState()).toMatchObject({ offers: ['good'], loadingStates: { offers: state } });
});

test('drops a response that arrives after sign-out', async () => {
  const { store, requests, fetchOffers } = makeStore();
  const fetch = store.dispatch(fetchOffers());
  // The slice has no case for this action, so the list stays empty only if the late response is
  // kept from the reducer.
  store.dispatch(clearAllReducers());
  requests[0]?.respond({ data: ['theirs'] });
  await fetch;
  expect(store.getState().offers).toEqual([]);
});

test('resets one list, or the whole slice without a known key', async () => {
  const { store, requests, fetchOffers, fetchWorth, reset, setLoadingState } = makeStore();
  const initial = store.getState();
  const fill = async () => {
    const fetches = [store.dispatch(fetchOffers()), store.dispatch(fetchWorth())];
    // fill runs several times on one store and the array keeps growing, so the requests of this
    // run are counted from the end: offers, then worth.
    requests.at(-2)?.respond({ data: ['a'] });
    requests.at(-1)?.respond({ data: { total: 1 } });
    await Promise.all(fetches);
  };
  await fill();
  store.dispatch(reset({ dataKey: 'worth' }));
  expect(store.getState()).toMatchObject({ offers: ['a'], worth: {} });
  expect(store.getState().lastFetched.worth).toBeNull();
  store.dispatch(setLoadingState({ dataKey: 'nothing', loadingState: 'failed' }));
  expect(store.getState().loadingStates).not.toHaveProperty('nothing');
  // 'errors' is a field of the state but not a list. The key is looked up in loadingStates, so it
  // counts as unknown and resets everything.
  for (const payload of [undefined, { dataKey: 'errors' }]) {
    await fill();
    store.dispatch(reset(payload));
    expect(store.getState()).toEqual(initial);
  }
});
