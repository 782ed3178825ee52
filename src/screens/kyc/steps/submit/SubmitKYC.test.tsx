/*
 * Runs the last KYC step inside the whole app, against a sandbox that answers its requests and
 * records them. `openStep` puts the wizard above two landing screens; a test then queues the
 * answers it needs, presses buttons by name and moves the clock. The order matters: an answer has
 * to be queued before the action that asks for it. The outcome is read from the screen, the
 * recorded requests, the store or the names on the navigation stack.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { markSignOut } from '@/http/signOutWatch';
import { navigationRef } from '@/platform/navigation';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchKYCState, updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { editStep } from '@/store/userKYC/userKYC';
import { openRoute } from '@/testing/openRoute';

// The delays of the success sheet and the reload pass without real waiting. `wait` moves the clock
// by a set time, and the library's `findBy` queries and `waitFor` also advance it while they poll.
jest.useFakeTimers();

const SUBMISSION = 'processUserDocuments';
const APPROVAL = 'checkpoints/status';
const UNAPPROVED = { path: APPROVAL, body: { success: true, results: { obUserApproved: false } } };
/** Two screens, so that going back twice would show. */
const BELOW = ['LandingScreen', 'LandingScreen'];

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const openReview = () => press('Click here to preview your KYC details');
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Opens the last step with the complete details of an approved user, reported as unapproved. */
async function openStep() {
  // The tests share one store, so what an earlier one left there, such as a finished submission,
  // has to go first.
  store.dispatch(clearAllReducers());
  const { sandbox } = await openRoute('LandingScreen', { as: '9000000003' });
  // Queued before the fetch below, which would otherwise find the user approved.
  await sandbox.control('next', UNAPPROVED);
  await act(() => store.dispatch(fetchKYCState()));
  const routes = [...BELOW, 'UserKyc'].map((name) => ({ name }));
  // Index 2 is the wizard, the last of the three routes, so one step back gives exactly `BELOW`.
  await act(async () => navigationRef.reset({ index: 2, routes }));
  await screen.findByRole('button', { name: 'Submit' });
  await wait(500); // the progress bar fills
  return sandbox;
}

async function submit() {
  press('Submit');
  await screen.findByText('KYC Submitted');
}

test('a refusal closes the review, and a double tap then submits once', async () => {
  const sandbox = await openStep();
  await sandbox.control('next', { path: SUBMISSION, body: { success: false, msg: 'Try later.' } });
  openReview();
  await screen.findByText('AGTPN6037Q');
  press('Submit KYC');
  await screen.findByText('Try later.');
  // The section title exists only in the review, so its absence shows that the refusal closed the
  // page.
  await waitFor(() => expect(screen.queryByText('PAN Details')).toBeNull());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());

  // Forgets the refused submission, so that the count below covers just the double tap.
  sandbox.requests.length = 0;
  // `submit` presses the same button again with no wait between, which makes this the first half
  // of the double tap.
  press('Submit');
  await submit();
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
  expect(sandbox.requests.filter(({ url }) => url.href.includes(SUBMISSION))).toHaveLength(1);
  // Lets the reload and the leaving, due within 2500 ms, finish inside this test.
  await wait(3000);
});

test('a rejection that is about no step shows its reason, and can be submitted again', async () => {
  const sandbox = await openStep();
  const rejectRemarks = [{ type: 'signature', remarks: 'Your signatures differ.' }];
  await sandbox.control('next', UNAPPROVED);
  await sandbox.control('next', {
    path: 'getPans',
    body: { success: true, data: [{ rejectRemarks }] },
  });
  await act(() => store.dispatch(fetchKYCState()));
  await screen.findByText(/^Your signatures differ./);
  openReview();
  await screen.findByRole('button', { name: 'Edit Bank Account' });
  press('Close review');
  await submit();
});

test('a pencil reopens its step for editing', async () => {
  await openStep();
  openReview();
  await screen.findByText('PAN Details');
  expect(screen.queryByRole('button', { name: 'Edit PAN Details' })).toBeNull();
  press('Edit Personal Details');
  await wait(500);
  expect(store.getState().userKYC).toMatchObject({ currentStep: 'BASIC_DETAILS', kycMode: 'EDIT' });
});

// The reload starts 1500 ms after the submission, so 2000 ms leave it 500 ms to end in whatever
// way. The hanging one would be answered only at 1500 + 5000 = 6500 ms, so there the limit of 2500
// ms has to end the wait.
test.each([
  ['ends', UNAPPROVED, 2000],
  ['fails', { path: APPROVAL, status: 500 }, 2000],
  ['finds the KYC approved', { path: APPROVAL }, 2000],
  ['hangs', { path: APPROVAL, delay: 5000 }, 2500],
])('the wizard is left once when the reload %s', async (_, fault, leftAfter) => {
  const sandbox = await openStep();
  await sandbox.control('next', fault);
  await submit();
  await wait(leftAfter);
  expect(stack()).toEqual(BELOW);
  // Goes past the late answer of the hanging reload, to 2500 + 5000 = 7500 ms. Leaving a second
  // time would take away one of the landing screens.
  await wait(5000);
  expect(stack()).toEqual(BELOW);
});

test('a wizard that was opened since the submission stays', async () => {
  const sandbox = await openStep();
  await sandbox.control('next', UNAPPROVED);
  await submit();
  // The first wizard is gone after this, and the one opened next is a new screen. The pending
  // submission belongs to the old screen, which is no longer focused, so it must not close the new
  // one.
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.navigate('UserKyc'));
  await wait(3000);
  expect(stack()).toEqual([...BELOW, 'UserKyc']);
});

test('a KYC that was submitted on another page is under review, until a change is saved', async () => {
  const sandbox = await openStep();
  await sandbox.control('next', { ...UNAPPROVED, times: 2 });
  await act(async () => navigationRef.navigate('Profile'));
  fireEvent.press(await screen.findByRole('button', { name: 'Submit KYC' }));
  await screen.findByText('KYC Submitted');
  await waitFor(() => expect(stack()).toEqual([...BELOW, 'UserKyc']));
  await screen.findByRole('heading', { name: 'Your KYC is under review' });
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();

  // Reopening the step is not enough to allow another submission; only the saved change below
  // brings the button back.
  act(() => void store.dispatch(editStep({ step: 'SUBMIT_KYC' })));
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
  await act(() => store.dispatch(updateThirdPartyWithoutKYCFetch({ gender: 'F' })));
  expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();
});

test('a sign-out cancels the reload and the leaving', async () => {
  const sandbox = await openStep();
  await submit();
  sandbox.requests.length = 0;
  // Falls within the 1500 ms before the reload, so no request may follow, and the wizard stays
  // where it is even after the limit of 2500 ms.
  markSignOut();
  await wait(3000);
  expect(sandbox.requests).toEqual([]);
  expect(stack()).toEqual([...BELOW, 'UserKyc']);
});
