import {
  type ActionReducerMapBuilder,
  createAsyncThunk,
  type PayloadAction,
} from '@reduxjs/toolkit';
import type { ApiResponse } from '@/http/apiClient';
import { HttpError } from '@/http/HttpError';

export type LoadingState = 'idle' | 'loading' | 'succeeded' | 'failed';

/** How the latest fetch of each list went. */
interface Fetches<Key extends string> {
  loadingStates: Record<Key, LoadingState>;
  errors: Record<Key, string | null>;
  /** Time of the last successful fetch, in milliseconds. */
  lastFetched: Record<Key, number | null>;
}

/** Lists (or records) that several screens show, kept over a restart and refreshed behind the screen. */
export type CachedLists<Lists> = Lists & Fetches<keyof Lists & string>;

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
 * The action that fetches a list. An answer that refuses, or is empty, counts as a failure, so that
 * it never empties a list; of overlapping fetches the newest successful one holds.
 */
export function createListFetch<Sent, Data, Argument = void>(
  type: string,
  ask: (argument: Argument) => Promise<{ data: ApiResponse<Sent> }>,
  pick: (body: ApiResponse<Sent>) => Data,
) {
  return createAsyncThunk<{ data: Data }, Argument, { rejectValue: string; pendingMeta: object }>(
    type,
    async (argument, { rejectWithValue }) => {
      try {
        const { data: body } = await ask(argument);
        if (isEmpty(body)) throw new HttpError('badResponse');
        if (body.success === false) return rejectWithValue(String(body.message ?? body.msg ?? ''));
        return { data: pick(body) };
      } catch (error) {
        return rejectWithValue((error as Error).message);
      }
    },
    { getPendingMeta: () => ({ newestSuccess: true }) },
  );
}

/** In the order that the server gives them; those without a place come last. */
export const byOrder = <Item extends { order?: number }>(items: readonly Item[]): Item[] =>
  [...items].sort((one, other) => (one.order ?? Infinity) - (other.order ?? Infinity) || 0);

type ListFetch = Record<'pending' | 'fulfilled' | 'rejected', { type: string }>;
type AnyLists = CachedLists<Record<string, unknown>>;

interface FetchOptions {
  /** Says "loading" at every fetch, not only while there is nothing to show. */
  alwaysLoading?: boolean;
}

/** Lets a fetch fill the list of that key. */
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
      const section = lists(state);
      Object.assign(section, { [key]: payload.data });
      section.loadingStates[key] = 'succeeded';
      section.errors[key] = null;
      section.lastFetched[key] = Date.now();
    })
    .addCase(fetch.rejected.type, (state, { payload }: PayloadAction<string | undefined>) => {
      const { loadingStates, errors } = lists(state);
      loadingStates[key] = 'failed';
      errors[key] = payload ?? null;
    });
}

/** The reducer that empties one list, or without a known key the whole section. */
export function resetLists<State extends object>(initial: State) {
  return (state: State, { payload }: PayloadAction<{ dataKey?: string } | undefined>) => {
    const key = payload?.dataKey ?? '';
    const start = initial as unknown as AnyLists;
    if (!(key in start.loadingStates)) return initial;
    const section = state as unknown as AnyLists;
    Object.assign(section, { [key]: start[key] });
    section.loadingStates[key] = 'idle';
    section.errors[key] = null;
    section.lastFetched[key] = null;
  };
}

/** The reducer that sets how a list's fetch goes; a key that the section lacks changes nothing. */
export function setListLoadingState(
  { loadingStates }: Fetches<string>,
  { payload }: PayloadAction<{ dataKey: string; loadingState: LoadingState }>,
): void {
  if (loadingStates[payload.dataKey]) loadingStates[payload.dataKey] = payload.loadingState;
}

/** Whether to show a placeholder: only until the list has been fetched once. */
export function isFirstLoad(
  { loadingStates, lastFetched }: Fetches<string>,
  key: string,
  { idleCounts = false } = {},
): boolean {
  const state = loadingStates[key];
  return lastFetched[key] === null && (state === 'loading' || (idleCounts && state === 'idle'));
}
