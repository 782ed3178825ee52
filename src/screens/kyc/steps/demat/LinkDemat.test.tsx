/*
 * Drives the demat step through the rendered screen, covering a first number, replacements after a
 * rejection, edits and the preview. The tests type into the two number fields, press Verify, and
 * then check messages, recorded requests and the store. openUnapproved puts a user back into a
 * state before approval, while openKyc alone opens the user as the sandbox has them. Timers are
 * faked, so the move after the success sheet depends on waitOutSheet advancing the clock.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ThirdPartyData } from '@/api/userRecords';
import { markSignOut } from '@/http/signOutWatch';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { processKYCState } from '@/store/userKYC/processKYCState';
import { editStep, goToStep, previewStep } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { pickNext } from '@/testing/pickedFiles';

jest.useFakeTimers();
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
// Keeps the web implementation but for releaseFile, which does nothing here.
jest.mock('@/platform/localFile', () => ({
  ...require('@/platform/localFile.web'),
  releaseFile: jest.fn(),
}));

const ROHIT = '9000000002';
const MEERA = '9000000003';
const ARJUN = '9000000004';
const NUMBER = 'Demat account number';
const CONFIRMATION = 'Confirm demat account number';
const NEW = 'IN30021412345678';
const NEW_REQUIRED = 'Please enter a new demat number to verify.';
const step = 'LINK_DEMAT';

const kyc = () => store.getState().userKYC;
const input = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(input(label), text);
const verify = () => screen.getByRole('button', { name: 'Verify' });
const pressVerify = () => act(async () => fireEvent.press(verify()));

/**
 * The number goes first, because the confirmation is enabled only for an acceptable number and is
 * cleared when the number changes.
 */
function enter(demat: string) {
  type(NUMBER, demat);
  type(CONFIRMATION, demat);
}

/**
 * The text appears once the save has succeeded, and 2000 ms is the delay the step gives its move.
 */
async function waitOutSheet() {
  await screen.findByText('Demat Account verified');
  await act(() => jest.advanceTimersByTimeAsync(2000));
}

/** Opens the step with an approved user's data, as it was before the approval. */
async function openUnapproved(
  phone: string,
  rejectedTypes: string[],
  move: UnknownAction = goToStep({ step }),
  changes: ThirdPartyData = {},
) {
  // Opens another step first, so that LinkDemat mounts after the altered state is in the store. It
  // reads the stored number and its initial values at mount and would otherwise keep the approved
  // ones.
  const { sandbox } = await openKyc(phone, goToStep({ step: 'BASIC_DETAILS' }));
  const { tpdData, userDocs } = kyc();
  const remarks = rejectedTypes.map((type) => ({ type, remarks: 'Rejected' }));
  const state = processKYCState({ ...tpdData, ...changes }, userDocs, false, remarks);
  await act(async () => {
    // Both actions carry the same request id, as those of a single fetch do.
    store.dispatch(fetchKYCState.pending('unapproved'));
    store.dispatch(fetchKYCState.fulfilled(state, 'unapproved'));
    store.dispatch(move);
  });
  // Leaves the requests of the opening out of the tests' counts.
  sandbox.requests.length = 0;
  return { sandbox, stored: tpdData?.demat ?? '' };
}

test('a first number is checked while typing, and saved once with its participant', async () => {
  const { sandbox } = await openKyc(ROHIT, goToStep({ step }));
  for (const [text, message] of [
    ['in3', 'Demat number should be 16 characters'],
    ['', 'Demat number is required'],
    ['I130021412345678', 'Invalid Demat number format'],
  ] as const) {
    // Each text stops at a different check in dematError: 'in3' is too short, the empty text is
    // missing, and the last has 16 characters but the wrong format.
    type(NUMBER, text);
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(input(CONFIRMATION)).toBeDisabled();
  }
  enter('1208160012345678');
  // Replacing a number that was already confirmed has to empty the confirmation.
  type(NUMBER, NEW);
  expect(input(CONFIRMATION)).toHaveDisplayValue('');
  type(CONFIRMATION, 'IN3');
  expect(screen.getByText('Demat numbers do not match')).toBeOnTheScreen();
  expect(verify()).toBeDisabled();
  type(CONFIRMATION, NEW);
  // Consent starts out given, so the first press withdraws it and the second restores it.
  fireEvent.press(screen.getByRole('checkbox'));
  expect(verify()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));

  const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockClear();
  sandbox.requests.length = 0;
  fireEvent.press(verify());
  // A second press during the submit must not repeat either request.
  fireEvent.press(verify());
  await screen.findByText('Demat Account verified');
  // The participant is looked up by the first eight characters, IN300214 of IN30021412345678, and
  // its name is then saved along with the number.
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toMatchObject([
    { body: { dpId: 'IN300214' } },
    { body: { pan: 'BKLPK4821M', demat: NEW, dpName: expect.any(String) } },
  ]);
  expect(logEvent.mock.calls.flat()).toEqual([
    { eventName: 'App_KYC_Demat_Verfied' },
    { eventName: 'App_SIkycDematverified' },
  ]);
  await waitOutSheet();
  await waitFor(() => expect(kyc().currentStep).toBe('ADDRESS_VERIFICATION')); // still missing
});

