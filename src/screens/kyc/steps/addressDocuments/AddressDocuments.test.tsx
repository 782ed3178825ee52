/*
 * Runs the document step against the store and the sandbox, with a mocked file picker. Uploads go
 * through the slots' own buttons, and the tests then check when Next is enabled, which markers are
 * saved and whether leaving the step shows a sheet or reloads the KYC.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/store/store';
import type { KYCDocument } from '@/store/userKYC/kycState';
import { fetchKYCState } from '@/store/userKYC/operations';
import { processRejectedKYC } from '@/store/userKYC/processRejectedKYC';
import { goToStep, updateUserDocs } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { pickNext } from '@/testing/pickedFiles';

jest.useFakeTimers();
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
// The wizard sees Android as its platform, while the two mocks below swap in the web versions of
// the file modules.
jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
jest.mock('@/platform/localFile', () => ({
  ...require('@/platform/localFile.web'),
  releaseFile: jest.fn(),
}));

const OPEN_STEP = goToStep({ step: 'ADDRESS_DOCUMENTS' });
const next = () => screen.getByRole('button', { name: 'Next' });
const currentStep = () => store.getState().userKYC.currentStep;

/**
 * Waits for two things: a new userDocs array in the store, compared by identity, and then an
 * enabled preview button. The array is read before the press, or a quick upload could be missed.
 */
async function upload(slot: string) {
  const { userDocs } = store.getState().userKYC;
  pickNext();
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`(Browse|Replace) ${slot}`) }));
  // A stored document has its preview before the new one has even been picked.
  await waitFor(() => expect(store.getState().userKYC.userDocs).not.toBe(userDocs));
  await screen.findByRole('button', { name: `Preview ${slot}`, disabled: false });
}

test('needs the front and the PAN card, and marks only the address proof as on file', async () => {
  const { sandbox } = await openKyc('9000000002', OPEN_STEP);
  await upload('Back');
  await upload('PAN card');
  expect(next()).toBeDisabled();
  await upload('Front');
  fireEvent.press(next());
  await screen.findByText('Documents uploaded');
  await act(() => jest.advanceTimersByTimeAsync(1500));

  expect(currentStep()).toBe('BANK_VERIFICATION');
  const saves = sandbox.requests.filter(
    ({ method, url }) => method === 'POST' && url.pathname.endsWith('thirdpartyData'),
  );
  // There are two saves for three uploads, since the PAN slot has no upload handler. They follow
  // the upload order, back before front.
  expect(saves).toMatchObject([
    { body: { address_1: 'XXXX', addressDocType: 'address_1', productName: 'zefBonds' } },
    { body: { address: 'XXXX', addressDocType: 'address', productName: 'zefBonds' } },
  ]);
});

const pan: KYCDocument = { type: 'pan', status: 'UPLOADED' };
const front: KYCDocument = { type: 'address', status: 'UPLOADED' };
const rejectedBack: KYCDocument = { type: 'address_1', status: 'REJECTED' };

// An Aadhaar card has a type of its own and doesn't fill the required front. A rejected back
// blocks Next only with a file, hence the two rows that differ in data alone.
test.each<[string, KYCDocument[], boolean]>([
  ['an Aadhaar card from the locker', [pan, { ...front, type: 'aadhaar' }], true],
  ['a rejected front', [pan, { ...front, status: 'REJECTED' }], true],
  ['a rejected back', [pan, front, { ...rejectedBack, data: 'back.pdf' }], true],
  ['a rejected back without a file', [pan, front, rejectedBack], false],
])('whether Next is blocked by %s', async (_, documents, disabled) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The documents are set before the step opens, so they belong to the snapshot it takes on
  // mounting.
  await openKyc('9000000002', updateUserDocs(documents), OPEN_STEP);
  expect(screen.getByRole('button', { name: 'Next', disabled })).toBeTruthy();
});

// The documents equal those at opening and the KYC is neither unfinished nor new, so no sheet is
// shown and no timer has to be advanced.
test('a rejected KYC without a change moves on at once', async () => {
  await openKyc('9000000007', updateUserDocs([pan, front]), OPEN_STEP);
  await act(async () => fireEvent.press(next()));
  expect(currentStep()).toBe('BANK_VERIFICATION');
});

test('a KYC whose only rejected document was replaced on an earlier visit is reloaded', async () => {
  const rejected = processRejectedKYC({}, [], [{ type: 'address' }]);
  // The state of a rejected KYC is given an accepted PAN and front, as if they had been replaced
  // before. The step then sees no change of its own, yet the status must still be fetched again.
  const corrected = fetchKYCState.fulfilled({ ...rejected, userDocs: [pan, front] }, 'id');
  await openKyc('9000000002', fetchKYCState.pending('id'), corrected, OPEN_STEP);
  expect(store.getState().userKYC.kycStatus).toBe('REJECTED');
  fireEvent.press(next());
  await waitFor(() => expect(store.getState().userKYC.kycStatus).toBe('IN_PROGRESS'));
});

test('a rejected KYC is reloaded after a change', async () => {
  const { sandbox } = await openKyc('9000000007', updateUserDocs([pan, front]), OPEN_STEP);
  await upload('Front');
  fireEvent.press(next());
  await screen.findByText('Documents uploaded');
  // Cleared once the sheet is up, so a getPans request found below comes from leaving the step.
  sandbox.requests.length = 0;
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await waitFor(() => expect(currentStep()).not.toBe('ADDRESS_DOCUMENTS'));
  expect(sandbox.requests.some(({ url }) => url.pathname.endsWith('getPans'))).toBe(true);
});

test('Next waits for an upload, and a late list of documents does not undo a newer one', async () => {
  await openKyc('9000000002', OPEN_STEP);
  await upload('Front');
  const send = globalThis.fetch;
  const held: (() => void)[] = [];
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    const isList = (input instanceof Request ? input.url : String(input)).includes(
      'getUserDocsWithPan',
    );
    // Holds back only the first list of documents, the one fetched after the upload of the back.
    // It was answered before the PAN card existed, so it is outdated when released.
    if (isList && held.length === 0) await new Promise<void>((release) => held.push(release));
    return response;
  };
  pickNext();
  fireEvent.press(screen.getByRole('button', { name: 'Browse Back' }));
  await waitFor(() => expect(held).toHaveLength(1));
  await upload('PAN card');
  // The front and the PAN card are there by now, so it is the running upload of the back that
  // blocks Next.
  expect(next()).toBeDisabled();

  held[0]?.();
  // If the outdated list had replaced the newer one, the PAN card would be gone and Next would
  // stay disabled.
  await waitFor(() => expect(next()).toBeEnabled());
});
