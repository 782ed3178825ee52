/*
 * Drives the basic-details step through the rendered KYC screen and checks both the requests it
 * sends and the step left in the shared store. Each test opens the flow with openKyc and a step
 * action, then presses answers and the Next button. Timers are faked, so the delayed move after a
 * save happens only as the fake clock advances.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UserService } from '@/api/UserService';
import { HttpError } from '@/http/HttpError';
import { markSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { editStep, goToStep } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';

jest.useFakeTimers();

const ROHIT = '9000000002';
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const next = () => screen.getByRole('button', { name: 'Next' });
/**
 * The sheet's text shows that the save has succeeded. Advancing the clock before that would use up
 * the time before the move is even scheduled.
 */
const stepAfterSheet = async () => {
  await screen.findByText('Basic details updated');
  await act(() => jest.advanceTimersByTimeAsync(1500));
  return store.getState().userKYC.currentStep;
};

test('needs all three answers, keeps them after a failed save, and saves them once', async () => {
  const { sandbox } = await openKyc('9000000001', goToStep({ step: 'BASIC_DETAILS' }));
  choose('Female');
  choose('₹5L - 10L');
  expect(next()).toBeDisabled();
  choose('Indian resident');

  await sandbox.control('next', { path: 'thirdpartyData', body: { success: false } });
  fireEvent.press(next());
  await screen.findByText('Something went wrong, unable to verify details.');
  await waitFor(() => expect(next()).toBeEnabled());
  // Drops the requests of the opening and the failed save, so that only the retry is counted
  // below.
  sandbox.requests.length = 0;
  fireEvent.press(next());
  // This press arrives while the first is still submitting, and must not add a second POST.
  fireEvent.press(next());
  // The answers are locked during the save, so this press is ignored and the body below still has
  // the resident value.
  choose('NRI');
  expect(screen.getByRole('radio', { name: 'Indian resident' })).toBeChecked();

  expect(await stepAfterSheet()).toBe('ADDRESS_VERIFICATION');
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toMatchObject([
    { body: { gender: 'F', income: '3', residentialStatus: 'resident_individual' } },
  ]);
});

test('a lost connection is not taken for a fault of the details', async () => {
  await openKyc(ROHIT, goToStep({ step: 'BASIC_DETAILS' }));
  const save = jest.spyOn(UserService, 'updateThirdPartyData');
  save.mockRejectedValueOnce(new HttpError('network'));
  fireEvent.press(next());
  await screen.findByText('Unable to connect. Please check your connection and try again.');
});

// NRI makes needsCml true, which gives the move an explicit target. The other answer leaves the
// target to moveLater.
test.each([
  ['NRI', 'LINK_DEMAT'],
  ['Others', 'ADDRESS_VERIFICATION'],
])('changing an answer to %s leads to %s', async (answer, step) => {
  await openKyc(ROHIT, editStep({ step: 'BASIC_DETAILS' }));
  choose(answer);
  fireEvent.press(next());
  expect(await stepAfterSheet()).toBe(step);
});

test('editing without a change moves on at once', async () => {
  const { sandbox } = await openKyc(ROHIT, editStep({ step: 'BASIC_DETAILS' }));
  sandbox.requests.length = 0;
  // No clock is advanced here: an unchanged form leaves through leaveStep, without the sheet or
  // its delay.
  await act(async () => fireEvent.press(next()));
  expect(store.getState().userKYC.currentStep).toBe('ADDRESS_VERIFICATION');
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toEqual([]);
});

test('a sign-out during the success sheet cancels the move', async () => {
  await openKyc(ROHIT, goToStep({ step: 'BASIC_DETAILS' }));
  fireEvent.press(next());
  await screen.findByText('Basic details updated');
  markSignOut();
  expect(await stepAfterSheet()).toBe('BASIC_DETAILS');
});

test('a late move does not pull the user away from another step', async () => {
  await openKyc(ROHIT, goToStep({ step: 'BASIC_DETAILS' }));
  fireEvent.press(next());
  await screen.findByText('Basic details updated');
  // The pending move belongs to BASIC_DETAILS, so it has to lapse once another step is current.
  act(() => void store.dispatch(goToStep({ step: 'BANK_VERIFICATION' })));
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(store.getState().userKYC.currentStep).toBe('BANK_VERIFICATION');
});
