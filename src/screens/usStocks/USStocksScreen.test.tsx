import { act, fireEvent, screen } from '@testing-library/react-native';
import type { InitializeUserRequest } from '@/api/USStocksService';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { showResultToast, showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { markSubmitted } from '@/store/userKYC/userKYC';
import { fetchUserKyc } from '@/store/usStocks';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';
import { applyForAccount, beginApplication } from './setup/applyForAccount';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
isolateEachTest();

/** Approved, with and without an account at the partner, and new. */
const MEERA = '9000000003';
const VIKRAM = '9000000009';
const ANANYA = '9000000001';

const STATUS = 'kyc/status';

/** The home screen loads the KYC and the account's status before this page is opened. */
async function open(as: string, fault?: { path: string; status?: number; body?: object }) {
  const { sandbox } = await openRoute('LandingScreen', { as });
  const inject = (next: object) => sandbox.control('next', next);
  if (fault) await inject(fault);
  await act(async () => {
    await Promise.all([store.dispatch(fetchKYCState()), store.dispatch(fetchUserKyc())]);
  });
  act(() => navigationRef.navigate('USStocksScreen'));
  await screen.findAllByText('View all stocks');
  await screen.findAllByText('PRIX');
  const sent = (ending: string) =>
    sandbox.requests.filter(({ url }) => url.pathname.endsWith(ending)).map(({ body }) => body);
  return { inject, sent };
}

const route = () => navigationRef.getCurrentRoute();
const partnerPage = () =>
  screen.queryAllByLabelText('US Stocks').find(({ props }) => props.source)?.props.source.uri;
const invitation = () => screen.queryByText(/Set up global access/);

test('every button leads a user with an account to the page that it names', async () => {
  const { sent } = await open(MEERA);
  expect(invitation()).toBeNull();
  for (const [name, target] of [
    ['View all stocks', {}],
    ['Start investing', { type: 'stacks' }],
    [/PRIX/, { type: 'stocks', symbol: 'PRIX' }],
  ] as const) {
    await press(name);
    expect(sent('/sso').at(-1)).toEqual({ ...target, token: expect.any(String) });
    expect(partnerPage()).toMatch(/\/partner\/stocks\//);
    await press('Close');
    expect(partnerPage()).toBeUndefined();
  }
  expect(sent('/sso')).toHaveLength(3);
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('partner/stocks');
});

test.each([
  ['an unverified user is led to the KYC', ANANYA, { name: 'UserKyc' }],
  [
    'a verified user without an account is led to the setup',
    VIKRAM,
    { name: 'AccountSetupScreen' },
  ],
])('%s', async (_, as, expected) => {
  const { sent } = await open(as);
  expect(invitation()).toBeOnTheScreen();
  await press(/PRIX/);
  expect(route()).toMatchObject(expected);
  expect(sent('/sso')).toEqual([]);
});

test.each([
  ['failed', { status: 500 }],
  ['was refused', { body: { success: false, message: 'Busy' } }],
])(
  'after a status check that %s, it is repeated before anyone opens an account',
  async (_, response) => {
    const { inject } = await open(MEERA, { path: STATUS, ...response });
    expect(invitation()).toBeNull();

    await inject({ path: STATUS, ...response });
    await press('View all stocks');
    expect(showToast).toHaveBeenCalledTimes(1);
    expect(route()).toMatchObject({ name: 'USStocksScreen' });

    await press('View all stocks');
    expect(partnerPage()).toBeDefined();
  },
);

test('a submitted KYC that was approved after the last check is noticed', async () => {
  await open(VIKRAM, { path: 'checkpoints/status', body: { success: true, results: {} } });
  act(() => void store.dispatch(markSubmitted()));
  expect(button('Get started')).toBeDefined();
  await press('View all stocks');
  expect(route()).toMatchObject({ name: 'AccountSetupScreen' });
});

test('an account is found although the last check has failed', async () => {
  const { inject } = await open(VIKRAM, { path: STATUS, status: 500 });
  await inject({ path: STATUS, body: { success: true, data: { customerId: 'US1' } } });
  await inject({
    path: '/sso',
    body: { success: true, data: { ssoLink: 'https://partner.example/a' } },
  });
  await press('View all stocks');
  expect(partnerPage()).toBe('https://partner.example/a');
});

describe('after an account has been set up', () => {
  test.each([
    ['the partner opens', { success: true, data: { customerId: 'US1' } }, undefined],
    [
      'the reason for a delay is shown',
      { success: true, data: { accountReason: 'Under REVIEW' } },
      'under review',
    ],
    [
      'a refused check is reported',
      { success: false, message: 'Busy' },
      'Your account is being set up, but we could not check on it. Please try again in a moment.',
    ],
  ])('%s, and the sheet closes', async (_, body, message) => {
    const { inject } = await open(VIKRAM);
    await press('View all stocks');
    await inject({ path: STATUS, body });
    await inject({
      path: '/sso',
      body: { success: true, data: { ssoLink: 'https://partner.example/a' } },
    });
    const setup = route()?.params as RouteParams['AccountSetupScreen'];
    act(() => {
      setup?.navigationCallback?.({ refresh: true });
      navigationRef.goBack();
    });
    await advance();
    expect(screen.queryByText('Processing your request')).toBeNull();
    expect(partnerPage()).toBe(message ? undefined : 'https://partner.example/a');
    if (message) expect(showToast).toHaveBeenCalledWith('error', message);
    else expect(showToast).not.toHaveBeenCalled();
  });
});

test('a status that does not know of the application yet is not shown', async () => {
  const { inject } = await open(VIKRAM);
  await inject({ path: 'user/initialize', body: { success: true } });
  await act(async () => {
    const application = await beginApplication();
    await applyForAccount(application?.id ?? '', {} as InitializeUserRequest);
  });
  await press(/is being set up/);
  expect(showToast).toHaveBeenLastCalledWith('error', expect.stringMatching(/still waiting/));
});

test('nobody whose account is ready is invited to open one', async () => {
  const { inject } = await open(VIKRAM);
  await inject({ path: 'user/initialize', body: { success: true } });
  await act(async () => {
    const application = await beginApplication();
    await applyForAccount(application?.id ?? '', {} as InitializeUserRequest);
  });
  await inject({ path: STATUS, body: { success: true, data: { customerId: 'US1' } } });
  await inject({ path: STATUS, delay: 5000 });
  await advance(6000);
  expect(showResultToast).toHaveBeenCalledWith(
    'success',
    expect.stringMatching(/is ready/),
    expect.anything(),
  );
  expect(invitation()).toBeNull();
});

test('another application can follow one that was rejected, but not one under review', async () => {
  const { inject } = await open(VIKRAM);
  await inject({ path: 'user/initialize', body: { success: true } });
  await inject({ path: STATUS, body: { success: true, data: {} } });
  await inject({ path: STATUS, body: { success: true, data: { accountReason: 'Under review' } } });
  await act(async () => {
    const application = await beginApplication();
    await applyForAccount(application?.id ?? '', {} as InitializeUserRequest);
  });
  const pressCard = async (accountReason: string) => {
    await inject({ path: STATUS, body: { success: true, data: { accountReason } } });
    await press(/is being set up/);
  };
  await pressCard('Under review');
  expect(showAlert).not.toHaveBeenCalled();
  await pressCard('Your documents have expired');
  expect(route()).toMatchObject({ name: 'USStocksScreen' });
  expect(screen.queryByText(/is being set up/)).toBeNull();
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === 'Apply again')?.onPress?.());
  await advance();
  expect(route()).toMatchObject({ name: 'AccountSetupScreen' });
});

