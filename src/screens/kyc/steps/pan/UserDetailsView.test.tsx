/*
 * Drives the whole PAN step against a sandbox server. `fillIn` opens the KYC, enters the details
 * and picks 9 May 1990; the tests then press Verify and watch the requests, fields, toasts and
 * store. A special answer is set with `sandbox.control('next', ...)` before the press that is to
 * receive it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { markSignOut } from '@/http/signOutWatch';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { editStep, goToStep } from '@/store/userKYC/userKYC';
import { chooseOption } from '@/testing/dropdowns';
import { openKyc } from '@/testing/openKyc';
import { PAN_FAILURE } from './panForm';

jest.useFakeTimers();
beforeEach(() => jest.advanceTimersByTime(8000)); // or the previous test's toast shows again

const NAME = 'Full name (as on your PAN card)';
const PAN = 'PAN number';
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const verify = () => screen.getByRole('button', { name: 'Verify' });
const settled = () => waitFor(() => expect(verify()).not.toBeBusy());

async function fillIn(name: string, pan: string) {
  const { sandbox } = await openKyc('9000000001');
  type(NAME, name);
  type(PAN, pan);
  expect(verify()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Date of Birth' }));
  chooseOption(/Select Year/, '1990');
  chooseOption(/Select Month/, 'May');
  fireEvent.press(screen.getByLabelText('9 May 1990'));
  fireEvent.press(screen.getByText('Confirm'));
  // Drops the requests made while opening the KYC, so that `posts` holds only those of the test.
  sandbox.requests.length = 0;
  return { sandbox, posts: () => sandbox.requests.filter(({ method }) => method === 'POST') };
}

test('checks and saves the cleaned details once, then moves on', async () => {
  const { posts } = await fillIn('Devika  Deshmukh', 'abcpd-1234 ex');
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  fireEvent.press(verify());
  // The second press comes while the first check is running and must not add a request.
  fireEvent.press(verify());
  await screen.findByText('PAN verified');
  await act(() => jest.advanceTimersByTimeAsync(1500));

  // The double space, the hyphen, the lower case and the eleventh character are gone, and the date
  // has hyphens in place of slashes.
  const holder = { name: 'Devika Deshmukh', pan: 'ABCPD1234E', dob: '09-05-1990' };
  expect(posts()).toMatchObject([
    { body: { ...holder, product: 'zefBonds' } },
    { body: { ...holder, productName: 'zefBonds' } },
  ]);
  expect(logEvent.mock.calls).toEqual([[{ eventName: 'App_KYC_Pan_Success' }]]);
  expect(store.getState().userKYC.currentStep).toBe('BASIC_DETAILS');
  const speak = AccessibilityInfo.announceForAccessibilityWithOptions;
  const nextStep = 'Step 2 of 6: Help us get to know you better';
  expect(speak).toHaveBeenLastCalledWith(nextStep, expect.anything());
});

test('a short PAN is not sent, and a wrong name is replaced by the one on record', async () => {
  const { sandbox, posts } = await fillIn('Someone Else', 'ABCPD1234');
  screen.getByText('PAN should be 10 characters long');
  // Nine characters leave Verify enabled, since the length message belongs to the PAN field alone.
  // Submitting puts the format error into the form, and that disables the button.
  fireEvent.press(verify());
  screen.getByText('Invalid PAN format');
  expect(verify()).toBeDisabled();
  expect(posts()).toEqual([]);

  type(PAN, 'ABCPD1234E');
  fireEvent.press(verify());
  await screen.findByText(/^This is the name on your PAN card/);
  expect(screen.getByLabelText(NAME)).toHaveDisplayValue('Devika Deshmukh');

  // Neither message has a name in brackets, so it is shown as it is, and the hint from the earlier
  // correction must go. A name error leaves Verify enabled for the next round.
  for (const message of ['Invalid Name', 'Invalid Dob']) {
    const refusal = { success: false, message };
    await sandbox.control('next', { path: 'getUserNameFromPan', body: refusal });
    fireEvent.press(verify());
    await screen.findByText(message);
    expect(screen.queryByText(/^This is the name/)).toBeNull();
    await settled();
  }

  // Opening the calendar clears the date error, and Confirm works at once because the calendar has
  // kept its month and year.
  fireEvent.press(screen.getByRole('button', { name: /Date of Birth/ }));
  fireEvent.press(screen.getByText('Confirm'));
  fireEvent.press(verify());
  await screen.findByText('PAN verified');
});

// If the late answer counted, it would correct the first name, and tick and save the second. A
// single POST is the check without a save.
test.each(['Someone Else', 'Devika Deshmukh'])(
  'the check of %s is ignored once the user has typed on',
  async (name) => {
    const { posts } = await fillIn(name, 'ABCPD1234E');
    fireEvent.press(verify());
    type(PAN, 'ABCPD1234F');
    await settled();
    expect(screen.getByLabelText(NAME)).toHaveDisplayValue(name);
    expect(screen.queryByRole('img', { name: 'Verified' })).toBeNull();
    expect(posts()).toHaveLength(1);
  },
);

test('after a failed save, editing the PAN takes the tick away', async () => {
  const { sandbox } = await fillIn('Devika Deshmukh', 'ABCPD1234E');
  await sandbox.control('next', { path: 'thirdpartyData', body: { success: false } });
  fireEvent.press(verify());
  await screen.findByText(PAN_FAILURE);
  await settled();
  // The check itself passed, so the tick outlasts the failed save until the PAN changes.
  screen.getByRole('img', { name: 'Verified' });
  type(PAN, 'ABCPD1234F');
  expect(screen.queryByRole('img', { name: 'Verified' })).toBeNull();
});

test('a refusal is told to a user who has left', async () => {
  await fillIn('Someone Else', 'ABCPD1234E');
  const button = verify();
  fireEvent.press(screen.getByRole('button', { name: 'Close KYC' }));
  const leave = await screen.findByRole('button', { name: 'Yes' });
  // The check starts just before the user leaves, so its refusal finds the form gone and has to be
  // told in a toast.
  fireEvent.press(button);
  fireEvent.press(leave);
  await screen.findByText('Your PAN was not verified: Invalid Name (Devika Deshmukh)');
});

test.each([false, true])('a failed check has a toast unless signed out: %s', async (signsOut) => {
  const { sandbox } = await fillIn('Devika Deshmukh', 'ABCPD1234E');
  await sandbox.control('next', { path: 'getUserNameFromPan', status: 500 });
  fireEvent.press(verify());
  // Signs out before the answer has come; `checkPan` has been watching since the press.
  if (signsOut) markSignOut();
  await settled();
  expect(screen.queryAllByText(PAN_FAILURE)).toHaveLength(signsOut ? 0 : 1);
});

// The KYC in PREVIEW mode pages on because its status is SUCCESSFUL; EDIT mode is enough by
// itself.
test.each([
  ['EDIT', '9000000001', editStep({ step: 'PAN_VERIFICATION' })],
  ['PREVIEW', '9000000003', goToStep({ step: 'PAN_VERIFICATION' })],
])('pages on in %s mode without a check', async (kycMode, phone, move) => {
  await openKyc(phone, move);
  expect(screen.getByLabelText(PAN)).toBeDisabled();
  fireEvent.press(verify());
  expect(store.getState().userKYC).toMatchObject({ kycMode, currentStep: 'BASIC_DETAILS' });
});