// Three faults hit the participant lookup and two the save itself. After each, the typed number
// must remain and the store must keep the old one.
test.each([
  ['dpList', { body: { success: false, message: 'Unknown' } }, 'Unknown'],
  ['dpList', { body: { success: true, data: [] } }, /unable to fetch demat details/],
  ['dpList', { status: 500 }, 'An error occurred while updating demat details.'],
  ['thirdpartyData', { body: { success: false } }, /unable to update demat details/],
  ['thirdpartyData', { status: 500, body: { message: 'Try later' } }, 'Try later'],
])('%s failing with %j keeps the typed replacement', async (path, fault, toast) => {
  const { sandbox, stored } = await openUnapproved(MEERA, ['demat'], editStep({ step }));
  enter(NEW);
  // Set up after the opening, so that the fault meets the submit's request.
  await sandbox.control('next', { path, ...fault });
  await pressVerify();
  await screen.findByText(toast);
  await waitFor(() => expect(verify()).toBeEnabled());
  expect(input(CONFIRMATION)).toHaveDisplayValue(NEW);
  expect(kyc().tpdData?.demat).toBe(stored);
});

test('a rejected number must be replaced, and a failed reload does not ask again', async () => {
  const { sandbox, stored } = await openUnapproved(MEERA, ['demat']);
  expect(screen.getByText(/^Rejected Please link another/)).toBeOnTheScreen();
  expect(screen.getByText(NEW_REQUIRED)).toBeOnTheScreen();
  expect(input(CONFIRMATION)).toHaveDisplayValue('');
  // The two fields now match, but Verify stays disabled because the rejected number is still the
  // one entered.
  type(CONFIRMATION, stored);
  expect(verify()).toBeDisabled();

  enter(NEW);
  // A failing getPans must not hold the user on the step: the sheet still appears and the flow
  // reaches SUBMIT_KYC.
  await sandbox.control('next', { path: 'getPans', status: 500 });
  await pressVerify();
  await waitOutSheet();
  await waitFor(() => expect(kyc().currentStep).toBe('SUBMIT_KYC'));
});

test.each([
  ['an NRI', 'non_resident_individual'],
  ['a former NRI', 'resident_individual'],
])(
  '%s replaces a rejected CML; a changed number needs confirming',
  async (_, residentialStatus) => {
    const { sandbox } = await openUnapproved(ARJUN, ['cml'], undefined, { residentialStatus });
    // With only the CML rejected, the untouched number needs no confirming, and Verify waits for
    // the upload alone.
    expect(input(CONFIRMATION)).toBeDisabled();
    expect(verify()).toBeDisabled();
    pickNext();
    fireEvent.press(screen.getByRole('button', { name: 'Replace Upload CML' }));
    await waitFor(() => expect(verify()).toBeEnabled());

    type(NUMBER, NEW);
    // Verify can be pressed here, since a rejected CML skips the button's comparison of the
    // numbers. validateForm then stops the submit, first for an empty confirmation and next for
    // 'IN3'.
    await pressVerify();
    expect(screen.getByText('Confirm your demat number')).toBeOnTheScreen();
    type(CONFIRMATION, 'IN3');
    await pressVerify();
    // Neither attempt got as far as the participant lookup.
    expect(sandbox.requests.filter(({ url }) => url.href.includes('dpList'))).toEqual([]);
    type(CONFIRMATION, NEW);
    await pressVerify();
    await screen.findByText('Demat Account verified');
    expect(kyc().tpdData?.demat).toBe(NEW);
  },
);

test('editing without a change moves on without a request', async () => {
  const { sandbox, stored } = await openUnapproved(MEERA, [], editStep({ step }));
  // The extra character goes beyond the 16 allowed and is dropped, so the number still equals the
  // stored one and Verify just leaves the step.
  type(NUMBER, `${stored}9`);
  await pressVerify();
  expect(kyc().currentStep).toBe('SUBMIT_KYC');
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toEqual([]);
});

test.each([
  ['complete', []],
  ['rejected for another step', ['bank']],
])('an edited number of a KYC that is %s has to be confirmed', async (_, rejectedTypes) => {
  await openUnapproved(MEERA, rejectedTypes, editStep({ step }));
  type(NUMBER, NEW);
  expect(verify()).toBeDisabled();
  type(CONFIRMATION, NEW);
  await pressVerify();
  await screen.findByText('Demat Account verified');
  // The store holds the new number by now. The message would return if the step took that for the
  // number to be replaced.
  expect(screen.queryByText(NEW_REQUIRED)).toBeNull();

  // The move is already scheduled, and a sign-out has to cancel it.
  markSignOut();
  await waitOutSheet();
  expect(kyc().currentStep).toBe(step);
});

test('the preview is read-only, and its button ends it', async () => {
  await openKyc(MEERA, previewStep({ step }));
  expect(input(NUMBER)).toBeDisabled();
  expect(input('DP Name')).toHaveDisplayValue(kyc().tpdData?.dpName ?? '');
  // For an approved KYC the button dispatches leaveStep, which in a preview leaves no current
  // step.
  await pressVerify();
  expect(kyc().currentStep).toBeNull();
});
