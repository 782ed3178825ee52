import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UserService } from '@/api/UserService';
import { trackUpload } from '@/components/kyc/runningUploads';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { HttpError } from '@/http/HttpError';
import { markSignOut } from '@/http/signOutWatch';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { editStep, goToStep, previewStep, proveAccount } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const ROHIT = '9000000002';
const MEERA = '9000000003';
const SANA = '9000000007';
const step = 'BANK_VERIFICATION';
const NUMBER = 'Bank account number';
const CONFIRMATION = 'Confirm bank account number';

const kyc = () => store.getState().userKYC;
const input = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(input(label), text);
const button = (name: string) => screen.getByRole('button', { name });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Delays responses on the fake clock; the sandbox's own delays take real time. */
function delay(path: string, ms: number) {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    const url = input instanceof Request ? input.url : String(input);
    if (url.includes(path)) await new Promise((resolve) => setTimeout(resolve, ms));
    return response;
  };
}

async function typeIfsc() {
  type('IFSC Code', 'sahb0000123');
  await screen.findByText('Bank name - Sahyadri Bank');
}

function typeNumber(number: string) {
  type(NUMBER, number);
  type(CONFIRMATION, number);
}

async function openFilled(number = '123456789012', move: UnknownAction = goToStep({ step })) {
  const { sandbox } = await openKyc(ROHIT, move);
  type('Full Name (as on your PAN Card)', 'Rohit Kulkarni');
  typeNumber(number);
  fireEvent.press(screen.getByRole('radio', { name: 'Savings' }));
  await typeIfsc();
  const pennyDrops = () => sandbox.requests.filter(({ url }) => url.href.includes('pennydrop'));
  return { sandbox, pennyDrops };
}

async function expectFailureSheet() {
  fireEvent.press(button('Next'));
  await screen.findByText('Bank verification failed', {}, { timeout: 3000 });
}

async function expectSuccessSheet() {
  await screen.findByText('Bank Account verified');
  await wait(1500);
}

test('verifies the account once, and locks the form during a slow check', async () => {
  const { pennyDrops } = await openFilled();
  delay('pennydrop', 8000);
  fireEvent.press(button('Next'));
  fireEvent.press(button('Next'));
  await screen.findByText(/account XXXXXXXX9012$/);
  await wait(4500);
  await wait(500);
  expect(screen.queryByText(/We are verifying/)).toBeNull();
  type(NUMBER, '999999999999');
  fireEvent.press(screen.getByRole('radio', { name: 'Current' }));
  expect(input(NUMBER)).toHaveDisplayValue('123456789012');
  expect(screen.getByRole('radio', { name: 'Savings' })).toBeChecked();

  await wait(3000);
  await expectSuccessSheet();
  const account = { accountNumber: '123456789012', accountType: 'Savings Account' };
  expect(pennyDrops()).toMatchObject([{ body: { ...account, ifscCode: 'SAHB0000123' } }]);
  expect(kyc()).toMatchObject({ currentStep: 'LINK_DEMAT', tpdData: account });
});

test("an account replaces the former one only after that one's proof has arrived", async () => {
  const { pennyDrops } = await openFilled();
  let finish = () => {};
  void trackUpload('bank', new Promise<void>((resolve) => (finish = resolve)));
  fireEvent.press(button('Next'));
  await screen.findByText('Uploading the proof of your former account …');
  expect(pennyDrops()).toEqual([]);
  finish();
  await expectSuccessSheet();
  expect(pennyDrops()).toHaveLength(1);
});

test('an account that is verified after the user has left counts as verified', async () => {
  await openFilled();
  delay('pennydrop', 8000);
  fireEvent.press(button('Next'));
  await wait(4500);
  await wait(500); // the sheet slides out
  fireEvent.press(button('Close KYC'));
  fireEvent.press(button('Yes'));
  expect(kyc().currentUserState).toEqual({});
  await wait(4000);
  await waitFor(() => expect(kyc().tpdData?.bankVerified?.status).toBe('verified'));
  const entry = kyc().steps.find((candidate) => candidate.step === step);
  expect(entry?.status).toBe('COMPLETED');
  expect(kyc().currentUserState).toHaveProperty('msg');
});

