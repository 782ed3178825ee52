/*
 * Runs the bank-proof step of the wizard against a sandbox, from the picker to the upload, the
 * preview and the submission. Pickers, alerts and file copies are mocked, and promises that a test
 * settles by hand hold an upload at a chosen moment. The fake clock moves when a test advances it,
 * though the library's `waitFor` and `findBy` queries advance it too while they wait.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import Toast from 'react-native-toast-message';
import { UserService } from '@/api/UserService';
import { failedUploads } from '@/components/kyc/failedUploads';
import { sendForApproval } from '@/components/kyc/sendForApproval';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { PickedFile } from '@/platform/fileTransfer';
import { copyToCache, releaseFile } from '@/platform/localFile';
import { navigationRef } from '@/platform/navigation';
import { goToStep } from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { pickNext } from '@/testing/pickedFiles';

jest.useFakeTimers();
jest.mock('@/platform/alert');
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));
/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables like this one
 * just when their names begin with `mock`.
 */
let mockPlatform = 'android';
jest.mock('@/platform/platformName', () => ({
  // A getter, so that a test can change the platform after the module has been loaded.
  get platformName() {
    return mockPlatform;
  },
}));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
// The copy passes its file through, and `releaseFile` is a bare mock that records its calls.
jest.mock('@/platform/localFile', () => ({
  ...require('@/platform/localFile.web'),
  copyToCache: jest.fn(async (file) => file),
  releaseFile: jest.fn(),
}));
beforeEach(() => {
  // Clears recorded calls but keeps implementations, so the mocked copy goes on working.
  jest.clearAllMocks();
  mockPlatform = 'android';
});

