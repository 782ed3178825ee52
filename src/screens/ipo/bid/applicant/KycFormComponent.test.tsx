/*
 * Tests the applicant form against a sandbox server, from the typed text to the requests sent and
 * the call of onNext. openForm signs a user in, loads the stored details, renders the form and
 * returns ways to inject faults, change props and read the request bodies. Time is faked, so
 * delays added by slowDown pass only when a test advances the clock. The helpers find fields and
 * buttons by their accessible labels, so a changed label breaks the tests.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { UserService } from '@/api/UserService';
import { markSignOut } from '@/http/signOutWatch';
import { clearClipboard } from '@/platform/clipboard';
import { ToastHost } from '@/platform/toast';
import { startSandboxAs } from '@/testing/sandbox';
import { ThemeProvider } from '@/theme/ThemeContext';
import { KycFormComponent } from './KycFormComponent';

// Replaces the clipboard module, so that the last test can count the calls of clearClipboard.
jest.mock('@/platform/clipboard');

type Props = Partial<ComponentProps<typeof KycFormComponent>>;

const NEW_USER = '9000000001';
const APPROVED_USER = '9000000003';
const PAN = 'ABCPI1234K';
const STRANGERS_PAN = 'ABCPD1234E';
const DEMAT = '1208160012345678';
const PARTICIPANT = 'Zenbridge Securities';
const PAN_CHECK = 'getUserNameFromPan';
const DEMAT_CHECK = 'dpList/validate';
const SAVE = 'users/thirdpartyData';
const PAN_FAILED = 'Something went wrong, unable to validate the PAN.';
const DEMAT_FAILED = 'Something went wrong, unable to validate the DEMAT.';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const storedDetails = async () => (await UserService.getThirdPartyData()).data.data;

/**
 * A fault is set after the stored details are read and before the form is rendered, so that
 * reading can't use it up and the form's first check can meet it.
 */
async function openForm(phone: string, props: Props = {}, fault?: object) {
  const sandbox = await startSandboxAs(phone);
  const userDetails = await storedDetails();
  if (fault) await sandbox.control('next', fault);
  const onNext = jest.fn();
  // Later spreads win: a test's props replace the defaults, and the changes given to update
  // replace both. This is how an explicit undefined for userDetails hides the loaded details.
  const form = (changes?: Props) => (
    <ThemeProvider>
      <KycFormComponent
        userDetails={userDetails}
        currentUpiId=""
        typed={{}}
        onType={jest.fn()}
        userApproved={phone === APPROVED_USER}
        isOnlineMode
        onNext={onNext}
        setCurrentStep={jest.fn()}
        scrollToTop={jest.fn()}
        scrollToNameRef={jest.fn()}
        fullNameRef={null}
        {...props}
        {...changes}
      />
      <ToastHost />
    </ThemeProvider>
  );
  render(form());
  return {
    onNext,
    inject: (next: object) => sandbox.control('next', next),
    update: (changes: Props) => screen.rerender(form(changes)),
    // Returns the bodies of the requests whose path ends this way. For the save path just POST
    // counts, so that reading the stored details isn't taken for a save.
    sent: (path: string) =>
      sandbox.requests
        .filter(
          ({ url, method }) => url.pathname.endsWith(path) && (path !== SAVE || method === 'POST'),
        )
        .map(({ body }) => body),
  };
}

/** Delays the responses on a fake timer; the sandbox's own delay runs on a real one. */
function slowDown(path: string, ms: number) {
  // The real request is sent and answered first and the answer is then held back, so the server
  // has already acted while the form still waits. Calls to other paths aren't delayed.
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    const url = input instanceof Request ? input.url : String(input);
    if (url.includes(path)) await new Promise((resolve) => setTimeout(resolve, ms));
    return response;
  };
}

const field = (label: string) => screen.getByLabelText(label);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The async variant also lets promises settle between timers, and act applies the state changes
 * that follow.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const untilIdle = () =>
  waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).not.toBeBusy());

async function next() {
  press('Next');
  await untilIdle();
}

function typeDemat(demat: string) {
  type('Demat Number', demat);
  type('Re-enter Demat Number', demat);
}

/**
 * Types the PAN in lower case, which the field must turn into capitals, then waits for the
 * holder's name and the participant, so both checks have ended when it returns.
 */
async function fillIn() {
  type('PAN Number', PAN.toLowerCase());
  typeDemat(DEMAT);
  type('UPI Id', 'ananya');
  await screen.findByDisplayValue('Ananya Iyer');
  await screen.findByText(PARTICIPANT);
}

