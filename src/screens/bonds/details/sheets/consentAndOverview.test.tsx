import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { BondsService } from '@/api/BondsService';
import type { InvestmentAmountRecord } from '@/api/bondRecords';
import { UserService } from '@/api/UserService';
import { AssetInvestmentConsentModal } from '@/components/bonds/invest/sheets/AssetInvestmentConsentModal';
import { AssetInvestmentOverviewModal } from '@/components/bonds/invest/sheets/AssetInvestmentOverviewModal';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import * as FakeModal from '@/testing/FakeModal';
import { startSandboxAs } from '@/testing/sandbox';
import { OrderOverviewModal } from './OrderOverviewModal';
import { TransactionConsentModal } from './TransactionConsentModal';

jest.mock('@/platform/toast');

const product = 'deccan2';
const BOND = { product, displayName: 'Deccan 2028', productName: 'Deccan II', issuer: 'Deccan' };
const DEMAT = '1208160012345678';
const AMOUNT: InvestmentAmountRecord = {
  units: 10,
  userAmount: 100000,
  isTxnAllowed: true,
  zefAmount: 250.5,
  referralBenefits: { userAmount: 100250.5, discountForReferal: 250.5 },
};

interface Inputs {
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  next(): void;
  amount?: InvestmentAmountRecord;
  demat: string;
}

const SHEETS = {
  assetConsent: ({ next, ...sheet }) => (
    <AssetInvestmentConsentModal {...sheet} assetCode={product} callback={next} />
  ),
  bondConsent: ({ next, ...sheet }) => (
    <TransactionConsentModal {...sheet} product={product} fetchInvestmentAmount={next} />
  ),
  assetOverview: ({ next, amount, demat, ...sheet }) => (
    <AssetInvestmentOverviewModal
      {...sheet}
      assetCode={product}
      assetDetails={BOND}
      assetInvestmentAmount={amount}
      dematNumber={demat}
      callback={next}
    />
  ),
  bondOverview: ({ next, amount, demat, ...sheet }) => (
    <OrderOverviewModal
      {...sheet}
      product={product}
      bondDetails={BOND}
      bondPrice={amount && { ytm: 11.256 }}
      investmentAmount={amount}
      thirdPartyData={{ demat }}
      createOrder={next}
    />
  ),
} satisfies Record<string, (inputs: Inputs) => ReactElement>;
type Sheet = keyof typeof SHEETS;

async function open(sheet: Sheet, initial: Partial<Inputs> = {}) {
  const sandbox = await startSandboxAs('9000000003');
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});
  const calls: string[] = [];
  const inputs: Inputs = {
    showModal: true,
    setShowModal: (isShown) => calls.push(isShown ? 'open' : 'close'),
    next: () => calls.push('next'),
    amount: AMOUNT,
    demat: DEMAT,
    ...initial,
  };
  render(SHEETS[sheet](inputs));
  const update = (changes: Partial<Inputs>) =>
    screen.rerender(SHEETS[sheet]({ ...inputs, ...changes }));
  const reopen = () => {
    update({ showModal: false });
    update({ showModal: true });
  };
  const sent = () => sandbox.requests.map(({ headers, body }) => [headers.get('x-product'), body]);
  return { sandbox, logEvent, calls, update, reopen, sent };
}

const button = () => screen.getByRole('button', { name: /^(Invest|Confirm)$/ });
const press = () => fireEvent.press(button());
const settled = () => waitFor(() => expect(button()).not.toBeBusy());

const CONSENT = ['zefbonds:deccan2', { consent: true, type: 'obTransaction' }];
const DEMAT_CHECK = ['zefbonds:deccan2', { dpId: '12081600' }];

beforeEach(() => jest.mocked(showToast).mockClear());
afterEach(() => jest.restoreAllMocks());

test.each<[Sheet, unknown[]]>([
  ['assetConsent', [CONSENT]],
  ['bondConsent', [CONSENT]],
  ['assetOverview', [DEMAT_CHECK, CONSENT]],
  ['bondOverview', [DEMAT_CHECK, CONSENT]],
])('%s: a double press goes on once, and before the sheet closes', async (sheet, requests) => {
  const { calls, sent } = await open(sheet);
  press();
  press();
  expect(button()).toBeBusy();
  await settled();
  expect(sent()).toMatchObject(requests);
  expect(calls).toEqual(['next', 'close']);
});

