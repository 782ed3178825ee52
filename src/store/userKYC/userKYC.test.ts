import { UserService } from '@/api/UserService';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';
import { clearAllReducers } from '../rootReducer';
import { store } from '../store';
import {
  fetchKYCState,
  getCurrentUserState,
  updateThirdPartyData,
  updateThirdPartyWithoutKYCFetch,
} from './operations';
import { fetchKYCStateLater, leaveStep, updateUserDocument } from './refresh';
import {
  editStep,
  markOutdated,
  markSubmitted,
  previewStep,
  selectKYCState,
  selectNextStep,
  setCurrentStep,
} from './userKYC';

const ANANYA = '9000000001';
const ROHIT = '9000000002';
const MEERA = '9000000003';
const ARJUN = '9000000004';
const SANA = '9000000007';
const TARA = '9000000008';

let sandbox: ReturnType<typeof startSandbox>;
const kyc = () => selectKYCState(store.getState());

beforeEach(() => {
  sandbox = startSandbox();
});
afterEach(async () => {
  store.dispatch(clearAllReducers());
  await storage.clear();
});

test.each([
  ['signed up', ANANYA, 'NOT_STARTED', 'PAN_VERIFICATION', 0],
  ['is half-way', ROHIT, 'IN_PROGRESS', 'ADDRESS_VERIFICATION', 0],
  ['was rejected', SANA, 'REJECTED', 'BANK_VERIFICATION', 3],
  ['is approved', MEERA, 'SUCCESSFUL', null, 3],
  ['is approved and lives abroad', ARJUN, 'SUCCESSFUL', null, 4],
])('derives the progress of a user who %s', async (_, phone, kycStatus, currentStep, documents) => {
  await sandbox.signIn(phone);
  const fetching = store.dispatch(fetchKYCState());
  expect(kyc().loading).toBe(true);
  await fetching;
  expect(kyc()).toMatchObject({ kycStatus, currentStep, loading: false });
  expect(kyc().userDocs).toHaveLength(documents);
  expect(sandbox.requests).toHaveLength(kycStatus === 'NOT_STARTED' ? 1 : 4);
});

test.each([
  [MEERA, 'checkpoints/status', { status: 500 }],
  [MEERA, 'thirdpartyData', { body: { success: false } }],
  [MEERA, 'thirdpartyData', { status: 404 }],
  [MEERA, 'checkpoints/status', { body: { success: false } }],
  [MEERA, 'checkpoints/status', { status: 404 }],
  [SANA, 'getPans', { body: { success: false } }],
  [MEERA, 'getUserDocsWithPan', { body: { success: false } }],
  [MEERA, 'getUserDocsWithPan', { status: 404 }],
])('%s keeps what is known after a refused or failed request: %s %j', async (as, path, answer) => {
  await sandbox.signIn(as);
  await store.dispatch(fetchKYCState());
  const before = kyc();
  await sandbox.control('next', { path, ...answer });
  expect(fetchKYCState.rejected.match(await store.dispatch(fetchKYCState()))).toBe(true);
  expect(kyc()).toEqual({ ...before, hasLoadFailed: true });
});

test.each([
  ['checkpoints/status', 200],
  ['getPans', 200],
  ['getUserDocsWithPan', 200],
  ['getUserDocsWithPan', 403],
])('who has nothing yet can go on if the host refuses %s with status %d', async (path, status) => {
  await sandbox.signIn(ROHIT);
  const body = { success: false, message: 'Profile is pending activation' };
  await sandbox.control('next', { path, status, body });
  await store.dispatch(fetchKYCState());
  expect(kyc()).toMatchObject({ kycStatus: 'IN_PROGRESS', currentStep: 'ADDRESS_VERIFICATION' });
});

test('who is refused their details before anything is known can begin', async () => {
  await sandbox.signIn(ANANYA);
  await sandbox.control('next', { path: 'thirdpartyData', body: { success: false } });
  await store.dispatch(fetchKYCState());
  expect(kyc()).toMatchObject({ kycStatus: 'NOT_STARTED', currentStep: 'PAN_VERIFICATION' });
});