test('a rejection that the status has shown at once keeps nobody from applying again', async () => {
  const { inject } = await open(VIKRAM);
  await inject({ path: 'user/initialize', body: { success: true } });
  await act(async () => {
    const application = await beginApplication();
    await applyForAccount(application?.id ?? '', {} as InitializeUserRequest);
  });
  const body = { success: true, data: { accountReason: 'Your documents have expired' } };
  await inject({ path: STATUS, body, times: 99 });
  await press(/is being set up/);
  expect(showAlert).toHaveBeenCalledWith(
    'You have already applied',
    expect.stringContaining('“Your documents have expired”'),
    expect.anything(),
    expect.anything(),
  );
});

test.each([
  ['that cannot be reached', 'error', { nativeEvent: { url: 'https://partner.example/' } }],
  ['that the system has ended', 'contentProcessDidTerminate', {}],
])('a retry on a platform %s signs the user in again', async (_, name, event) => {
  const { sent } = await open(MEERA);
  await press('Start investing');
  const [page] = screen.getAllByLabelText('US Stocks').filter(({ props }) => props.source);
  fireEvent(page as never, name, event);
  await press('Try again');
  expect(sent('/sso')).toMatchObject([{ type: 'stacks' }, { type: 'stacks' }]);
  expect(partnerPage()).toBeDefined();
});

test('a response without a link opens nothing', async () => {
  const { inject } = await open(MEERA);
  await inject({ path: '/sso', body: { success: true, data: {} } });
  await press('View all stocks');
  expect(showToast).toHaveBeenCalledWith('error', 'Something went wrong');
  expect(partnerPage()).toBeUndefined();
});
