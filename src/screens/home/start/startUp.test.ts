/*
 * Drives `startUp` through whole sign-ins against a sandbox server and a fake clock, and checks
 * which requests, store changes and identity calls have happened at each moment. `signInWithLink`
 * prepares the signed-in store and a stored link, then returns a view of the requests made since.
 * The tests start the sequence and advance the clock around its two delays, 2000 ms for loading
 * home and 3000 ms for the identities. The store, the storage and the spies are shared by the
 * tests, so each test signs in anew and the hooks clear calls and leftover timers.
 */
import { PENDING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { storedSession } from '@/http/session';
import { branch } from '@/platform/sdk/branch';
import { storage } from '@/platform/storage';
import { BranchService } from '@/services/BranchService';
import { AirshipService } from '@/services/push/AirshipService';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';
import { endSession } from '@/services/session/endSession';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession, setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { loadProducts } from './loadProducts';
import { startUp } from './startUp';

const LINK = 'https://parvelmoney.example/platform/fd';
const MEERA = '9000000003';
const UNVERIFIED = '9000000006';

/**
 * Paths requested by `loadProducts`; `loadHome` requests them too unless it is told to skip them.
 * `OTHERS` are the ones that come from `loadHome` alone.
 */
const PRODUCTS = ['unlisted/equities/isins/', 'zefbonds/bonds', 'fixedDeposits/fd', 'cug/products'];
const OTHERS = [
  'users/thirdpartyData',
  'internationalEquities/stockAll/user/kyc/status',
  'plg/shares/purchaseCount',
  '/firebase/database/appConf',
];

const onUpdate = jest.fn();
const confirmContact = jest.fn();
const openUrl = jest.spyOn(branch, 'openUrl').mockResolvedValue();
/**
 * Empty implementations keep the real services out of the tests. `clearAllMocks` resets the
 * recorded calls but leaves these implementations in place.
 */
const identities = [
  jest.spyOn(FirebaseCloudMessagingService, 'checkPermission').mockImplementation(),
  jest.spyOn(BranchService, 'setIdentity').mockImplementation(),
  jest.spyOn(AirshipService, 'setIdentity').mockImplementation(),
];

/**
 * The async variant also lets promise callbacks run, so `advance(0)` is enough to settle work that
 * waits for no timer.
 */
const advance = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

async function signInWithLink(phone: string, { isFirstStart = false } = {}) {
  const sandbox = startSandbox();
  store.dispatch(clearAllReducers());
  const session = await sandbox.signIn(phone);
  // The outdated name and user type differ from the server's profile, which lets the first test
  // see that the fresh values replace them.
  store.dispatch(setSession({ ...session, name: 'An old name', userType: 'fd' }));
  await storage.setItem(PENDING_LINK_KEY, LINK);
  // Loading the products beforehand imitates a cold-started home whose lists are filled, so
  // `startUp` leaves them to the delayed load. Emptying the request list in place then hides this
  // preparation from the assertions.
  if (!isFirstStart) {
    loadProducts(() => false);
    await advance(0);
    sandbox.requests.length = 0;
  }
  // Strips the leading environment and service part: `/uat/abc/users/getUserEmail` becomes
  // `users/getUserEmail`. Paths without that prefix stay whole, hence the leading slash of the
  // database entry in `OTHERS`.
  const requestedPaths = () =>
    sandbox.requests.map(({ url }) => url.pathname.replace(/^\/uat\/\w+\//, ''));
  return { sandbox, requestedPaths };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(async () => {
  // Outlasts the longest delay of 3000 ms, so that no scheduled step of one test fires during the
  // next. It has to run before the real timers return.
  await advance(10_000);
  jest.useRealTimers();
});

test('the profile comes first, then the link, then the products, then the identities', async () => {
  const { requestedPaths } = await signInWithLink(MEERA);
  await startUp({ update: onUpdate, confirmContact });
  const profile = { name: 'Meera Nair', userType: 'generic' };
  expect(store.getState().session.session).toMatchObject(profile);
  expect(await storedSession()).toEqual(store.getState().session.session);

  await advance(0);
  expect(openUrl).toHaveBeenCalledWith(LINK);
  expect(await storage.getItem(PENDING_LINK_KEY)).toBeNull();

  // Still 100 ms short of the load delay: apart from the profile and the banners, nothing may have
  // been requested.
  await advance(1900);
  expect(requestedPaths()).toEqual(['users/getUserEmail', 'ref/getBanners']);
  await advance(100);
  expect(requestedPaths()).toEqual(expect.arrayContaining([...PRODUCTS, ...OTHERS]));
  await advance(0);
  expect(onUpdate).toHaveBeenCalledWith({
    thirdPartyData: expect.objectContaining({ name: expect.any(String) }),
  });
  expect(store.getState().session.cug).toHaveProperty('internationalequities');

  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
  // Brings the total to 2000 + 1000 = 3000 ms, when the identities are due.
  await advance(1000);
  for (const identity of identities) expect(identity).toHaveBeenCalledTimes(1);
  expect(confirmContact).not.toHaveBeenCalled();
});

test('right after a sign-in, the products are loaded at once, and only once', async () => {
  const { requestedPaths } = await signInWithLink(MEERA, { isFirstStart: true });
  await startUp({ update: onUpdate, confirmContact });
  await advance(0);
  expect(requestedPaths()).toEqual(expect.arrayContaining(PRODUCTS));
  await advance(2000);
  expect(requestedPaths()).toEqual(expect.arrayContaining(OTHERS));
  // `loadHome` runs at 2000 ms as well, so a second request for any of these would mean that
  // `skipsProducts` was lost on the way.
  for (const path of PRODUCTS) {
    expect(requestedPaths().filter((requested) => requested === path)).toHaveLength(1);
  }
});

/** Whenever the user signs out, no later step may restore their data. */
test.each<[string, (start: Promise<void>) => Promise<unknown>]>([
  ['while their profile is loading', async () => {}],
  ['while their link is looked up', () => Promise.resolve()],
  ['before the products are loaded', (start) => start.then(() => advance(1000))],
  ['before their identity is registered', (start) => start.then(() => advance(2500))],
])('a user who signs out %s stops the start-up', async (_, moment) => {
  const { requestedPaths } = await signInWithLink(MEERA);
  // Each row stops at a different wait: the first two sign out before `startUp` has finished, the
  // others at 1000 ms, before the load, and at 2500 ms, between the load and the identities.
  await moment(startUp({ update: onUpdate, confirmContact }));
  store.dispatch(clearSession());
  await endSession();
  // Counted after the sign-out, so that requests made up to then, including any by `endSession`,
  // don't fail the comparison.
  const before = requestedPaths().length;
  onUpdate.mockClear();

  await advance(5000);
  expect(requestedPaths().slice(before)).toEqual([]);
  expect(store.getState().session.session).toBeNull();
  expect(await storedSession()).toBeNull();
  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
});

test('loads the products even if the profile request fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, requestedPaths } = await signInWithLink(MEERA);
  // Makes the profile request fail. `startUp` then skips everything that depends on a profile, so
  // the link stays stored, but still schedules the load.
  await sandbox.control('next', { path: 'getUserEmail', status: 500 });
  await startUp({ update: onUpdate, confirmContact });
  await advance(2000);
  expect(requestedPaths()).toEqual(expect.arrayContaining(OTHERS));
  expect(await storage.getItem(PENDING_LINK_KEY)).toBe(LINK);
});

test('an unverified user confirms their contact details first, and their link waits', async () => {
  const { requestedPaths } = await signInWithLink(UNVERIFIED);
  await startUp({ update: onUpdate, confirmContact });
  expect(confirmContact).toHaveBeenCalledWith(expect.objectContaining({ phoneVerified: false }));
  // Reaches the moment at which a verified user's identities would be registered, which proves
  // that they were left out and not just late.
  await advance(3000);
  expect(requestedPaths()).toEqual(expect.arrayContaining(OTHERS));
  expect(await storage.getItem(PENDING_LINK_KEY)).toBe(LINK);
  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
});