test('a saved detail is refetched without changing the current step', async () => {
  await sandbox.signIn(ROHIT);
  await store.dispatch(fetchKYCState());
  const { steps, currentStep } = kyc();

  const save = (income: string) => store.dispatch(updateThirdPartyWithoutKYCFetch({ income }));
  expect(updateThirdPartyWithoutKYCFetch.fulfilled.match(await save('5'))).toBe(true);
  expect(kyc()).toMatchObject({ tpdData: { income: '5' }, steps, currentStep });

  await sandbox.control('next', { path: 'thirdpartyData', body: { success: false, msg: 'No' } });
  expect(await save('1')).toMatchObject({ payload: 'No' });
  expect(kyc().tpdData?.income).toBe('5');

  await store.dispatch(updateThirdPartyData({ income: '1' }));
  expect(kyc()).toMatchObject({ tpdData: { income: '1' }, currentStep, loading: false });
});

test('a load that began before a save does not bring back the old details', async () => {
  await sandbox.signIn(ROHIT);
  await sandbox.control('next', { path: 'getUserDocsWithPan', delay: 300 });
  const loading = store.dispatch(fetchKYCState());
  await new Promise((resolve) => setTimeout(resolve, 100));
  await store.dispatch(updateThirdPartyWithoutKYCFetch({ income: '5' }));
  await loading;
  expect(kyc().tpdData?.income).toBe('5');
});

test('after a step that had been skipped, the wizard opens what is still missing', async () => {
  await sandbox.signIn(ROHIT);
  await store.dispatch(fetchKYCState());
  store.dispatch(setCurrentStep('PAN_VERIFICATION')); // marks the basic details as not started
  await store.dispatch(leaveStep('PAN_VERIFICATION'));
  expect(kyc().currentStep).toBe('ADDRESS_VERIFICATION');
  await store.dispatch(leaveStep('ADDRESS_DOCUMENTS'));
  expect(kyc().currentStep).toBe('BANK_VERIFICATION');

  await sandbox.control('next', { path: 'getPans', status: 500 });
  await store.dispatch(leaveStep('PAN_VERIFICATION'));
  expect(kyc().currentStep).toBe('BASIC_DETAILS');
});

test('a remark that stays until the next review leads nobody back', async () => {
  await sandbox.signIn(SANA);
  await store.dispatch(fetchKYCState());
  expect(kyc()).toMatchObject({ kycStatus: 'REJECTED', currentStep: 'BANK_VERIFICATION' });
  await store.dispatch(leaveStep('BANK_PROOF'));
  expect(kyc()).toMatchObject({ kycStatus: 'REJECTED', currentStep: 'SUBMIT_KYC' });
});

test('documents are refreshed with their review status', async () => {
  await sandbox.signIn(SANA);
  await store.dispatch(fetchKYCState());
  await sandbox.control('next', { path: 'getPans', body: { data: [] } });
  expect(await store.dispatch(updateUserDocument())).toBe(true);
  expect(kyc().userDocs.map(({ status }) => status)).not.toContain('REJECTED');
  expect(await store.dispatch(updateUserDocument())).toBe(true);
  const refreshed = kyc().userDocs;
  expect(refreshed.find(({ type }) => type === 'bank')).toMatchObject({ status: 'REJECTED' });

  await sandbox.control('next', { path: 'getUserDocsWithPan', body: { data: [] } });
  expect(await store.dispatch(updateUserDocument())).toBe(false);
  await sandbox.control('next', { path: 'getPans', status: 500 });
  expect(await store.dispatch(updateUserDocument())).toBe(false);
  expect(kyc().userDocs).toBe(refreshed);
});

