import { WAITING_LINK_KEY } from '@/constants/deepLinkedKeys';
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
import { startUp } from './startUp';

const LINK = 'https://parvelmoney.example/platform/fd';
const MEERA = '9000000003';
const UNVERIFIED = '9000000006';

const PRODUCTS = [
  'users/thirdpartyData',
  'internationalEquities/stockAll/user/kyc/status',
  'unlisted/equities/isins/',
  'zefbonds/bonds',
  'fixedDeposits/fd',
  '/firebase/database/appConf',
  'cug/products',
];

const show = jest.fn();
const confirmContact = jest.fn();
const openUrl = jest.spyOn(branch, 'openUrl').mockResolvedValue();
const identities = [
  jest.spyOn(FirebaseCloudMessagingService, 'checkPermission').mockImplementation(),
  jest.spyOn(BranchService, 'setIdentity').mockImplementation(),
  jest.spyOn(AirshipService, 'setIdentity').mockImplementation(),
];

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Somebody has signed in, and came by a link. */
async function arrive(phone: string) {
  const sandbox = startSandbox();
  store.dispatch(clearAllReducers());
  store.dispatch(setSession({ ...(await sandbox.signIn(phone)), name: 'An old name' }));
  await storage.setItem(WAITING_LINK_KEY, LINK);
  const asked = () => sandbox.requests.map(({ url }) => url.pathname.replace(/^\/uat\/\w+\//, ''));
  return { sandbox, asked };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(async () => {
  await pass(10_000);
  jest.useRealTimers();
});

test('the profile comes first, then the link, then the products, then the identities', async () => {
  const { asked } = await arrive(MEERA);
  await startUp({ show, confirmContact });
  expect(show).toHaveBeenCalledWith({ userType: 'generic' });
  expect(store.getState().session.session).toMatchObject({ name: 'Meera Nair' });
  expect(await storedSession()).toEqual(store.getState().session.session);

  await pass(0);
  expect(openUrl).toHaveBeenCalledWith(LINK);
  expect(await storage.getItem(WAITING_LINK_KEY)).toBeNull();

  await pass(1900);
  expect(asked()).toEqual(['users/getUserEmail', 'ref/getBanners']);
  await pass(100);
  expect(asked()).toEqual(expect.arrayContaining(PRODUCTS));
  await pass(0);
  expect(show).toHaveBeenCalledWith({
    thirdPartyData: expect.objectContaining({ name: expect.any(String) }),
  });
  expect(store.getState().session.cug).toHaveProperty('internationalequities');

  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
  await pass(1000);
  for (const identity of identities) expect(identity).toHaveBeenCalledTimes(1);
  expect(confirmContact).not.toHaveBeenCalled();
});

/** The user leaves at some moment, and nothing of theirs may come back. */
test.each<[string, (start: Promise<void>) => Promise<unknown>]>([
  ['while their profile is on its way', async () => {}],
  ['while their link is looked up', () => Promise.resolve()],
  ['before the products are loaded', (start) => start.then(() => pass(1000))],
  ['before they are made known', (start) => start.then(() => pass(2500))],
])('a user who signs out %s is forgotten', async (_, moment) => {
  const { asked } = await arrive(MEERA);
  await moment(startUp({ show, confirmContact }));
  store.dispatch(clearSession());
  await endSession();
  const before = asked().length;
  show.mockClear();

  await pass(5000);
  expect(asked().slice(before)).toEqual([]);
  expect(store.getState().session.session).toBeNull();
  expect(await storedSession()).toBeNull();
  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
});

test('without a profile the products are loaded all the same', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, asked } = await arrive(MEERA);
  await sandbox.control('next', { path: 'getUserEmail', status: 500 });
  await startUp({ show, confirmContact });
  await pass(2000);
  expect(show).toHaveBeenCalledWith({ userType: '' });
  expect(asked()).toEqual(expect.arrayContaining(PRODUCTS));
  expect(await storage.getItem(WAITING_LINK_KEY)).toBe(LINK);
});

test('somebody unverified confirms their contact details first, and their link waits', async () => {
  const { asked } = await arrive(UNVERIFIED);
  await startUp({ show, confirmContact });
  expect(confirmContact).toHaveBeenCalledWith(expect.objectContaining({ phoneVerified: false }));
  await pass(3000);
  expect(asked()).toEqual(expect.arrayContaining(PRODUCTS));
  expect(await storage.getItem(WAITING_LINK_KEY)).toBe(LINK);
  for (const identity of identities) expect(identity).not.toHaveBeenCalled();
});
