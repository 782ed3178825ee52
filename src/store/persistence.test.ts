import { combineReducers, configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';
import { persist, restorable } from './persistence';

const section = (name: string) =>
  createSlice({
    name,
    initialState: { text: 'initial' },
    reducers: { write: (_, { payload }: PayloadAction<string>) => ({ text: payload }) },
  });
const kept = section('kept');
const lost = section('lost');

/** The app as it starts: a new store over what the device holds. */
function start() {
  const sections = combineReducers({ kept: kept.reducer, lost: lost.reducer });
  const reducer = restorable<ReturnType<typeof sections>>((state, action) =>
    sections(state, action),
  );
  const store = configureStore({ reducer });
  return { store, ...persist(store, ['kept']) };
}

const afterWrites = () => new Promise((resolve) => setTimeout(resolve, 250));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => storage.clear());

test('a restart finds the kept sections as they were, and only those', async () => {
  const first = start();
  await first.restored;
  first.store.dispatch(kept.actions.write('a'));
  first.store.dispatch(lost.actions.write('b'));
  await afterWrites();

  const second = start();
  await second.restored;
  expect(second.store.getState()).toEqual({ kept: { text: 'a' }, lost: { text: 'initial' } });
});

test('what changes while the store is being restored stays, and is written', async () => {
  const first = start();
  first.store.dispatch(kept.actions.write('old'));
  await first.restored;
  await afterWrites();

  const second = start();
  second.store.dispatch(kept.actions.write('new'));
  await second.restored;
  expect(second.store.getState().kept.text).toBe('new');
  await afterWrites();
  expect(await storage.getItem('root')).toContain('new');
});

test('a purge removes what was, not what comes after it', async () => {
  const { store, restored, purge } = start();
  await restored;
  store.dispatch(kept.actions.write('theirs'));
  await afterWrites();
  store.dispatch(kept.actions.write('nobody'));
  await purge();
  expect(await storage.getItem('root')).toBeNull();
  await afterWrites();
  expect(await storage.getItem('root')).toContain('nobody');
});

test.each(['{', 'null', '{"version":1,"sections":{"kept":3}}', '{"version":9}'])(
  'starts afresh over an unreadable record: %s',
  async (record) => {
    await storage.setItem('root', record);
    const { store, restored } = start();
    await restored;
    expect(store.getState().kept.text).toBe('initial');
  },
);