test("a new user's details are checked, saved once and handed on", async () => {
  const { onNext, sent } = await openForm(NEW_USER);
  await next();
  expect(screen.getAllByRole('alert')).toHaveLength(4);

  await fillIn();
  expect(screen.queryByRole('alert')).toBeNull();
  expect(field('Full Name')).toBeDisabled();
  press('UPI handle: @ybl');
  fireEvent.press(screen.getByRole('radio', { name: '@oksbi' }));
  // The form is still saving when next presses the button again below. The single save expected
  // further down shows that this second press adds none.
  press('Next');
  expect(field('UPI Id')).toBeDisabled();
  await next();

  expect(onNext.mock.calls).toEqual([[{ upiId: 'ananya@oksbi' }]]);
  // The check gets the first eight characters of the demat number, while the save gets all
  // sixteen.
  expect(sent(DEMAT_CHECK)).toMatchObject([{ dpId: '12081600' }]);
  expect(sent(SAVE)).toMatchObject([{ pan: PAN, name: 'Ananya Iyer', demat: DEMAT }]);
  expect(sent('processUser')).toHaveLength(1);
  expect(await storedDetails()).toMatchObject({ pan: PAN, demat: DEMAT });
});

test('a changed PAN or demat number is never saved on the former result', async () => {
  const { onNext, sent } = await openForm(NEW_USER);
  await fillIn();
  // The first field still holds the valid number here, so the two differ. Typing the same text
  // into it makes them equal, and the error then comes from the server's check.
  type('Re-enter Demat Number', '9908160012345678');
  expect(screen.getByText('Demat Number does not match.')).toBeOnTheScreen();
  type('Demat Number', '9908160012345678');
  await next();
  expect(screen.getByText('No depository participant has this demat number.')).toBeOnTheScreen();

  typeDemat(DEMAT);
  type('PAN Number', 'AGTPN6037Q');
  await next();
  expect(screen.getByText('PAN is already linked to another account')).toBeOnTheScreen();
  // The name found for the former PAN must go too, or it would stand beside a PAN it doesn't
  // belong to.
  expect(field('Full Name')).toHaveDisplayValue('');
  expect(sent(SAVE)).toEqual([]);
  expect(onNext).not.toHaveBeenCalled();
});

test('Next waits for a running check, but does not save a name that the user has not seen', async () => {
  const { onNext, sent } = await openForm(NEW_USER);
  await fillIn();
  // Slowed down after fillIn, so just the check of the second PAN takes 5000 ms: it still runs
  // after 2000 and ends after 3000 more.
  slowDown(PAN_CHECK, 5000);
  type('PAN Number', STRANGERS_PAN);
  press('Next');
  await wait(2000);
  expect(screen.getByRole('button', { name: 'Next' })).toBeBusy();
  await wait(3000);
  await screen.findByText(/Please check it and press Next/);
  expect(field('Full Name')).toHaveDisplayValue('Devika Deshmukh');
  // One check came from fillIn and one from the changed PAN; pressing Next waited for the latter
  // and didn't start a third.
  expect(sent(PAN_CHECK)).toHaveLength(2);
  expect(sent(SAVE)).toEqual([]);

  // The name is on screen by now, so this press accepts it.
  await next();
  expect(onNext).toHaveBeenCalledTimes(1);
});

test.each([
  [PAN_CHECK, { status: 500 }, PAN_FAILED],
  [PAN_CHECK, { body: { success: true, data: { full_name: 'Tara Menon' } } }, 'Invalid PAN'],
  [DEMAT_CHECK, { status: 500 }, DEMAT_FAILED],
  [DEMAT_CHECK, { body: { success: true, data: [{ dpId: '12081600' }] } }, DEMAT_FAILED],
])('after %s gave %j, the field says so and Next checks again', async (path, fault, message) => {
  // The fault covers two requests: the check made on opening and the one made by the first Next.
  // The second Next meets a working server and goes on.
  const { onNext } = await openForm('9000000008', {}, { path, times: 2, ...fault });
  await screen.findByText(message);
  await next();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(onNext).not.toHaveBeenCalled();

  await next();
  expect(onNext).toHaveBeenCalledWith({ upiId: 'tara@ybl' });
  expect(field('PAN Number')).toBeDisabled();
  expect(field('Demat Number')).toBeDisabled();
});

test('an approved user goes on without a PAN check or a save; offline, without a UPI field', async () => {
  const { onNext, sent } = await openForm(APPROVED_USER, { isOnlineMode: false });
  expect(screen.queryByLabelText('UPI Id')).toBeNull();
  expect(field('PAN Number')).toBeDisabled();
  await next();
  expect(onNext).toHaveBeenCalledWith({ upiId: 'meera@ybl' });
  expect([...sent(PAN_CHECK), ...sent(SAVE), ...sent('processUser')]).toEqual([]);
});