test.each([
  ['123456780404', /^Your bank verification failed/],
  ['123456780303', /NRE account is not permitted/],
])('the refusal of %s is told to a user who has left', async (number, message) => {
  await openFilled(number);
  delay('pennydrop', 8000);
  fireEvent.press(button('Next'));
  await wait(4500);
  await wait(500);
  fireEvent.press(button('Close KYC'));
  fireEvent.press(button('Yes'));
  await wait(4000);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  await wait(8000); // it would keep back the next test's toasts
});

test('an account whose check has lost its response is not reported as failed', async () => {
  const { pennyDrops } = await openFilled();
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    if (pennyDrops().length > 0) {
      globalThis.fetch = send;
      throw new TypeError('Connection lost');
    }
    return response;
  };
  fireEvent.press(button('Next'));
  await expectSuccessSheet();
  expect(kyc().currentStep).toBe('LINK_DEMAT');
  expect(pennyDrops()).toHaveLength(1);
});

test('a character dropped from the name is explained until the field is left or the form sent', async () => {
  await openFilled();
  const name = 'Full Name (as on your PAN Card)';
  const explanation = () => screen.queryByText(/^Name should contain only letters with/);
  type(name, 'R. Kulkarni');
  expect(explanation()).toBeTruthy();
  fireEvent(input(name), 'blur');
  expect(explanation()).toBeNull();

  type(name, 'Rohit Kulkarni2');
  expect(explanation()).toBeTruthy();
  fireEvent.press(button('Next'));
  expect(explanation()).toBeNull();
  await expectSuccessSheet();
});

test('a rejected proof is explained above the form', async () => {
  await openKyc(SANA);
  expect(screen.getByText(/^The bank statement is older than three months/)).toBeOnTheScreen();
});

test('a name that is too long is cut without a word about its letters', async () => {
  await openFilled();
  type('Full Name (as on your PAN Card)', 'a'.repeat(37));
  expect(input('Full Name (as on your PAN Card)')).toHaveDisplayValue('a'.repeat(36));
  expect(screen.queryByText(/^Name should contain/)).toBeNull();
});

test('a changed number has to be confirmed again', async () => {
  await openFilled();
  type(NUMBER, '1234 5678 9013');
  expect(input(CONFIRMATION)).toHaveDisplayValue('');
  expect(button('Next')).toBeDisabled();
  type(CONFIRMATION, '123456789012');
  expect(screen.getByText('Account numbers do not match')).toBeTruthy();
  type(CONFIRMATION, '123456789013');
  expect(button('Next')).toBeEnabled();
});

test('only the lookup of the current IFSC code counts', async () => {
  const { sandbox } = await openFilled();
  delay('ARVL0000001', 2000);
  type('IFSC Code', 'ARVL0000001');
  expect(screen.getByText('Validating IFSC code...')).toBeTruthy();
  type('IFSC Code', 'ARVL1000001');
  await wait(2500);
  expect(screen.getByText('No branch has this IFSC code')).toBeTruthy();
  expect(button('Next')).toBeDisabled();

  await sandbox.control('next', { path: 'validate/ifsc', status: 500 });
  type('IFSC Code', 'ARVL0000002');
  await wait(100);
  expect(screen.getAllByText('Error validating IFSC code')).toHaveLength(2); // field and toast
});

test('after a lost connection, the IFSC code is looked up again by itself', async () => {
  await openFilled();
  const lookUp = jest.spyOn(UserService, 'ifscValidator');
  lookUp.mockRejectedValueOnce(new HttpError('network'));
  lookUp.mockRejectedValueOnce(new HttpError('timeout'));
  type('IFSC Code', 'SAHB0000124');
  await wait(100);
  expect(screen.getAllByText(/^Unable to connect/)).toHaveLength(2); // field and toast
  await wait(3000);
  expect(button('Next')).toBeDisabled();
  await wait(3000);
  await waitFor(() => expect(button('Next')).toBeEnabled());
  expect(lookUp).toHaveBeenCalledTimes(3);
});

test('after an NRE account and a failed refresh, the form can be sent again', async () => {
  const { sandbox } = await openFilled('123456780303');
  fireEvent.press(button('Next'));
  fireEvent.press(await screen.findByText('Enter NRO Account Number', {}, { timeout: 3000 }));
  await wait(500);

  typeNumber('123456789012');
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  fireEvent.press(button('Next'));
  await screen.findByText('Unable to update bank details. Please try again later.');
  await wait(500);
  expect(button('Next')).toBeEnabled();
  expect(kyc().currentStep).toBe(step);
});

