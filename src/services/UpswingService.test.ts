import { waitFor } from '@testing-library/react-native';
import { FdService } from '@/api/FdService';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import * as toasts from '@/platform/toast';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { openFdPartner } from './openFdPartner';
import { UpswingService } from './UpswingService';

jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn(() => () => {}) }));

declare const device: { answerPrompt(choice: string): void };

let sandbox: ReturnType<typeof startSandbox>;

beforeEach(() => {
  sandbox = startSandbox();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  UpswingService.init();
});
afterEach(() => jest.restoreAllMocks());

const NEW_USER = '9000000001';
const INVESTOR = '9000000003';

describe('when the partner SDK requests a session', () => {
  const sdkResponses = () => [
    ...jest.mocked(upswingSdk.success).mock.calls,
    ...jest.mocked(upswingSdk.failure).mock.calls,
  ];
  /** Long enough to catch a duplicate response. */
  const shortDelay = () => new Promise((resolve) => setTimeout(resolve, 50));
  const waitForResponse = async () => {
    await waitFor(() => expect(sdkResponses()).not.toEqual([]));
    await shortDelay();
  };
  const prefillRequests = () =>
    sandbox.requests.filter(({ url }) => url.pathname.endsWith('prePopulateFdDemographics'));

  beforeEach(() => {
    jest.spyOn(upswingSdk, 'success').mockImplementation(() => {});
    jest.spyOn(upswingSdk, 'failure').mockImplementation(() => {});
  });

  const SIGNED_IN = [expect.stringMatching(/^PRVL-/), expect.any(String)];
  const REFUSED = ['Something went wrong'];

  test.each([
    ['details are prefilled for a new user', NEW_USER, undefined, SIGNED_IN, 1],
    ['nothing is prefilled for an existing investor', INVESTOR, undefined, SIGNED_IN, 0],
    [
      'a failed prefill does not block sign-in',
      NEW_USER,
      { path: 'prePopulate', status: 500 },
      SIGNED_IN,
      1,
    ],
    [
      'the server refuses',
      INVESTOR,
      { path: 'registerUser', body: { success: false } },
      REFUSED,
      0,
    ],
    ['the server fails', INVESTOR, { path: 'registerUser', status: 500 }, REFUSED, 0],
  ])('%s', async (_, phone, fault, response, prefillCount) => {
    await sandbox.signIn(phone);
    if (fault) await sandbox.control('next', fault);
    UpswingService.init(); // a leftover listener would respond twice
    void upswingSdk.open('');
    await waitForResponse();
    expect(sdkResponses()).toEqual([response]);
    expect(prefillRequests()).toHaveLength(prefillCount);
  });

  test('a user who signs out during the request is not signed in at the partner', async () => {
    await sandbox.signIn(INVESTOR);
    void upswingSdk.open('');
    store.dispatch(clearAllReducers());
    await waitForResponse();
    expect(sdkResponses()).toEqual([REFUSED]);
  });

  test('does not respond after unsubscribing', async () => {
    UpswingService.unsubscribe();
    void upswingSdk.open('');
    await shortDelay();
    expect(sdkResponses()).toEqual([]);
  });
});

test.each([
  [{ body: { success: false, message: 'Please complete your KYC first.' } }, /complete your KYC/],
  [{ body: { success: false } }, /^Fixed deposits cannot be opened/],
  [{ status: 500 }, /^Fixed deposits cannot be opened/],
])('without a session the user reads why: %j', async (fault, text) => {
  const toast = jest.spyOn(toasts, 'showToast');
  const open = jest.spyOn(upswingSdk, 'open');
  await sandbox.signIn(INVESTOR);
  await sandbox.control('next', { path: 'registerUser', ...fault });
  expect(await openFdPartner('')).toBe(false);
  expect(toast.mock.calls).toEqual([['error', expect.stringMatching(text)]]);
  expect(open).not.toHaveBeenCalled();
});

test('a deposit booked at the partner shows in the portfolio once it is confirmed', async () => {
  await sandbox.signIn(NEW_USER);
  const visit = openFdPartner('?fsiList=UTKSIN&source=DEEPLINK');
  for (const [index, choice] of ['₹50,000', 'Pay by UPI', 'Back to the app'].entries()) {
    await waitFor(() => expect(renderPrompt).toHaveBeenCalledTimes(index + 1));
    device.answerPrompt(choice);
  }
  await visit;
  const fetchSummary = async () => {
    const { data: transactions } = (await FdService.getFdTimeLine({ product: 'UTKSIN' })).data;
    const { data: netWorth } = (await FdService.getFdPortfolio()).data;
    return [transactions?.[0]?.status, netWorth?.totalInvestedAmount?.amount];
  };
  expect(await fetchSummary()).toEqual(['pending', 0]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  expect(await fetchSummary()).toEqual(['success', 50_000]);
});
