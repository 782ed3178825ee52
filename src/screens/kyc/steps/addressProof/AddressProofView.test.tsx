/*
 * Plays through sharing documents via DigiLocker, from requesting the link to the step that
 * follows the reloaded KYC. No page is really loaded: the tests call the web view's handlers with
 * the URLs a page would visit. The exit page announces success, and the callback URL carries the
 * document's id to the backend. Much depends on time, such as the 5 s wait for a missing callback
 * and the repeated look for late documents, so the clock is fake and moved by hand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import { markSignOut } from '@/http/signOutWatch';
import { API_ENDPOINT } from '@/settings/environments';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { editStep, goToStep } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { record } from '@/utils/schema';
import { areDocumentsAwaited } from './digiLocker';

jest.useFakeTimers();

/**
 * Jest lifts mock factories above the other code and lets them refer to outer variables only if
 * their names start with "mock". The getter below reads the value at each access, so a test can
 * switch to iOS.
 */
let mockPlatform = 'android';
const mockClearCookies = jest.fn(async () => {});
jest.mock('@/platform/platformName', () => ({
  get platformName() {
    return mockPlatform;
  },
}));
// The arrow function puts off reading mockClearCookies until the call, as the factory may run
// before that constant has been set.
jest.mock('@/platform/webData', () => ({ clearCookies: () => mockClearCookies() }));
beforeEach(() => {
  mockPlatform = 'android';
  mockClearCookies.mockClear();
});
afterEach(() => jest.restoreAllMocks());

const ROHIT = '9000000002';
const SANA = '9000000007';
const GATEWAY = 'http://127.0.0.1:8080/partner/document-locker';
const EXIT = `${GATEWAY}/#/gateway/exit?type=success&exitMessage=KYC%20process%20completed`;
/**
 * Builds the URL that reports a finished share. The id matches the path segment before "/share" in
 * the link, so KID1 belongs to the default link of openLocker.
 */
const callbackOf = (id: string) =>
  `${API_ENDPOINT}zefbonds/digio/onboarding/kycCallback/app?status=success&digio_doc_id=${id}&message=KYC%20process%20completed`;
const CALLBACK = callbackOf('KID1');

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const page = () => screen.getByLabelText('DigiLocker');
const isOpen = () => screen.queryByLabelText('Upload via DigiLocker') !== null;
/**
 * Calls the handler directly because its boolean answer, whether the page may load, is what the
 * tests check.
 */
const mayLoad = (url: string): boolean => page().props.onShouldStartLoadWithRequest({ url });
const arriveAt = (url: string) => fireEvent(page(), 'navigationStateChange', { url });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const kyc = () => store.getState().userKYC;
const muteErrors = () => jest.spyOn(console, 'error').mockImplementation(() => {});

async function openStep(phone = ROHIT) {
  const { sandbox } = await openKyc(phone);
  const callbacks = () => sandbox.requests.filter(({ url }) => url.href.includes('kycCallback'));
  // Opens the modal with a link of the test's choice by queuing the answer to the next
  // createKycRequest. The button must be pressed after that, or it would get the sandbox's own
  // link.
  async function openLocker(link = `${GATEWAY}/KID1/share`) {
    // The sandbox accepts a callback only after a real request.
    await UserService.getDigiLockerLink();
    const body = { success: true, data: { kycRedirectionUrl: link } };
    await sandbox.control('next', { path: 'createKycRequest', body });
    press(/Upload via DigiLocker/);
    await screen.findByLabelText('DigiLocker');
  }
  return { sandbox, callbacks, openLocker };
}

/**
 * Seeing loading turn true first proves that a reload has begun. Without it, a test expecting
 * ADDRESS_VERIFICATION would pass on the state from before the reload.
 */
async function expectReloadTo(step: string) {
  await waitFor(() => expect(kyc().loading).toBe(true));
  await wait(2000);
  await waitFor(() => expect(kyc()).toMatchObject({ loading: false, currentStep: step }));
}

test('sharing sends the callback once and leads on to the bank account', async () => {
  const { sandbox, callbacks } = await openStep();
  press(/Upload via DigiLocker/);
  press(/Upload via DigiLocker/);
  await screen.findByLabelText('DigiLocker');
  expect(sandbox.requests.filter(({ url }) => url.href.includes('createKyc'))).toHaveLength(1);
  expect(mockClearCookies).not.toHaveBeenCalled();

  expect(mayLoad('https://locker.example/consent')).toBe(true);
  arriveAt(EXIT);
  // After the exit page, other pages are refused while the exit page itself may still load.
  expect([mayLoad('https://locker.example/consent'), mayLoad(EXIT)]).toEqual([false, true]);
  expect(mayLoad(CALLBACK)).toBe(false);
  // Both handlers now have seen the same callback URL, and only one request may result. The 5 s
  // waited below would also reveal a second one from the fallback timer.
  arriveAt(CALLBACK);

  await expectReloadTo('BANK_VERIFICATION');
  await wait(5000);
  expect(callbacks()).toHaveLength(1);
});

