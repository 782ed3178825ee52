import { startSandbox } from '@/testing/sandbox';
import { fetchBondsList, selectBondsList } from './bonds';
import { store } from './store';

test('stores the active assets sorted by order', async () => {
  const sandbox = startSandbox();
  await store.dispatch(fetchBondsList());
  expect(selectBondsList(store.getState()).length).toBeGreaterThan(9);

  const data = [
    { product: 'second', isActive: true, order: 2 },
    { product: 'inactive', isActive: false, order: 0 },
    { product: 'first', isActive: true, order: 1 },
  ];
  await sandbox.control('next', { path: 'zefbonds/bonds', body: { success: true, data } });
  await store.dispatch(fetchBondsList());
  const codes = selectBondsList(store.getState()).map(({ product }) => product);
  expect(codes).toEqual(['first', 'second']);
});
