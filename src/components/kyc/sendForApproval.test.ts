import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { trackDigioCallback } from '@/store/userKYC/changes';
import { fetchKYCState, getCurrentUserState } from '@/store/userKYC/operations';
import { markChanged } from '@/store/userKYC/userKYC';
import { startSandboxAs } from '@/testing/sandbox';
import { record } from '@/utils/schema';
import { sendForApproval } from './sendForApproval';
import { uploadDocument } from './uploadDocument';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast', () => ({
  showToast: jest.fn(),
  showProgressToast: jest.fn(() => () => {}),
}));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(clearAllReducers());
});
afterEach(() => jest.useRealTimers());

const SANA = '9000000007';
const load = () => store.dispatch(fetchKYCState());
const countOf = ({ requests }: Awaited<ReturnType<typeof startSandboxAs>>) =>
  requests.filter(({ url }) => url.pathname.endsWith('processUserDocuments')).length;

test('calls that overlap share one request', async () => {
  const sandbox = await startSandboxAs('9000000003');
  expect(await Promise.all([sendForApproval(), sendForApproval()])).toEqual([true, true]);
  await sendForApproval();
  expect(countOf(sandbox)).toBe(2);
});

async function upload(type: string) {
  const { tpdData } = store.getState().userKYC;
  const file = { uri: '', type: 'application/pdf', file: new File(['%PDF-'], 'scan.pdf') };
  const names = { type, name: 'Bank Proof', fallback: 'Failed' };
  return uploadDocument({ ...names, file: { ...file, name: 'scan.pdf' }, owner: tpdData });
}

const loseNextResponse = () => {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    globalThis.fetch = send;
    await send(...request);
    throw new TypeError('Connection lost');
  };
};

const verifyOther = () =>
  UserService.verifyBankPennyDrop({
    accountNumber: '123456789012',
    ifscCode: 'SAHB0000123',
    nameInBank: 'Sana Qureshi',
    accountType: 'Savings Account',
  });

async function shareByDigiLocker() {
  await UserService.getDigiLockerLink();
  const url = `${ZEF_ENDPOINT}zefbonds/digio/onboarding/kycCallback/app?status=success&message=x`;
  await BondsService.handleDigioRedirection(url, record({}));
}

test.each([
  ['bank', 'is refused', undefined, true],
  ['bank', 'has only lost its response', undefined, false],
  ['bank', 'is refused, before another account is verified', verifyOther, false],
  ['address', 'is refused', undefined, true],
  ['address', 'is refused, before DigiLocker proves the address', shareByDigiLocker, false],
])('a new file (%s) that %s', async (type, fate, next, isQuestion) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const sandbox = await startSandboxAs(SANA);
  await load();
  await upload('bank');
  await load();

  if (fate.startsWith('is refused')) {
    await sandbox.control('next', { path: 'uploadDocs', body: { success: false } });
  } else loseNextResponse();
  expect(await upload(type)).toBeTruthy(); // a message
  await next?.();
  await load();
  void sendForApproval();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect([jest.mocked(showAlert).mock.calls.length, countOf(sandbox)]).toEqual(
    isQuestion ? [1, 0] : [0, 1],
  );
});

test('a save without a response is waited for as long as an upload, and then named once', async () => {
  const sandbox = await startSandboxAs('9000000003');
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  void trackDigioCallback(new Promise<{ data: object }>(() => {}));
  const submission = sendForApproval();
  await jest.advanceTimersByTimeAsync(299_000);
  expect(showToast).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await submission).toBe(false);
  expect(jest.mocked(showToast).mock.lastCall?.[1]).toMatch(/your documents from DigiLocker/);
  expect(countOf(sandbox)).toBe(0);
  jest.useRealTimers();
  expect(await sendForApproval()).toBe(true);
});

test('a submission whose response was lost counts once the server confirms it', async () => {
  const sandbox = await startSandboxAs(SANA);
  await load();
  await upload('bank');
  await load();
  await store.dispatch(getCurrentUserState());
  store.dispatch(markChanged());
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (countOf(sandbox) > 0) throw new TypeError('Connection lost');
    return response;
  };
  expect(await sendForApproval()).toBe(false);
  globalThis.fetch = fetch;
  await store.dispatch(getCurrentUserState());
  expect(store.getState().userKYC.isSubmitted).toBe(true);
});
