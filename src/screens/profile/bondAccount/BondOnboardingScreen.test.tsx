import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { navigationRef } from '@/platform/navigation';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';

jest.useFakeTimers();
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('@/platform/fileTransfer', () => require('@/platform/fileTransfer.web'));
jest.mock('@/platform/localFile', () => ({
  ...require('@/platform/localFile.web'),
  releaseFile: jest.fn(),
}));

const ANANYA = '9000000001';
const SANA = '9000000007';

type DocType = NonNullable<RouteParams['BondOnboardingScreen']>['docType'];

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

async function openForm(as: string, docType: DocType) {
  const { sandbox } = await openRoute('BondOnboardingScreen', { as, params: { docType } });
  fireEvent.press(await screen.findByRole('button', { name: 'Edit' }));
  const saved = () =>
    sandbox.requests.findLast(
      ({ url, method }) => method === 'POST' && url.pathname.endsWith('thirdpartyData'),
    )?.body;
  return { sandbox, saved };
}

test('a PAN is saved with the name of its own holder and a date that was picked', async () => {
  const { sandbox, saved } = await openForm(ANANYA, 'pan');
  await sandbox.control('next', { path: 'getUserNameFromPan', delay: 200 });
  type('PAN', 'abcpd1234e'); // Devika Deshmukh's
  type('PAN', 'NEWPA1234N');
  expect(await screen.findByText('Ananya Iyer')).toBeOnTheScreen();

  await press('Income, Select');
  choose('1-5 lakhs');
  await press('Gender, Select');
  choose('Female');
  expect(button('Next')).toBeDisabled();
  await press('DOB, Select');
  await press('Confirm'); // today, where the calendar opens
  expect(button('Next')).toBeDisabled();
  await press(/^DOB/);
  await press(/choose another/);
  await press('1995');
  await press('February');
  await press('28 February 1995');
  await press('Confirm');

  await sandbox.control('next', { path: 'thirdpartyData', delay: 100 });
  await press('Next');
  await press('Gender, Female');
  choose('Others');
  expect(await screen.findByText('PAN has been validated successfully')).toBeOnTheScreen();
  expect(saved()).toMatchObject({
    pan: 'NEWPA1234N',
    name: 'Ananya Iyer',
    dob: '1995-02-28',
    gender: 'F',
  });
  expect(button('Gender, Others')).toBeOnTheScreen();
});

test('a demat number is saved with its own participant only', async () => {
  const { sandbox, saved } = await openForm(SANA, 'demat');
  await screen.findByText(/^Verified - /);
  type('Enter DEMAT', 'in300214-12345678');
  expect(button('Link your DEMAT')).toBeDisabled();
  expect(screen.getByText(/does not match/)).toBeOnTheScreen();
  await sandbox.control('next', { path: 'dpList/validate', status: 500 });
  type('Confirm DEMAT', 'IN300214 12345678');
  await screen.findAllByText('Something went wrong, unable to validate the DEMAT.');
  expect(screen.queryByText(/^Verified - /)).toBeNull();
  expect(button('Link your DEMAT')).toBeDisabled();

  type('Confirm DEMAT', '');
  type('Confirm DEMAT', 'IN30021412345678');
  await screen.findByText(/^Verified - /);
  await press('Link your DEMAT');
  await waitFor(() => expect(saved()).toMatchObject({ demat: 'IN30021412345678' }));
});

test('a load does not replace what was typed, not even after a failed save', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, saved } = await openForm(SANA, 'demat');
  type('Enter DEMAT', 'IN30021412345678');
  type('Confirm DEMAT', 'IN30021412345678');
  await screen.findByText(/^Verified - /);
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  await press('Link your DEMAT');
  await screen.findByText('Something went wrong, unable to save your DEMAT details.');
  await act(() => store.dispatch(fetchKYCState()));
  sandbox.requests.length = 0;
  await press('Link your DEMAT');
  await waitFor(() => expect(saved()).toMatchObject({ demat: 'IN30021412345678' }));
});

test('an address keeps its state until another country is picked', async () => {
  const { saved } = await openForm(SANA, 'address');
  await press('Upload Documents Manually');
  expect(button('Enter State, Maharashtra')).toBeOnTheScreen();
  await press('Enter Country, India');
  choose('Nepal');
  expect(screen.getByLabelText('Enter State')).toHaveDisplayValue('');
  expect(saved()).toBeUndefined();
});

test('a refused bank account can be saved with a proof', async () => {
  const { sandbox, saved } = await openForm(SANA, 'bank');
  await sandbox.control('next', { path: 'banks/verify', body: { success: false } });
  await press('Verify');
  expect(await screen.findByText('Sorry!')).toBeOnTheScreen();
  await press('Upload Bank Proof');
  await act(() => jest.advanceTimersByTimeAsync(1000));

  const file = new File(['\x89PNG'], 'cheque.png');
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({
    canceled: false,
    assets: [
      {
        uri: 'blob:cheque',
        fileName: 'cheque.png',
        mimeType: 'image/png',
        file,
        width: 1,
        height: 1,
      },
    ],
  });
  await press('Reupload your bank proof');
  await press('Choose from Gallery');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(await screen.findByText('Bank details saved successfully!')).toBeOnTheScreen();
  expect(saved()).toMatchObject({
    accountType: 'SB',
    bankName: '',
    bankVerified: { status: 'verification under process' },
  });
});

test('details that could not be loaded can be loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox } = await openRoute('LandingScreen', { as: SANA });
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  await act(async () => navigationRef.navigate('BondOnboardingScreen', { docType: 'bank' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Bank account verification failed')).toBeOnTheScreen();

  await sandbox.control('next', { path: 'downloadDocs', status: 500 });
  fireEvent.press(await screen.findByRole('button', { name: 'Bank Proof Preview' }));
  expect(await screen.findByText('Unable to open the document')).toBeOnTheScreen();
});