test.each([
  ['the documents', `${CALLBACK}&delay=9000`],
  ['the confirmed identity, too,', CALLBACK],
])('if %s arrive late, the user is told, and led on once they are there', async (_, callback) => {
  const { sandbox, openLocker } = await openStep();
  await openLocker();
  if (callback === CALLBACK) {
    // The canned answer stands in for the sandbox's own handling, so the share is not registered
    // until the callback is sent by hand below, after the waiting notice has appeared.
    await sandbox.control('next', { path: 'kycCallback', body: { success: true } });
  }
  arriveAt(callback);
  await expectReloadTo('ADDRESS_VERIFICATION');
  await screen.findByText('Your documents are on their way');
  if (callback === CALLBACK) await BondsService.handleDigioRedirection(CALLBACK, record({}));
  await wait(12_000);
  await waitFor(() => expect(kyc().currentStep).toBe('BANK_VERIFICATION'));
});

test('documents that never arrive are awaited for five minutes', async () => {
  const { sandbox, openLocker } = await openStep();
  await openLocker();
  // The documents are delayed by 15 minutes, well beyond the wait. After 305 s the upload button
  // is back, and a further minute without requests shows that the polling has ended.
  arriveAt(`${CALLBACK}&delay=900000`);
  await expectReloadTo('ADDRESS_VERIFICATION');
  await screen.findByText('Your documents are on their way');
  await wait(305_000);
  await screen.findByText('Upload via DigiLocker');
  sandbox.requests.length = 0;
  await wait(60_000);
  expect(sandbox.requests).toEqual([]);
});

/**
 * Uploads straight to the endpoint, bypassing the wizard, for the owner given by PAN and email.
 */
async function uploadAs({ pan = '', email = '' }, type: string, name: string) {
  const body = new FormData();
  body.append('files', new File(['%PDF'], name, { type: 'application/pdf' }));
  const owner = new URLSearchParams({ type, pan, email });
  await fetch(`${API_ENDPOINT}users/uploadDocs?${owner}`, { method: 'POST', body });
}

test('a rejected copy is awaited until another one is there', async () => {
  const { openLocker } = await openStep(SANA);
  const owner = kyc().tpdData ?? {};
  await uploadAs(owner, 'bank', 'statement.pdf');
  await uploadAs(owner, 'pan', 'blurred.pdf');
  await UserService.processUserDocs();
  await wait(30_000);
  await act(() => store.dispatch(fetchKYCState()));
  // A rejected PAN copy is already on file here, so the mere presence of a document must not end
  // the wait that follows.
  expect(kyc()).toMatchObject({ kycStatus: 'REJECTED', currentStep: 'ADDRESS_VERIFICATION' });

  await openLocker();
  arriveAt(`${CALLBACK}&delay=9000`);
  await expectReloadTo('ADDRESS_VERIFICATION');
  await screen.findByText('Your documents are on their way');
  await wait(12_000);
  await waitFor(() => expect(kyc().currentStep).toBe('SUBMIT_KYC'));
});

// The first link contains an id from which the callback can be built. The second has none, so no
// callback is sent, but the KYC is still reloaded and stays on its step.
test.each([
  [`${GATEWAY}/KID7a/share`, ['KID7a'], 'BANK_VERIFICATION'],
  [`${GATEWAY}/share`, [], 'ADDRESS_VERIFICATION'],
])('without a callback, %s is finished after 5 s, even if closed', async (link, ids, step) => {
  const { callbacks, openLocker } = await openStep();
  await openLocker(link);
  arriveAt(EXIT);
  press('Close');
  await wait(4000);
  // One second before the deadline nothing has happened, although the modal is already closed.
  expect([kyc().loading, callbacks()]).toEqual([false, []]);
  await wait(1000);

  await expectReloadTo(step);
  // The token that follows is cut off, leaving the part that callbackOf builds.
  expect(callbacks().map(({ url }) => url.href.split('&token')[0])).toEqual(ids.map(callbackOf));
});

