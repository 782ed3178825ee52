import { createAction, type Reducer, type Store, type UnknownAction } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { hasOwnSession } from '@/http/otherTabs';
import { storage } from '@/platform/storage';
import { logError } from '@/utils/logError';

type Fields = Record<string, unknown>;
type Slices = Record<string, Fields | undefined>;
const slicesOf = (state: object): Slices => state as Slices;

/**
 * For each persisted slice, the fields that are the same for every user, such as a product list. They
 * are most of the state, and unsealing them would take a phone a good part of its start.
 */
type PublicFields = Readonly<Record<string, readonly string[]>>;

/** Holds the other fields of all slices. */
const PERSONAL_KEY = 'root';
const VERSION = 4;
/** Changes that come together should share one write. */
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
  /** Deletes the stored records. The next change of the store writes new ones. */
  purge(): Promise<void>;
}

type Test = (slice: string, field: string) => boolean;

const filterFields = (slices: Slices, isWanted: Test): Slices =>
  Object.fromEntries(
    Object.entries(slices).map(([name, fields = {}]) => [
      name,
      Object.fromEntries(Object.entries(fields).filter(([field]) => isWanted(name, field))),
    ]),
  );

const isSame = (a: Slices, b: Slices): boolean =>
  Object.entries(a).every(([name, fields = {}]) =>
    Object.entries(fields).every(([field, value]) => value === b[name]?.[field]),
  );

/** Empty for a record that is missing or of an older form: its content is then fetched anew. */
function parse(text: string | null): Slices {
  const record: { version?: number; slices?: Slices } | null = JSON.parse(text ?? '{}');
  return (record?.version === VERSION && record.slices) || {};
}

/** Persists the named slices of a store to device storage. */
export function persist<State extends object>(
  store: Store<State>,
  publicFields: PublicFields,
): Persistor {
  const names = Object.keys(publicFields);
  const isPublic: Test = (name, field) => publicFields[name]?.includes(field) === true;
  // A change rewrites only the records that hold what has changed.
  const records = [
    { key: PERSONAL_KEY, holds: (name: string, field: string) => !isPublic(name, field) },
    ...names
      .filter((owner) => publicFields[owner]?.length)
      .map((owner) => ({
        key: `public/${owner}`,
        holds: (name: string, field: string) => name === owner && isPublic(name, field),
      })),
  ];

  const read = (): Slices => {
    const state = slicesOf(store.getState());
    return Object.fromEntries(names.map((name) => [name, state[name]]));
  };

  /** By key. Most loads bring what is stored already, and a phone takes long to write a long list. */
  const storedTexts = new Map<string, string | null>();

  async function readStored(): Promise<Slices> {
    const stored = await Promise.all(
      records.map(async ({ key }) => {
        const text = await storage.getItem(key);
        storedTexts.set(key, text);
        return parse(text);
      }),
    );
    const slices = names.map((name): [string, Fields] => [
      name,
      Object.assign({}, ...stored.map((record) => record[name])),
    ]);
    // Without its list, a slice would say that there are no products.
    const isComplete = ([name, fields]: [string, Fields]) =>
      stored[0]?.[name] !== undefined && publicFields[name]?.every((field) => field in fields);
    return Object.fromEntries(slices.filter(isComplete));
  }

  let scheduled: Slices = {};
  let written: Slices = {};
  let writeTimer: ReturnType<typeof setTimeout> | undefined;

  async function write(): Promise<void> {
    clearTimeout(writeTimer);
    writeTimer = undefined;
    if (!(await hasOwnSession())) return;
    const current = read();
    for (const { key, holds } of records) {
      const slices = filterFields(current, holds);
      if (isSame(slices, written)) continue;
      const text = JSON.stringify({ version: VERSION, slices });
      if (text === storedTexts.get(key)) continue;
      storedTexts.set(key, text);
      storage.setItem(key, text).catch((error) => {
        storedTexts.delete(key);
        logError('Saving the app state (Error):', error);
      });
    }
    written = current;
  }

  function scheduleWrite(): void {
    const latest = read();
    if (names.every((name) => latest[name] === scheduled[name])) return;
    scheduled = latest;
    clearTimeout(writeTimer);
    writeTimer = setTimeout(write, WRITE_DELAY_MS);
  }

  const restored = readStored()
    .catch((error): Slices => {
      logError('Restoring the app state (Error):', error);
      return {};
    })
    .then((slices) => {
      store.dispatch(restore(slices));
      written = slices;
      scheduled = slices;
      store.subscribe(scheduleWrite);
      scheduleWrite(); // persist changes made during the restore
      AppState.addEventListener('change', (state) => {
        if (state !== 'active' && writeTimer) void write();
      });
    });

  return {
    restored,
    async purge() {
      written = {};
      storedTexts.clear();
      await storage.multiRemove(records.map(({ key }) => key));
    },
  };
}
