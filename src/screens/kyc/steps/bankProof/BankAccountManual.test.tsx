/*
 * Drives the bank proof step through the real store and a simulated server, from picking a file to
 * the step that follows. `uploadAs` brings a user to the point where Next is enabled, and the
 * tests then press it, wait out the success sheet, sign out or close the wizard. Others start from
 * a refused or an unsaved account.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { markSignOut } from '@/http/signOutWatch';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { fetchTPDData } from '@/store/userKYC/operations';
import { goToStep, proveAccount } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { pickNext } from '@/testing/pickedFiles';

// The success sheet closes by a timer, so tests move the clock themselves to see the state before
// and after it.
jest.useFakeTimers();
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
jest.mock('@/platform/localFile', () => ({
  ...require('@/platform/localFile.web'),
  releaseFile: jest.fn(),
}));

const next = () => screen.getByRole('button', { name: 'Next' });
const currentStep = () => store.getState().userKYC.currentStep;

async function uploadAs(phone: string, button: string) {
  await openKyc(phone, goToStep({ step: 'BANK_PROOF' }));
  expect(next()).toBeDisabled();
  // The file has to be lined up before the press, because the press opens the picker.
  pickNext();
  fireEvent.press(screen.getByRole('button', { name: button }));
  await waitFor(() => expect(next()).toBeEnabled());
  // Clears the events logged so far, so later assertions see only those that follow the upload.
  return jest.spyOn(AnalyticsService, 'logEvent').mockClear();
}

test('a first document moves on without the sheet', async () => {
  await uploadAs('9000000002', 'Browse');
  await act(async () => fireEvent.press(next()));
  expect(currentStep()).toBe('LINK_DEMAT');
});

test('a replaced proof reloads the rejected KYC once, after the sheet', async () => {
  const logEvent = await uploadAs('9000000007', 'Replace');
  fireEvent.press(next());
  // The second press comes while the first is still being handled, and must not cause a second
  // move.
  fireEvent.press(next());
  await screen.findByText('Bank Proof uploaded');
  expect(logEvent).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await waitFor(() => expect(currentStep()).toBe('SUBMIT_KYC'));
  // `flat` turns the argument lists into one list of events. Exactly two entries prove that the
  // move ran once.
  expect(logEvent.mock.calls.flat()).toEqual([
    { eventName: 'App_KYC_Bank_Verfied' },
    { eventName: 'App_SIkycBankverified' },
  ]);
});

test('a proof that is replaced before the wizard is left is no longer called rejected', async () => {
  await uploadAs('9000000007', 'Replace');
  fireEvent.press(screen.getByRole('button', { name: 'Close KYC' }));
  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  await waitFor(() => expect(store.getState().userKYC.kycStatus).toBe('COMPLETED'));
});

test('a sign-out during the sheet cancels the move', async () => {
  const logEvent = await uploadAs('9000000007', 'Replace');
  fireEvent.press(next());
  await screen.findByText('Bank Proof uploaded');
  // Signs out while the sheet is open; running the clock past its end must then log nothing.
  markSignOut();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(logEvent).not.toHaveBeenCalled();
});

test("an earlier account's proof doesn't count for a refused one", async () => {
  const refused = { bankVerified: { status: 'verification failed' } };
  // Puts a refused account into the store by dispatching the fetch's own actions, without a
  // request.
  const load = [fetchTPDData.pending('id'), fetchTPDData.fulfilled(refused, 'id')];
  await openKyc('9000000003', ...load, goToStep({ step: 'BANK_PROOF' }));
  expect(next()).toBeDisabled();
  await screen.findByText(/^Your earlier proof does not count for this account/);
  screen.getByRole('button', { name: 'Browse' });
});

test('an account that the server never got is saved once its proof is there, if need be by "Next"', async () => {
  const account = {
    nameInBank: 'Rohit Kulkarni',
    accountType: 'Savings Account',
    accountNumber: '123456789012',
    ifscCode: 'SAHB0000123',
  };
  const move = goToStep({ step: 'BANK_PROOF' });
  const { sandbox } = await openKyc('9000000002', proveAccount(account), move);
  const details = () => store.getState().userKYC.tpdData;
  // Makes the save that follows the upload fail, so the account is still missing from the store
  // afterwards.
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  pickNext();
  fireEvent.press(screen.getByRole('button', { name: 'Browse' }));
  await screen.findByText('Unable to update bank details. Please try again later.');
  expect(details()?.accountNumber).toBeUndefined();

  await waitFor(() => expect(next()).toBeEnabled());
  // The upload already counts, so Next is enabled and its press saves the account again, this time
  // with success.
  await act(async () => fireEvent.press(next()));
  await waitFor(() => expect(currentStep()).toBe('LINK_DEMAT'));
  const bankVerified = { status: 'verification under process' };
  expect(details()).toMatchObject({ ...account, bankVerified });
});
