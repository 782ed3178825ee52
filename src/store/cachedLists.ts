import {
  type ActionReducerMapBuilder,
  createAsyncThunk,
  type PayloadAction,
} from '@reduxjs/toolkit';
import type { ApiResponse } from '@/http/apiClient';
import { HttpError } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';

export type LoadingState = 'idle' | 'loading' | 'succeeded' | 'failed';

/** The status of each list's latest fetch. */
interface FetchStatus<Key extends string> {
  loadingStates: Record<Key, LoadingState>;
  errors: Record<Key, string | null>;
  /** Time of the last successful fetch, in milliseconds. */
  lastFetched: Record<Key, number | null>;
}

/** Lists (or records) shared by several screens, persisted and refreshed in the background. */
export type CachedLists<Lists> = Lists & FetchStatus<keyof Lists & string>;

export function emptyLists<Lists extends object>(lists: Lists): CachedLists<Lists> {
  const forEach = <Value>(value: Value) =>
    Object.fromEntries(Object.keys(lists).map((key) => [key, value]));
  return {
    ...lists,
    loadingStates: forEach('idle'),
    errors: forEach(null),
    lastFetched: forEach(null),
  } as CachedLists<Lists>;
}

const isEmpty = (data: unknown): boolean => Object.keys(data ?? {}).length === 0;

/**
 * Creates the thunk that fetches a list. A refusal or an empty body counts as a failure, so it
 * never clears the list. When fetches overlap, the newest successful one wins.
 */
export function createListFetch<Payload, Data, Argument = void>(
  type: string,
  request: (argument: Argument) => Promise<{ data: ApiResponse<Payload> }>,
  pick: (body: ApiResponse<Payload>) => Data,
) {
  return createAsyncThunk<{ data: Data }, Argument, { rejectValue: string; pendingMeta: object }>(
    type,
    async (argument, { rejectWithValue }) => {
      try {
        const body = await requireSuccess(request(argument), {
          allowMissingFlag: true,
          fallback: '',
        });
        if (isEmpty(body)) throw new HttpError('badResponse');
        return { data: pick(body) };
      } catch (error) {
        return rejectWithValue((error as Error).message);
      }
    },
    { getPendingMeta: () => ({ newestSuccess: true }) },
  );
}

/** Sorts by the server's `order` field; items without one come last. */
export const byOrder = <Item extends { order?: number }>(items: readonly Item[]): Item[] =>
  [...items].sort((a, b) => (a.order ?? Infinity) - (b.order ?? Infinity) || 0);

type ListFetch = Record<'pending' | 'fulfilled' | 'rejected', { type: string }>;
type AnyLists = CachedLists<Record<string, unknown>>;

interface FetchOptions {
  /** Sets "loading" on every fetch, not only while the list is empty. */
  alwaysLoading?: boolean;
}

/** Adds the reducers that store a fetch's result and status under `key`. */
export function addListFetch<State>(
  builder: ActionReducerMapBuilder<State>,
  key: keyof State & string,
  fetch: ListFetch,
  { alwaysLoading = false }: FetchOptions = {},
): void {
  const lists = (state: unknown) => state as AnyLists;
  builder
    .addCase(fetch.pending.type, (state) => {
      const { loadingStates, [key]: data } = lists(state);
      if (alwaysLoading || isEmpty(data)) loadingStates[key] = 'loading';
    })
    .addCase(fetch.fulfilled.type, (state, { payload }: PayloadAction<{ data: unknown }>) => {
      const slice = lists(state);
      Object.assign(slice, { [key]: payload.data });
      slice.loadingStates[key] = 'succeeded';
      slice.errors[key] = null;
      slice.lastFetched[key] = Date.now();
    })
    .addCase(fetch.rejected.type, (state, { payload }: PayloadAction<string | undefined>) => {
      const { loadingStates, errors } = lists(state);
      loadingStates[key] = 'failed';
      errors[key] = payload ?? null;
    });
}

/** Creates a reducer that resets one list, or the whole slice if the key is missing or unknown. */
export function resetLists<State extends object>(initial: State) {
  return (state: State, { payload }: PayloadAction<{ dataKey?: string } | undefined>) => {
    const key = payload?.dataKey ?? '';
    const start = initial as unknown as AnyLists;
    if (!(key in start.loadingStates)) return initial;
    const slice = state as unknown as AnyLists;
    Object.assign(slice, { [key]: start[key] });
    slice.loadingStates[key] = 'idle';
    slice.errors[key] = null;
    slice.lastFetched[key] = null;
  };
}

/** Reducer that sets a list's loading state. An unknown key is ignored. */
export function setListLoadingState(
  { loadingStates }: FetchStatus<string>,
  { payload }: PayloadAction<{ dataKey: string; loadingState: LoadingState }>,
): void {
  if (loadingStates[payload.dataKey]) loadingStates[payload.dataKey] = payload.loadingState;
}

/** Whether to show a placeholder: only until the list has been fetched once. */
export function isFirstLoad(
  { loadingStates, lastFetched }: FetchStatus<string>,
  key: string,
  { idleCounts = false } = {},
): boolean {
  const state = loadingStates[key];
  return lastFetched[key] === null && (state === 'loading' || (idleCounts && state === 'idle'));
}

export type Availability = 'loading' | 'failed' | 'known';

/**
 * Lists are "known" from their first successful fetch on: what is stored stays valid while it is
 * reloaded. But an empty list counts as failed after a failed reload: there may be an entry by now.
 */
export function availabilityOf(
  { loadingStates, lastFetched, errors }: FetchStatus<string>,
  keys: readonly string[],
  { areEmpty }: { areEmpty: boolean },
): Availability {
  const unknown = keys.filter(
    (key) => lastFetched[key] === null || (areEmpty && errors[key] !== null),
  );
  if (unknown.length === 0) return 'known';
  return unknown.every((key) => loadingStates[key] === 'failed') ? 'failed' : 'loading';
}
