import { waitFor } from '@testing-library/react-native';
import { FdService } from '@/api/FdService';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { drawPrompt } from '@/platform/simulator/drawPrompt';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { openFdPartner } from './openFdPartner';
import { UpswingService } from './UpswingService';

jest.mock('@/platform/simulator/drawPrompt', () => ({ drawPrompt: jest.fn(() => () => {}) }));

declare const device: { answerPrompt(choice: string): void };

let sandbox: ReturnType<typeof startSandbox>;

beforeEach(() => {
  sandbox = startSandbox();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  UpswingService.init();
});
afterEach(() => jest.restoreAllMocks());

const NEWCOMER = '9000000001';
const INVESTOR = '9000000003';

describe('when the partner asks who the user is', () => {
  const said = () => [
    ...jest.mocked(upswingSdk.success).mock.calls,
    ...jest.mocked(upswingSdk.failure).mock.calls,
  ];
  /** A wrong second answer would come right after the first. */
  const moment = () => new Promise((resolve) => setTimeout(resolve, 50));
  const answered = async () => {
    await waitFor(() => expect(said()).not.toEqual([]));
    await moment();
  };
  const introductions = () =>
    sandbox.requests.filter(({ url }) => url.pathname.endsWith('prePopulateFdDemographics'));

  beforeEach(() => {
    jest.spyOn(upswingSdk, 'success').mockImplementation(() => {});
    jest.spyOn(upswingSdk, 'failure').mockImplementation(() => {});
  });

  const SIGNED_IN = [expect.stringMatching(/^PRVL-/), expect.any(String)];
  const REFUSED = ['Something went wrong'];

  test.each([
    ['a newcomer is introduced', NEWCOMER, undefined, SIGNED_IN, 1],
    ['an investor is known already', INVESTOR, undefined, SIGNED_IN, 0],
    [
      'a failed introduction changes nothing',
      NEWCOMER,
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
  ])('%s', async (_, phone, fault, answer, introduced) => {
    await sandbox.signIn(phone);
    if (fault) await sandbox.control('next', fault);
    UpswingService.init(); // a second listener would answer, too
    void upswingSdk.open('');
    await answered();
    expect(said()).toEqual([answer]);
    expect(introductions()).toHaveLength(introduced);
  });

  test('somebody who signs out meanwhile is not signed in there', async () => {
    await sandbox.signIn(INVESTOR);
    void upswingSdk.open('');
    store.dispatch(clearAllReducers());
    await answered();
    expect(said()).toEqual([REFUSED]);
  });

  test('nobody answers once the app has closed', async () => {
    UpswingService.unsubscribe();
    void upswingSdk.open('');
    await moment();
    expect(said()).toEqual([]);
  });
});

test('a deposit that is booked there shows in the portfolio once it is confirmed', async () => {
  await sandbox.signIn(NEWCOMER);
  const visit = openFdPartner('?fsiList=UTKSIN&source=DEEPLINK');
  for (const [index, choice] of ['₹50,000', 'Pay by UPI', 'Back to the app'].entries()) {
    await waitFor(() => expect(drawPrompt).toHaveBeenCalledTimes(index + 1));
    device.answerPrompt(choice);
  }
  await visit;
  const look = async () => {
    const { data: transactions } = (await FdService.getFdTimeLine({ product: 'UTKSIN' })).data;
    const { data: worth } = (await FdService.getFdPortfolio()).data;
    return [transactions?.[0]?.status, worth?.totalInvestedAmount?.amount];
  };
  expect(await look()).toEqual(['pending', 0]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  expect(await look()).toEqual(['success', 50_000]);
});
