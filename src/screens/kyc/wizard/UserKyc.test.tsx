import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UserService } from '@/api/UserService';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import {
  editStep,
  goToStep,
  markOutdated,
  previewStep,
  setCurrentStep,
} from '@/store/userKYC/userKYC';
import { openKyc } from '@/testing/openKyc';
import { saveDetails } from '../steps/saveDetails';
import { backAttemptEvent } from './leaveRules';

const QUESTION = /Are you sure you want to miss/;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('an unfinished KYC is left only after a confirmation, and resumes at the address choice', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  await openKyc('9000000002', goToStep({ step: 'ADDRESS_DETAILS' }));
  press('Close KYC');
  press('No');
  expect(NavigationService.getCurrentScreen()).toBe('UserKyc');

  act(() => navigationRef.goBack());
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  press('Yes');
  expect(NavigationService.getCurrentScreen()).toBe('LandingScreen');
  expect(store.getState().userKYC.currentStep).toBe('ADDRESS_VERIFICATION');
  expect(logEvent.mock.calls.map(([{ eventName }]) => eventName)).toEqual([
    'Docvault_Back_From_',
    'Docvault_Back_Continue',
    'Docvault_Back_From_',
    'Docvault_Back_Discontinue',
  ]);
});

test.each([
  ['9000000002', 'BANK_PROOF', 'BANK_PROOF'],
  ['9000000002', 'ADDRESS_DOCUMENTS', 'ADDRESS_VERIFICATION'],
  ['9000000007', 'ADDRESS_DOCUMENTS', 'ADDRESS_DOCUMENTS'], // rejected
] as const)('user %s who leaves %s finds %s the next time', async (phone, step, first) => {
  await openKyc(phone, goToStep({ step }));
  press('Close KYC');
  press('Yes');
  expect(store.getState().userKYC.currentStep).toBe(first);
});

test('who has to prove a refused account finds the proof the next time, also after a rejection', async () => {
  await openKyc('9000000007', editStep({ step: 'BANK_PROOF' }));
  await UserService.verifyBankPennyDrop({
    ...{ accountNumber: '501002120404', ifscCode: 'SAHB0000123' },
    ...{ accountType: 'Savings Account', nameInBank: '' },
  });
  press('Close KYC');
  press('Yes');
  const left = { loading: false, currentStep: 'BANK_PROOF' };
  await waitFor(() => expect(store.getState().userKYC).toMatchObject(left));
});

test('a refused account that is still to be proved is not called under process', async () => {
  const moves = (['BANK_VERIFICATION', 'BANK_PROOF'] as const).map((step) => setCurrentStep(step));
  await openKyc('9000000002', ...moves);
  const bank = () =>
    store.getState().userKYC.steps.find(({ step }) => step === 'BANK_VERIFICATION')?.status;
  expect(bank()).toBe('COMPLETED');
  press('Close KYC');
  press('Yes');
  await waitFor(() => expect(bank()).not.toBe('COMPLETED'));
});

test('opened right after a start, it loads the KYC without waiting for home', async () => {
  await openKyc('9000000002', markOutdated());
  expect(await screen.findByText('Step 3 of 6')).toBeOnTheScreen();
});

test('opened again during a save, it shows no step that the save would take away', async () => {
  const { sandbox } = await openKyc('9000000002');
  press('Close KYC');
  press('Yes');
  await sandbox.control('next', { path: 'thirdpartyData', delay: 2000 });
  const saving = saveDetails({ income: '1' }, '');
  await act(async () => navigationRef.navigate('UserKyc'));
  expect(screen.queryByText('Step 3 of 6')).toBeNull();
  await act(() => saving);
  expect(await screen.findByText('Step 3 of 6')).toBeOnTheScreen();
});

test('a profile that opens above a half-typed step leaves it as it is', async () => {
  await openKyc('9000000002', editStep({ step: 'BANK_VERIFICATION' }));
  const field = () => screen.getByLabelText('Bank account number');
  fireEvent.changeText(field(), '123456789012');
  await act(async () => navigationRef.navigate('Profile'));
  await screen.findByRole('button', { name: 'Complete KYC' });
  await act(async () => navigationRef.goBack());
  expect(field()).toHaveDisplayValue('123456789012');
  expect(store.getState().userKYC.kycMode).toBe('EDIT');
});

test('an abandoned edit does not leave the wizard at the edited step', async () => {
  await openKyc('9000000003', editStep({ step: 'BASIC_DETAILS' }));
  press('Close KYC');
  await waitFor(() => expect(store.getState().userKYC.currentStep).toBeNull());
});

test('a sign-out is not stopped', async () => {
  await openKyc('9000000001');
  await act(async () => NavigationService.reset());
  expect(NavigationService.getCurrentScreen()).toBe('LoginScreen');
});

test.each([
  ['going back', () => navigationRef.goBack()],
  ['the end of the preview', () => store.dispatch(previewStep({}))],
])('an approved KYC is left without a question on %s', async (_, leave) => {
  await openKyc('9000000003', previewStep({ step: 'BASIC_DETAILS' }));
  await act(async () => leave());
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'LandingScreen' }]);
});

test('a failed load does not pass for a KYC that has not been started', async () => {
  const { sandbox } = await openKyc('9000000002');
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  await act(async () => {
    store.dispatch(clearAllReducers());
    await store.dispatch(fetchKYCState());
  });
  expect(screen.queryByText('Step 1 of 6')).toBeNull();
  press('Try again');
  expect(await screen.findByText('Step 3 of 6')).toBeOnTheScreen();
});

test('the event names the screen two below, without parameters that may hold a token', () => {
  const params = { segment: 'fd', session: { token: 'secret' }, uri: 'https://x?token=secret' };
  const stack = [{ name: 'HomeScreen', params }, { name: 'Profile' }, { name: 'UserKyc' }];
  expect(backAttemptEvent(stack)).toEqual({
    eventName: 'Docvault_Back_From_HomeScreen',
    eventData: { segment: 'fd' },
  });
});