test('what has been shared arrives even if the user leaves the wizard at once', async () => {
  const { callbacks, openLocker } = await openStep();
  await openLocker();
  arriveAt(EXIT);
  press('Close');
  press('Close KYC');
  press('Yes');
  // The timer has to outlive both the modal and the wizard for the callback to go out here.
  await wait(5000);
  expect(callbacks()).toHaveLength(1);
  await wait(3000);
  await waitFor(() => expect(areDocumentsAwaited(kyc())).toBe(false));
  expect(kyc()).toMatchObject({ loading: false, currentStep: 'BANK_VERIFICATION' });
});

test('a second opening starts afresh, on iOS without cookies, even with the same link', async () => {
  mockPlatform = 'ios';
  const { callbacks, openLocker } = await openStep();
  await openLocker();
  arriveAt(EXIT);
  press('Close');
  await openLocker();

  // The first opening had reached the exit page, after which this URL would be refused. It is
  // allowed again because the second opening starts with a clean state.
  expect(mayLoad('https://locker.example/consent')).toBe(true);
  expect(mockClearCookies).toHaveBeenCalledTimes(2);
  // This is longer than the 5 s of the first opening, whose timer must neither send a callback nor
  // close the new modal.
  await wait(6000);
  expect([isOpen(), callbacks()]).toEqual([true, []]);
});

test('a sign-out on the success page cancels the callback', async () => {
  const { callbacks, openLocker } = await openStep();
  await openLocker();
  arriveAt(EXIT);
  // The exit page has already started the 5 s wait, which must end without a callback once the
  // session is over.
  markSignOut();
  await wait(6000);
  expect(callbacks()).toEqual([]);
});

// None of these ways out reports a share, so the modal closes without a reload, as loading staying
// false shows.
test.each([
  ['the back button', () => fireEvent(page(), 'requestClose')],
  [
    'an e-sign return URL',
    () => mayLoad(`${API_ENDPOINT}zefbonds/digio/redirectionUrl/app?id=1&status=a&message=b`),
  ],
  [
    'a page message',
    () =>
      fireEvent(page(), 'message', {
        nativeEvent: { data: '{"action":"DIGIO_ESIGN"}', url: GATEWAY },
      }),
  ],
])('%s only closes the modal', async (_, close) => {
  await (await openStep()).openLocker();
  await act(async () => close());
  expect([isOpen(), kyc().loading]).toEqual([false, false]);
});

// A refusal, a missing link and a link with a script scheme must all end in the same message, with
// no modal opened.
test.each([
  { success: false },
  { success: true, data: {} },
  { success: true, data: { kycRedirectionUrl: 'javascript:alert(1)' } },
])('the response %j opens nothing', async (body) => {
  muteErrors();
  const { sandbox } = await openStep();
  await sandbox.control('next', { path: 'createKycRequest', body });
  press(/Upload via DigiLocker/);
  await screen.findByText('Unable to initiate DigiLocker verification');
  expect(isOpen()).toBe(false);
});

test.each([
  ['kycCallback', 'Failed to process KYC documents'],
  ['thirdpartyData', 'Unable to refresh KYC status. Please try again.'],
])('when %s fails, the user is told and stays on the step', async (path, message) => {
  muteErrors();
  const { sandbox, openLocker } = await openStep();
  await openLocker();
  // Only the next request to the given path fails. With thirdpartyData the callback itself
  // succeeds and the reload after it breaks, hence the different message and the longer timeout.
  await sandbox.control('next', { path, status: 500 });
  arriveAt(CALLBACK);
  await screen.findByText(message, {}, { timeout: 4000 });
  expect(isOpen()).toBe(false);
  expect(kyc()).toMatchObject({ loading: false, currentStep: 'ADDRESS_VERIFICATION' });
});

test('a page that fails to load can be tried again', async () => {
  await (await openStep()).openLocker();
  fireEvent(page(), 'error', { nativeEvent: { url: `${GATEWAY}/KID1/share` } });
  press('Try again');
  expect(page().props.source).toEqual({ uri: `${GATEWAY}/KID1/share` });
});

// goToStep leaves kycMode at null and editStep sets EDIT; the manual path must carry either over
// to the address form.
test.each([
  [goToStep, null],
  [editStep, 'EDIT'],
])('uploading manually opens the address form in the same mode (%#)', async (move, kycMode) => {
  await openKyc(ROHIT, move({ step: 'ADDRESS_VERIFICATION' }));
  press(/Or, upload manually/);
  expect(kyc()).toMatchObject({ currentStep: 'ADDRESS_DETAILS', kycMode });
});