test.each<[Sheet, object, number, RegExp]>([
  ['assetConsent', { path: 'setConsent', status: 500 }, 1, /try again later/],
  ['bondConsent', { path: 'setConsent', status: 500 }, 0, /try again later/],
  ['bondConsent', { path: 'setConsent', body: { success: true } }, 0, /unable to store/],
  ['assetOverview', { path: 'dpList', status: 500 }, 0, /try again later/],
  ['bondOverview', { path: 'setConsent', body: { successs: false, message: 'No' } }, 0, /^No$/],
])('%s says why after %j, and can be tried again', async (sheet, fault, consoleLines, reason) => {
  const { sandbox, calls } = await open(sheet);
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  await sandbox.control('next', fault);
  press();
  await settled();
  expect(calls).toEqual([]);
  expect(log).toHaveBeenCalledTimes(consoleLines);
  expect(jest.mocked(showToast).mock.calls).toEqual([['error', expect.stringMatching(reason)]]);
  press();
  await settled();
  expect(calls).toEqual(['next', 'close']);
});

test.each<Sheet>(['assetConsent', 'bondConsent', 'assetOverview', 'bondOverview'])(
  '%s ignores a consent that arrives after it was closed and reopened',
  async (sheet) => {
    const { calls, reopen } = await open(sheet);
    const send = UserService.setConsent;
    let deliver = () => {};
    const delivery = new Promise<void>((resolve) => {
      deliver = resolve;
    });
    const setConsent = jest
      .spyOn(UserService, 'setConsent')
      .mockImplementation((request) => delivery.then(() => send(request)));
    press();
    await waitFor(() => expect(setConsent).toHaveBeenCalled());
    reopen();
    expect(button()).not.toBeBusy();
    deliver();
    await act(() => setConsent.mock.results[0]?.value);
    expect(calls).toEqual([]);
  },
);

test('closing the overview during the demat check stops the event and the consent', async () => {
  const { logEvent, reopen, sent } = await open('bondOverview');
  const check = jest.spyOn(BondsService, 'validateDematNumber');
  const setConsent = jest.spyOn(UserService, 'setConsent');
  press();
  reopen();
  await act(() => check.mock.results[0]?.value);
  expect(sent()).toMatchObject([DEMAT_CHECK]);
  expect(setConsent).not.toHaveBeenCalled();
  expect(logEvent).not.toHaveBeenCalled();
});

test.each<[Sheet, boolean]>([
  ['assetConsent', true],
  ['bondConsent', false],
  ['assetOverview', true],
  ['bondOverview', false],
])('%s: unticking disables the button; still so after reopening: %s', async (sheet, isKept) => {
  const { reopen } = await open(sheet);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(button()).toBeDisabled();
  reopen();
  expect(button().props.accessibilityState.disabled).toBe(isKept);
});

test('without a demat number the shared overview sends nothing', async () => {
  const { calls, sent } = await open('assetOverview', { demat: '' });
  press();
  await settled();
  expect([sent(), calls]).toEqual([[], []]);
  expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/no demat account/));
});

test('the bond overview logs its event and goes on although the demat check refuses', async () => {
  const { calls, logEvent } = await open('bondOverview', { demat: '' });
  press();
  await settled();
  expect(logEvent.mock.calls).toEqual([
    [{ eventName: 'deccan2_investment_overview', eventData: { bondDetails: BOND } }],
  ]);
  expect(calls).toEqual(['next', 'close']);
});

test.each<[Sheet, InvestmentAmountRecord, RegExp]>([
  ['assetOverview', AMOUNT, /Deccan II.*Units10.*Benefit₹ 250.5Total Payable Amount₹ 1,00,000I/],
  [
    'assetOverview',
    { userAmount: 0 },
    /UnitsDemat Account Number\d+Total Payable Amount--I accept/,
  ],
  [
    'bondOverview',
    AMOUNT,
    /Deccan 2028.*11.26%Total Amount₹ 1,00,250.5.*₹ 250.5.*Total Payable Amount₹ 1,00,000.*Confirm$/,
  ],
  ['bondOverview', {}, /Total Amount--🎁 Offer Benefit0.*Total Payable Amount--.*sold out!/],
])('%s shows the amount %j', async (sheet, amount, content) => {
  await open(sheet, { amount });
  expect(screen.root).toHaveTextContent(content);
  expect(button().props.accessibilityState.disabled).toBe(!amount.isTxnAllowed);
});

test('the overview keeps its figures while it slides out', async () => {
  // A real modal keeps its content until it is gone; the fake one drops it at once.
  jest.spyOn(FakeModal, 'default').mockImplementation((props: object) => <View {...props} />);
  const { update } = await open('bondOverview');
  update({ showModal: false, amount: undefined });
  expect(screen.root).toHaveTextContent(/11.26%.*₹ 1,00,000.*Confirm$/);
});
