import { getBullionProducts } from '@/store/bullions/catalogue';
import { loginViaSso } from '@/store/bullions/signIn';
import { clearAllReducers } from '@/store/rootReducer';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import type { startSandbox } from './sandbox';

export const GOLD = '6847bcfdafeeca736bf1226a';
export const SILVER = '6847bd93afeeca736bf1226b';

/** Meera, who has gold and silver. */
const CUSTOMER = '9000000003';

/** Resets the store to a user who is signed in to the app, but not yet at the bullion partner. */
export async function openApp(sandbox: ReturnType<typeof startSandbox>, phone = CUSTOMER) {
  store.dispatch(clearAllReducers());
  store.dispatch(setSession(await sandbox.signIn(phone)));
}

/** Also signs in at the bullion partner and loads the products. */
export async function openBullions(sandbox: ReturnType<typeof startSandbox>) {
  await openApp(sandbox);
  await store.dispatch(loginViaSso());
  await store.dispatch(getBullionProducts());
}