test('when editing, a refused account does not pass as unchanged', async () => {
  await openFilled('123456780404', editStep({ step }));
  await expectFailureSheet();
  fireEvent.press(button('Re-enter'));
  await wait(500);
  await expectFailureSheet();
  fireEvent.press(button('Upload manually'));
  expect(kyc().currentStep).toBe('BANK_PROOF');
});

test('a refused account that the server has not stored is still in the form', async () => {
  const account = { nameInBank: 'Rohit Kulkarni', accountNumber: '123456780404' };
  await openKyc(ROHIT, proveAccount(account), goToStep({ step }));
  expect(input(NUMBER)).toHaveDisplayValue(account.accountNumber);
});

test('when editing, an unchanged account moves on without a check', async () => {
  await openKyc(MEERA, editStep({ step }));
  type('IFSC Code', '');
  await typeIfsc();
  await act(async () => fireEvent.press(button('Next')));
  expect(kyc().currentStep).toBe('LINK_DEMAT');
});

test('an approved account is only reviewed', async () => {
  await openKyc(MEERA, previewStep({ step }));
  expect(input('Bank Name')).toHaveDisplayValue('Sahyadri Bank');
  expect(input(NUMBER)).toBeDisabled();
  fireEvent.press(button('Next'));
  expect(kyc()).toMatchObject({ currentStep: 'LINK_DEMAT', kycMode: 'PREVIEW' });
});

describe('with a rejected statement', () => {
  test.each([goToStep, editStep])('the stored account leads to the upload (%#)', async (move) => {
    await openKyc(SANA, move({ step }));
    type('IFSC Code', '');
    await typeIfsc();
    await expectFailureSheet();
    fireEvent.press(button('Upload manually'));
    expect(kyc()).toMatchObject({ currentStep: 'BANK_PROOF', kycStatus: 'REJECTED' });
  });

  test('an account that the bank verifies ends the rejection', async () => {
    await openKyc(SANA);
    typeNumber('123456789012');
    type('IFSC Code', '');
    await typeIfsc();
    fireEvent.press(button('Next'));
    await expectSuccessSheet();
    await wait(100);
    expect(kyc()).toMatchObject({ currentStep: 'SUBMIT_KYC', kycStatus: 'COMPLETED' });
  });
});

test('nothing follows a sign-out during the check', async () => {
  const { sandbox } = await openFilled();
  delay('pennydrop', 1000);
  fireEvent.press(button('Next'));
  await wait(100);
  markSignOut();
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  sandbox.requests.length = 0;
  await wait(3000);
  expect(logEvent).not.toHaveBeenCalled();
  expect(sandbox.requests).toEqual([]);
  expect(screen.queryByText('Bank verification failed')).toBeNull();
});

test('an account whose check never reached the server needs a proof of its own, and replaces nothing yet', async () => {
  const { sandbox } = await openKyc(SANA);
  const { pan = '', email = '' } = kyc().tpdData ?? {};
  const body = new FormData();
  body.append('files', new File(['%PDF'], 'statement.pdf', { type: 'application/pdf' }));
  const owner = new URLSearchParams({ type: 'bank', pan, email });
  await fetch(`${ZEF_ENDPOINT}users/uploadDocs?${owner}`, { method: 'POST', body });
  await act(() => store.dispatch(fetchKYCState()));
  expect(kyc().kycStatus).toBe('COMPLETED');
  act(() => void store.dispatch(editStep({ step })));

  typeNumber('123456789012');
  await typeIfsc();
  await sandbox.control('next', { path: 'pennydrop', status: 502 });
  fireEvent.press(button('Next'));
  await screen.findByRole('heading', { name: 'We could not check your bank account' });
  fireEvent.press(button('Upload manually'));
  await screen.findByRole('heading', { name: 'Upload bank proof' });
  screen.getByText(/^Your earlier proof does not count for this account/);
  expect(button('Next')).toBeDisabled();
  await act(() => store.dispatch(fetchKYCState()));
  expect(kyc()).toMatchObject({ kycStatus: 'COMPLETED', currentStep: 'SUBMIT_KYC' });
});
