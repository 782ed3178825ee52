import { createAction, type Reducer, type Store, type UnknownAction } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage';
import { logError } from '@/utils/logError';

type Sections = Record<string, unknown>;
const sectionsOf = (state: object): Sections => state as Sections;

const KEY = 'root';
const VERSION = 1;
const WRITE_DELAY = 200;

const restore = createAction<Sections>('persistence/restore');

/** Lets each stored section take its place whole, unless an action has changed it meanwhile. */
export function restorable<State extends object>(
  reducer: Reducer<State, UnknownAction, State | undefined>,
): Reducer<State, UnknownAction, State | undefined> {
  const untouched = sectionsOf(reducer(undefined, { type: 'persistence/start' }));
  return (state, action) => {
    if (!restore.match(action) || !state) return reducer(state, action);
    const current = sectionsOf(state);
    const fitting = Object.entries(action.payload).filter(
      ([name]) => name in untouched && current[name] === untouched[name],
    );
    return { ...state, ...Object.fromEntries(fitting) };
  };
}

export interface Persistor {
  /** Settles once the stored sections are in the store, or are known to be unreadable. */
  restored: Promise<void>;
  /** Deletes the stored record. The next change of the store writes a new one. */
  purge(): Promise<void>;
}

async function readSections(names: readonly string[]): Promise<Sections> {
  const text = await storage.getItem(KEY);
  const record = text ? (JSON.parse(text) as { version?: number; sections?: Sections }) : {};
  if (record?.version !== VERSION) return {};
  return Object.fromEntries(
    Object.entries(record.sections ?? {}).filter(
      ([name, section]) => names.includes(name) && typeof section === 'object' && section !== null,
    ),
  );
}

/** Keeps the named sections of a store on the device. */
export function persist<State extends object>(
  store: Store<State>,
  names: readonly string[],
): Persistor {
  const read = () => {
    const state = sectionsOf(store.getState());
    return names.map((name) => [name, state[name]] as const);
  };

  let kept = read();
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function write(): void {
    clearTimeout(waiting);
    waiting = undefined;
    const record = { version: VERSION, sections: Object.fromEntries(kept) };
    storage
      .setItem(KEY, JSON.stringify(record))
      .catch((error) => logError('Saving the app state (Error):', error));
  }

  function writeSoon(): void {
    const now = read();
    if (now.every(([, section], index) => section === kept[index]?.[1])) return;
    kept = now;
    clearTimeout(waiting);
    waiting = setTimeout(write, WRITE_DELAY);
  }

  const restored = readSections(names)
    .catch((error) => {
      logError('Restoring the app state (Error):', error);
      return {} as Sections;
    })
    .then((sections) => {
      store.dispatch(restore(sections));
      kept = names.map((name) => [name, sections[name]] as const);
      store.subscribe(writeSoon);
      writeSoon(); // what changed before the restore ended
      AppState.addEventListener('change', (state) => {
        if (state !== 'active' && waiting) write();
      });
    });

  return { restored, purge: () => storage.removeItem(KEY) };
}
