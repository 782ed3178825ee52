import { createAction, type Reducer, type Store, type UnknownAction } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage';
import { logError } from '@/utils/logError';

type Slices = Record<string, unknown>;
const slicesOf = (state: object): Slices => state as Slices;

const KEY = 'root';
const VERSION = 3;
/** A write serializes and encrypts all slices, so changes that come together should share one. */
const WRITE_DELAY_MS = 1000;

const restore = createAction<Slices>('persistence/restore');

/**
 * Wraps a reducer so that each stored slice replaces the initial one, unless an action changed it
 * first.
 */
export function restorable<State extends object>(
  reducer: Reducer<State, UnknownAction, State | undefined>,
): Reducer<State, UnknownAction, State | undefined> {
  const initial = slicesOf(reducer(undefined, { type: 'persistence/start' }));
  return (state, action) => {
    if (!restore.match(action) || !state) return reducer(state, action);
    const current = slicesOf(state);
    const restorableEntries = Object.entries(action.payload).filter(
      ([name]) => name in initial && current[name] === initial[name],
    );
    return { ...state, ...Object.fromEntries(restorableEntries) };
  };
}

export interface Persistor {
  /** Resolves once the stored slices are restored, or have turned out to be unreadable. */
  restored: Promise<void>;
  /** Deletes the stored record. The next change of the store writes a new one. */
  purge(): Promise<void>;
}

async function readSlices(names: readonly string[]): Promise<Slices> {
  const text = await storage.getItem(KEY);
  const record = text ? (JSON.parse(text) as { version?: number; sections?: Slices }) : {};
  if (record?.version !== VERSION) return {};
  return Object.fromEntries(
    Object.entries(record.sections ?? {}).filter(
      ([name, slice]) => names.includes(name) && typeof slice === 'object' && slice !== null,
    ),
  );
}

/** Persists the named slices of a store to device storage. */
export function persist<State extends object>(
  store: Store<State>,
  names: readonly string[],
): Persistor {
  const read = () => {
    const state = slicesOf(store.getState());
    return names.map((name) => [name, state[name]] as const);
  };

  let snapshot = read();
  let writeTimer: ReturnType<typeof setTimeout> | undefined;

  function write(): void {
    clearTimeout(writeTimer);
    writeTimer = undefined;
    const record = { version: VERSION, sections: Object.fromEntries(snapshot) };
    storage
      .setItem(KEY, JSON.stringify(record))
      .catch((error) => logError('Saving the app state (Error):', error));
  }

  function scheduleWrite(): void {
    const latest = read();
    if (latest.every(([, slice], index) => slice === snapshot[index]?.[1])) return;
    snapshot = latest;
    clearTimeout(writeTimer);
    writeTimer = setTimeout(write, WRITE_DELAY_MS);
  }

  const restored = readSlices(names)
    .catch((error) => {
      logError('Restoring the app state (Error):', error);
      return {} as Slices;
    })
    .then((slices) => {
      store.dispatch(restore(slices));
      snapshot = names.map((name) => [name, slices[name]] as const);
      store.subscribe(scheduleWrite);
      scheduleWrite(); // persist changes made during the restore
      AppState.addEventListener('change', (state) => {
        if (state !== 'active' && writeTimer) write();
      });
    });

  return { restored, purge: () => storage.removeItem(KEY) };
}