test('details that arrive late neither replace nor lock what has been typed', async () => {
  // With no details yet the form starts empty. The later update fills the PAN, which is untouched,
  // but must leave the four typed digits alone.
  const { update } = await openForm(NEW_USER, { userDetails: undefined });
  type('Demat Number', '1208');
  update({ userDetails: { pan: PAN, demat: DEMAT } });
  await screen.findByDisplayValue('Ananya Iyer');
  expect(field('PAN Number')).toHaveDisplayValue(PAN);
  expect(field('Demat Number')).toHaveDisplayValue('1208');
  expect(field('Demat Number')).toBeEnabled();
});

test.each([
  [{ path: SAVE, body: { success: false } }, 'Something went wrong, unable to save user details.'],
  [{ path: SAVE, body: { success: false, msg: 'Not now.' } }, 'Not now.'],
  [{ path: 'processUser', status: 503, body: { message: 'Try later.' } }, 'Try later.'],
])('%j shows a toast, and Next saves again', async (fault, message) => {
  const { onNext, inject, sent } = await openForm(NEW_USER);
  await fillIn();
  // Injected after the checks have ended, so that the fault meets the save or the processing that
  // follows it.
  await inject(fault);
  await next();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(onNext).not.toHaveBeenCalled();

  await next();
  // Two saves are expected even where processing failed, because a retry repeats both requests.
  expect(sent(SAVE)).toHaveLength(2);
  expect(onNext).toHaveBeenCalledTimes(1);
});

test.each([
  ['PAN check', PAN_CHECK],
  ['demat check', DEMAT_CHECK],
  ['save', SAVE],
])('while the %s hangs, another press of Next sends it again', async (_, path) => {
  const { onNext, sent } = await openForm(NEW_USER);
  await fillIn();
  // Kept so that the server can answer at normal speed again later in the test.
  const send = globalThis.fetch;
  slowDown(path, 10 * 60_000);
  // Removing and restoring a character makes the form check both numbers again, now through the
  // slowed fetch.
  type('PAN Number', PAN.slice(1));
  type('PAN Number', PAN);
  type('Demat Number', DEMAT.slice(1));
  type('Demat Number', DEMAT);
  await wait(1_000);
  press('Next');
  // The form gives up 15 seconds after the press: at 14 the fields are still locked, and one
  // second later the message is there.
  await wait(14_000);
  expect(field('UPI Id')).toBeDisabled();
  await wait(1_000);
  expect(screen.getByText(/taking longer than usual/)).toBeOnTheScreen();
  // Counted before the retry, since the number of earlier requests differs by case; the retry must
  // add exactly one.
  const count = sent(path).length;

  globalThis.fetch = send;
  await next();
  expect(sent(path)).toHaveLength(count + 1);
  expect(onNext).toHaveBeenCalledTimes(1);
});

test('a slow save does not overwrite the details that are saved after it', async () => {
  const { onNext, sent } = await openForm(NEW_USER);
  await fillIn();
  // The first save is answered after 20 seconds but the form gives up after 15, which leaves time
  // to enter and save another number.
  slowDown(SAVE, 20_000);
  press('Next');
  await wait(15_000);
  typeDemat('1208160012345679');
  await screen.findByText(PARTICIPANT);
  press('Next');
  await wait(30_000);
  expect(onNext).toHaveBeenCalledTimes(1);
  const former = { demat: DEMAT };
  const newer = { demat: '1208160012345679' };
  // The third request comes from the first save: when it ends at last, it finds newer details and
  // sends them again, in case it had overwritten them. Its own submission was given up, so onNext
  // is called once.
  expect(sent(SAVE)).toMatchObject([former, newer, newer]);
});

test.each([
  ['the form is gone', () => screen.unmount()],
  ['a sign-out', markSignOut],
])('a save that ends after %s hands nothing on', async (_, leave) => {
  const { onNext, sent } = await openForm(NEW_USER);
  await fillIn();
  slowDown(SAVE, 5000);
  press('Next');
  // The save must be under way before the user leaves; otherwise the test would pass without a
  // late answer.
  await waitFor(() => expect(sent(SAVE)).toHaveLength(1));
  leave();
  await wait(10_000);
  expect(onNext).not.toHaveBeenCalled();
});

test('the demat number is hidden outside its field, and cannot be pasted into the second', async () => {
  await openForm(NEW_USER);
  // The cover is hidden from screen readers, so the query has to include hidden elements. Four
  // typed characters give four dots.
  const dots = () => screen.queryByText('••••', { includeHiddenElements: true });
  fireEvent(field('Demat Number'), 'focus');
  type('Demat Number', '1208');
  expect(dots()).toBeNull();
  fireEvent(field('Demat Number'), 'blur');
  expect(dots()).not.toBeNull();
  expect(clearClipboard).not.toHaveBeenCalled();

  fireEvent(field('Re-enter Demat Number'), 'focus');
  // Focus clears the clipboard once and the selection change once more, hence two calls. The first
  // field must cause none.
  fireEvent(field('Re-enter Demat Number'), 'selectionChange');
  expect(clearClipboard).toHaveBeenCalledTimes(2);
});