test("stores the server's next step, and keeps it when the request fails", async () => {
  await sandbox.signIn(ANANYA);
  const fetchUserState = (query?: { currentAction: string }) =>
    store.dispatch(getCurrentUserState(query));
  await fetchUserState({ currentAction: 'paymentSuccess' });
  expect(sandbox.requests[0]?.url.searchParams.get('currentAction')).toBe('paymentSuccess');
  const userState = kyc().currentUserState;
  expect(userState.msg).toContain('\n');

  await sandbox.control('next', { path: 'userStates', status: 500 });
  await fetchUserState();
  expect(kyc().currentUserState).toBe(userState);
  expect(sandbox.requests[1]?.url.searchParams.has('currentAction')).toBe(false);

  await sandbox.control('next', { path: 'userStates', body: { success: true } });
  await fetchUserState();
  expect(kyc().currentUserState).toEqual({});
});

test.each([{ status: 500 }, { body: { success: false } }])(
  'a KYC stays submitted after a restart if the next step cannot be loaded: %j',
  async (answer) => {
    await sandbox.signIn(TARA);
    await store.dispatch(fetchKYCState());
    await store.dispatch(getCurrentUserState());
    store.dispatch(markOutdated());
    await store.dispatch(fetchKYCState());
    await sandbox.control('next', { path: 'userStates', ...answer });
    await store.dispatch(getCurrentUserState());
    expect(kyc()).toMatchObject({ kycStatus: 'COMPLETED', isSubmitted: true });
  },
);

test('a KYC that was changed under review is to be submitted again', async () => {
  await sandbox.signIn(TARA);
  await store.dispatch(fetchKYCState());
  await store.dispatch(getCurrentUserState());
  expect(selectNextStep(store.getState()).msg).toMatch('We are checking your KYC');
  await store.dispatch(updateThirdPartyWithoutKYCFetch({ income: '5' }));
  await store.dispatch(fetchKYCState());
  await store.dispatch(getCurrentUserState());
  expect(selectNextStep(store.getState()).msg).toMatch('Submit your changes');
  store.dispatch(markSubmitted());
  expect(selectNextStep(store.getState()).msg).toMatch('We are checking your KYC');
});

test('a KYC under review that a refused bank account has made incomplete is to be continued', async () => {
  await sandbox.signIn(TARA);
  await store.dispatch(getCurrentUserState());
  await store.dispatch(fetchKYCState());
  expect(kyc().isSubmitted).toBe(true);
  const { nameInBank = '', ifscCode = '', accountType = '' } = kyc().tpdData ?? {};
  const account = { nameInBank, ifscCode, accountType, accountNumber: '123456780404' };
  await UserService.verifyBankPennyDrop(account);
  await store.dispatch(fetchKYCState());
  await store.dispatch(getCurrentUserState());
  await store.dispatch(fetchKYCState());
  expect(kyc()).toMatchObject({ kycStatus: 'IN_PROGRESS', isSubmitted: false });
  expect(selectNextStep(store.getState()).msg).toMatch('Continue your KYC');
});

test('a delayed refetch sets loading meanwhile, and is cancelled by a sign-out', async () => {
  await sandbox.signIn(MEERA);
  await store.dispatch(fetchKYCState());
  const reloading = store.dispatch(fetchKYCStateLater(20));
  expect(kyc().loading).toBe(true);
  expect(await reloading).toEqual({ failed: false });
  expect(kyc()).toMatchObject({ kycStatus: 'SUCCESSFUL', loading: false });

  const requestCount = sandbox.requests.length;
  const abandoned = store.dispatch(fetchKYCStateLater(20));
  store.dispatch(clearAllReducers());
  expect(await abandoned).toEqual({ failed: false });
  expect(sandbox.requests).toHaveLength(requestCount);
});

test('the wizard changes step and mode', () => {
  store.dispatch(setCurrentStep('BASIC_DETAILS'));
  expect(kyc()).toMatchObject({ kycStatus: 'IN_PROGRESS', currentStep: 'BASIC_DETAILS' });
  store.dispatch(editStep({}));
  expect(kyc()).toMatchObject({ kycMode: 'EDIT', currentStep: 'BASIC_DETAILS' });
  store.dispatch(previewStep({ step: 'LINK_DEMAT' }));
  expect(kyc()).toMatchObject({ kycMode: 'PREVIEW', currentStep: 'LINK_DEMAT' });
  store.dispatch(previewStep({}));
  expect(kyc().currentStep).toBeNull();
});