const openSlot = () => openKyc('9000000002', goToStep({ step: 'BANK_PROOF' }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('opens one picker for a double press, and a cancel changes nothing', async () => {
  await openSlot();
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  // Both presses share one `act`, so the second comes before the button can be rendered as
  // disabled.
  await act(async () => {
    press('Browse');
    press('Browse');
  });
  expect(getDocumentAsync).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Browse' })).toBeEnabled();
});

test('a file that the server lists late is awaited', async () => {
  const { sandbox } = await openSlot();
  // The next two lists lack the new file, so the upload has to be followed by a repeated query.
  await sandbox.control('next', { path: 'getUserDocsWithPan', times: 2, body: { data: [] } });
  pickNext();
  press('Browse');
  await screen.findByText('Uploading...');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await screen.findByRole('button', { name: 'Preview', disabled: false });
});

test('an iPhone asks where the document is, and a photo counts as uploading while it loads', async () => {
  mockPlatform = 'ios';
  const { sandbox } = await openSlot();
  const choose = async (source: string) => {
    press('Browse');
    fireEvent.press(await screen.findByText(source));
    // Lets timers between the choice and the picker run out.
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await choose('Choose from Files');
  expect(getDocumentAsync).toHaveBeenCalledTimes(1);

  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await choose('Choose from Gallery');
  expect(screen.getByRole('button', { name: 'Browse' })).toBeEnabled();

  // The promise stays open until `load` is called, which freezes the moment between the choice of
  // a photo and its arrival.
  let load = (_: ImagePickerResult) => {};
  const photo = new Promise<ImagePickerResult>((resolve) => {
    load = resolve;
  });
  jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(photo);
  await choose('Choose from Gallery');
  expect(screen.getByText('Uploading...')).toBeOnTheScreen();
  const file = new File([Uint8Array.of(0xff, 0xd8, 0xff)], 'IMG_1.jpg');
  const asset = { uri: 'file:///IMG_1.jpg', mimeType: 'image/jpeg', file, width: 1, height: 1 };
  load({ canceled: false, assets: [asset] });
  await screen.findByRole('button', { name: 'Preview', disabled: false });
  expect(sandbox.requests.some(({ url }) => url.href.includes('uploadDocs'))).toBe(true);
});

test.each([true, false])(
  'a document that a cloud sends late counts as uploading, and arrives: %s',
  async (arrives) => {
    await openSlot();
    // There has to be an earlier file, since the test is about a replacement.
    pickNext('earlier.pdf');
    press('Browse');
    await screen.findByRole('button', { name: 'Replace', disabled: false });
    let finish = () => {};
    jest.mocked(copyToCache).mockImplementationOnce(
      (file) =>
        new Promise<PickedFile>((resolve, reject) => {
          finish = () => (arrives ? resolve(file) : reject(new Error('No network')));
        }),
    );
    pickNext();
    press('Replace');
    await screen.findByText('Uploading...');
    finish();
    await screen.findByRole('button', { name: 'Replace', disabled: false });
    if (!arrives) screen.getByText('Something went wrong, unable to upload the document!');
    // A failed replacement is recorded, as the earlier document is still the one in the slot.
    expect(await failedUploads.findReplaced()).toEqual(arrives ? [] : ['Bank Proof']);
  },
);

// The first file is refused for its content. The others are refused by the server, whose message
// is shown if it sends one, and a general text if not.
test.each([
  ['%PDF- /Encrypt', {}, 'Password-protected PDF files are not allowed.'],
  ['%PDF-', { success: false, error: 'The store is full.' }, 'The store is full.'],
  ['%PDF-', { success: false }, 'Something went wrong, unable to upload the document!'],
])('a refused file leaves the slot empty: %s %j', async (content, body, message) => {
  const { sandbox } = await openSlot();
  await sandbox.control('next', { path: 'uploadDocs', body });
  pickNext('scan.pdf', content);
  press('Browse');
  await screen.findByText(message);
  expect(await screen.findByRole('button', { name: 'Browse', disabled: false })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  expect(releaseFile).toHaveBeenCalledWith(expect.objectContaining({ name: 'scan.pdf' }));
});

test('a thumbnail that failed stops loading, and comes with the next preview', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox } = await openSlot();
  // Two failures use up the thumbnail's download and the first press on Preview, and the second
  // press gets the file.
  await sandbox.control('next', { path: 'downloadDocs', status: 500, times: 2 });
  // Padded to 2048 bytes, which the row shows as 2 KB.
  pickNext('scan.pdf', '%PDF-'.padEnd(2048));
  press('Browse');
  await screen.findByText('Bank proof uploaded successfully!');
  await screen.findByText('Document uploaded');

  press('Preview');
  await screen.findByText('Failed to download the document');
  await screen.findByRole('button', { name: 'Preview', disabled: false });
  press('Preview');
  await screen.findByText('2 KB', { includeHiddenElements: true });
});

test.each([true, false])(
  'an upload outlives the wizard, and a submission waits for its success: %s',
  async (success) => {
    const { sandbox } = await openSlot();
    pickNext('earlier.pdf');
    press('Browse');
    await screen.findByRole('button', { name: 'Preview', disabled: false });
    let finish = () => {};
    const upload = new Promise<{ success: boolean }>((resolve) => {
      finish = () => resolve({ success });
    });
    // Holds the replacement's upload open until `finish` is called, across the closing and
    // reopening of the wizard.
    jest.spyOn(UserService, 'uploadUserDoc').mockReturnValueOnce(upload);
    pickNext();
    press('Replace');
    await screen.findByText('Uploading...');
    press('Close KYC');
    press('Yes');
    await waitFor(() => expect(screen.queryByText('Uploading...')).toBeNull());
    // Not awaited, because it is to stay pending while the upload does.
    void sendForApproval();
    const isSent = () => sandbox.requests.some(({ url }) => url.href.includes('processUserDoc'));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(isSent()).toBe(false);

    // The reopened wizard has to know of the upload that the closed one began.
    await act(async () => navigationRef.navigate('UserKyc'));
    await screen.findByText('Uploading...');
    expect(screen.getByRole('button', { name: 'Replace' })).toBeDisabled();
    finish();
    if (success) await waitFor(() => expect(isSent()).toBe(true));
    else {
      // After a failure the user is asked, and nothing is submitted at this point.
      const question = ['An upload has failed', expect.stringContaining('Bank Proof')];
      await waitFor(() =>
        expect(jest.mocked(showAlert).mock.lastCall?.slice(0, 2)).toEqual(question),
      );
    }
    expect(isSent()).toBe(success);
    expect(screen.queryByText('Uploading...')).toBeNull();
  },
);

test('an upload that ends after a sign-out is not reported or stored', async () => {
  const { sandbox } = await openSlot();
  const showToast = jest.spyOn(Toast, 'show');
  jest.spyOn(UserService, 'uploadUserDoc').mockImplementationOnce(async () => {
    // Signs out while the upload is under way, so its success arrives for an ended session.
    markSignOut();
    return { success: true };
  });
  // Drops the requests from opening the slot. The upload itself is mocked and doesn't reach the
  // sandbox, so the list must stay empty.
  sandbox.requests.length = 0;
  pickNext();
  press('Browse');
  // The release of the file serves as the sign that the upload has ended, after which the absence
  // of requests and toasts can be checked.
  await waitFor(() => expect(releaseFile).toHaveBeenCalled());
  expect(sandbox.requests).toEqual([]);
  expect(showToast).not.toHaveBeenCalled();
});
