import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { markSignOut } from '@/http/signOutWatch';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';
import { startSandboxAs } from '@/testing/sandbox';
import { Profile } from './Profile';

jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const MEERA = '9000000003';
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));
const show = (route: string) => act(async () => NavigationService.navigate(route));
const routeNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const kyc = () => store.getState().userKYC;

afterEach(() => act(() => void store.dispatch(clearSession()))); // stops home's start-up sequence

async function signIn(phone: string, below: 'LandingScreen' | 'HomeScreen' = 'LandingScreen') {
  store.dispatch(clearAllReducers());
  return (await openRoute(below, { as: phone })).sandbox;
}

/** Holds back every request to this path until the returned function is called. */
function holdRequests(path = ''): () => void {
  const send = globalThis.fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    if (url.includes(path)) await released;
    return send(input, init);
  };
  return release;
}

/** Opens the profile of a user who has only the submission left. */
async function openCompleted(below?: 'HomeScreen') {
  const sandbox = await signIn('9000000007', below);
  const body = new FormData();
  body.append('files', new File(['%PDF'], 'statement.pdf', { type: 'application/pdf' }));
  const owner = 'pan=EHWPQ5390L&email=sana.qureshi@mail.example';
  await fetch(`${ZEF_ENDPOINT}users/uploadDocs?type=bank&${owner}`, { method: 'POST', body });
  await show('Profile');
  await button('Submit KYC');
  return sandbox;
}

test.each([
  ['9000000001', 'Start KYC', 'PAN_VERIFICATION'],
  ['9000000002', 'Complete KYC', 'ADDRESS_VERIFICATION'],
  ['9000000007', 'Re-initiate KYC', 'BANK_VERIFICATION'],
])('user %s is led by "%s" to %s', async (phone, label, currentStep) => {
  await signIn(phone);
  await show('Profile');
  await press(label);
  await button('Close KYC');
  expect(kyc()).toMatchObject({ currentStep, kycMode: null });
});

test('an approved user sees their details, and previews a step', async () => {
  store.dispatch(clearAllReducers());
  await startSandboxAs(MEERA);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Profile" component={Profile} />
          <Stack.Screen name="Preview">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await button('Start Investing');
  for (const text of ['Meera Nair', 'MN', 'AGTPN6037Q', '+91 9000000003']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  await press('Preview Bank details');
  const { tpdData, userDocs } = kyc();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Preview',
    params: { tpdData, userDocs, initialStep: 'BANK_VERIFICATION' },
  });
});

test.each([
  ['PAN details', 'BASIC_DETAILS'],
  ['Bank details', 'BANK_VERIFICATION'],
])('"%s" of a completed KYC edits %s until the wizard is left', async (card, currentStep) => {
  await openCompleted();
  await press(`Update ${card}`);
  await button('Close KYC');
  expect(kyc()).toMatchObject({ currentStep, kycMode: 'EDIT' });
  await press('Close KYC');
  await waitFor(() => expect(kyc().kycMode).toBeNull());
});

test('a KYC under review is not offered for submission, even after a look at one of its steps', async () => {
  await signIn('9000000008', 'HomeScreen');
  await show('Profile');
  await button('KYC under review');
  await press('Update Bank details');
  await press('Close KYC');
  await waitFor(() => expect(routeNames()).toEqual(['HomeScreen', 'Profile']));
  await button('KYC under review');
});

describe('loading', () => {
  test('a failure with nothing stored offers a retry, not the start of a KYC', async () => {
    const sandbox = await signIn(MEERA);
    await sandbox.control('next', { path: 'getPans', status: 500 });
    await show('Profile');
    await press('Try again');
    await button('Start Investing');
  });

  test('a failure leaves the stored state on the page', async () => {
    const sandbox = await signIn(MEERA);
    await act(() => store.dispatch(fetchKYCState()));
    await sandbox.control('next', { path: 'getPans', status: 500 });
    await show('Profile');
    await button('Start Investing');
  });

  test('the skeleton can be left', async () => {
    await signIn(MEERA);
    holdRequests();
    await show('Profile');
    await press('Back');
    expect(routeNames()).toEqual(['LandingScreen']);
  });
});

describe('submission', () => {
  const passSheet = async () => {
    await screen.findByText('KYC Submitted');
    await act(async () => jest.advanceTimersByTime(1500));
  };

  test('can be repeated after a refusal, is sent once, and leads home', async () => {
    const sandbox = await openCompleted('HomeScreen');
    await sandbox.control('next', { path: 'processUserDocuments', body: { success: false } });
    await press('Submit KYC');
    await screen.findByText('Something went wrong, unable to process KYC details.');

    sandbox.requests.length = 0;
    const submit = await button('Submit KYC');
    fireEvent.press(submit);
    fireEvent.press(submit);
    await screen.findByText('KYC Submitted');
    fireEvent.press(submit);
    await passSheet();
    await waitFor(() => expect(routeNames()).toEqual(['HomeScreen']));
    const sent = sandbox.requests.filter(({ url }) => url.href.endsWith('processUserDocuments'));
    expect(sent).toHaveLength(1);
  });

  test('goes back to any other screen, even if the reload fails', async () => {
    const sandbox = await openCompleted();
    await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
    await press('Submit KYC');
    await passSheet();
    await waitFor(() => expect(routeNames()).toEqual(['LandingScreen']));
  });

  test('leaves alone a screen that the user has opened during the reload', async () => {
    await openCompleted();
    await press('Submit KYC');
    await screen.findByText('KYC Submitted');
    const release = holdRequests();
    await passSheet();
    await show('GeneralFAQScreen');
    expect(kyc().loading).toBe(true);
    release();
    await waitFor(() => expect(kyc().loading).toBe(false));
    expect(routeNames()).toEqual(['LandingScreen', 'Profile', 'GeneralFAQScreen']);
  });

  test('updates the next step of a user who is back on home before the response', async () => {
    await openCompleted('HomeScreen');
    const release = holdRequests('processUserDocuments');
    await press('Submit KYC');
    await press('Back');
    await waitFor(() => expect(routeNames()).toEqual(['HomeScreen']));
    await waitFor(() => expect(kyc().currentUserState.msg).toMatch('submit it for review'));
    release();
    await screen.findByText('KYC Submitted');
    await act(() => jest.advanceTimersByTimeAsync(1500));
    await waitFor(() => expect(kyc().currentUserState.msg).toMatch('We are checking your KYC'));
  });

  test('does not reload after a sign-out', async () => {
    const sandbox = await openCompleted();
    await press('Submit KYC');
    await screen.findByText('KYC Submitted');
    markSignOut();
    sandbox.requests.length = 0;
    await passSheet();
    expect(sandbox.requests.filter(({ url }) => url.href.includes('thirdpartyData'))).toEqual([]);
  });
});
