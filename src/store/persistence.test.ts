/*
 * Tests saving and restoring by simulating app launches: each call of start builds a new store
 * over the same device storage. A typical test changes the first store, waits until the delayed
 * write is done, and checks what a second store restores. Storage is cleared only after each test,
 * so that the launches within one test see each other's records.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { combineReducers, configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';
import { persist, restorable } from './persistence';

const textSlice = (name: string) =>
  createSlice({
    name,
    initialState: { text: 'initial' },
    reducers: { write: (_, { payload }: PayloadAction<string>) => ({ text: payload }) },
  });
const persisted = textSlice('persisted');
const transient = textSlice('transient');
const catalogue = createSlice({
  name: 'catalogue',
  initialState: { products: [''], isLoaded: false },
  reducers: {
    load: (_, { payload }: PayloadAction<string[]>) => ({ products: payload, isLoaded: true }),
  },
});

/** Simulates a launch: a new store restored from storage. */
function start() {
  const combined = combineReducers({
    persisted: persisted.reducer,
    transient: transient.reducer,
    catalogue: catalogue.reducer,
  });
  const reducer = restorable<ReturnType<typeof combined>>((state, action) =>
    combined(state, action),
  );
  const store = configureStore({ reducer });
  // An empty array persists the whole slice in the 'root' record. Of the catalogue, products goes
  // to 'public/catalogue' and isLoaded to 'root'. The transient slice is not named and so not
  // saved.
  return { store, ...persist(store, { persisted: [], catalogue: ['products'] }) };
}

/**
 * Just longer than the write delay of 1000 ms, which starts anew with each change.
 */
const afterWrites = () => new Promise((resolve) => setTimeout(resolve, 1050));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => storage.clear());

test('restores only the persisted slices after a restart', async () => {
  const first = start();
  await first.restored;
  first.store.dispatch(persisted.actions.write('a'));
  first.store.dispatch(transient.actions.write('b'));
  await afterWrites();

  const second = start();
  await second.restored;
  expect(second.store.getState()).toMatchObject({
    persisted: { text: 'a' },
    transient: { text: 'initial' },
  });
});

test('a catalogue has a record of its own, without which its slice starts afresh', async () => {
  const first = start();
  await first.restored;
  first.store.dispatch(catalogue.actions.load(['bond']));
  await afterWrites();
  // mockClear returns the mock itself, so from here on it holds only the writes caused by the next
  // change.
  const write = jest.mocked(AsyncStorage.setItem).mockClear();
  first.store.dispatch(persisted.actions.write('a'));
  await afterWrites();
  expect(write.mock.calls.map(([key]) => key)).toEqual(['root']);
  expect(await storage.getItem('root')).not.toContain('bond');

  const second = start();
  await second.restored;
  expect(second.store.getState().catalogue).toEqual({ products: ['bond'], isLoaded: true });

  // 'root' still says isLoaded: true. Restoring that without the products would claim a loaded but
  // empty catalogue, so the whole slice is left out.
  await storage.removeItem('public/catalogue');
  const third = start();
  await third.restored;
  expect(third.store.getState()).toMatchObject({
    catalogue: { isLoaded: false },
    persisted: { text: 'a' },
  });
});

test('a list that is loaded again unchanged is not written again, unless it was purged', async () => {
  const writes = () =>
    jest.mocked(AsyncStorage.setItem).mock.calls.filter(([key]) => key === 'public/catalogue');
  const load = async ({ store }: ReturnType<typeof start>) => {
    // Cleared on each load, so that writes() counts those of the latest load only.
    jest.mocked(AsyncStorage.setItem).mockClear();
    store.dispatch(catalogue.actions.load(['share']));
    await afterWrites();
  };
  const first = start();
  await first.restored;
  await load(first);

  const second = start();
  await second.restored;
  // The loaded array is a new object, so the comparison by identity finds a change; the write is
  // skipped because the serialized text equals the stored one.
  await load(second);
  expect(writes()).toHaveLength(0);
  await second.purge();
  await load(second);
  expect(writes()).toHaveLength(1);
});

test('a change made during the restore is kept and persisted', async () => {
  const first = start();
  first.store.dispatch(persisted.actions.write('old'));
  await first.restored;
  await afterWrites();

  const second = start();
  // Dispatched before the stored records have been read. The slice then no longer is the initial
  // object, so the restore passes over the stored 'old'.
  second.store.dispatch(persisted.actions.write('new'));
  await second.restored;
  expect(second.store.getState().persisted.text).toBe('new');
  await afterWrites();
  expect(await storage.getItem('root')).toContain('new');
});

test('a purge removes the stored state, but later changes are persisted', async () => {
  const { store, restored, purge } = start();
  await restored;
  store.dispatch(persisted.actions.write('beforePurge'));
  await afterWrites();
  // This schedules a write that is still waiting when the purge runs. The purge does not cancel
  // it, so the record is absent at first and returns with 'afterPurge'.
  store.dispatch(persisted.actions.write('afterPurge'));
  await purge();
  expect(await storage.getItem('root')).toBeNull();
  await afterWrites();
  expect(await storage.getItem('root')).toContain('afterPurge');
});

// The first record fails to parse, the second parses to null, and the others have a version other
// than 4.
test.each([
  '{',
  'null',
  '{"version":3,"sections":{"persisted":{"text":"older"}}}',
  '{"version":9}',
])('starts from the initial state if the record is unreadable: %s', async (record) => {
  await storage.setItem('root', record);
  const { store, restored } = start();
  // Resolves even for text that cannot be parsed: the error is logged and nothing is restored.
  await restored;
  expect(store.getState().persisted.text).toBe('initial');
});
