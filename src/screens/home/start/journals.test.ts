import { readdirSync, readFileSync } from 'node:fs';
import { KIVO_TOKEN_KEY } from '@/http/apiClient';
import { storage } from '@/platform/storage';
import { showResultToast } from '@/platform/toast';
import { resumeJournals } from '@/services/journal/createJournal';
import { JOURNAL_KEY } from '@/services/journal/entries';
import { ENVIRONMENTS } from '@/settings/environments';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { isolateEachTest } from '@/testing/walkFlow';
import './journals';

jest.mock('@/platform/toast');
isolateEachTest();

const AT = Date.now();
const receipt = {
  ...{ razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' },
};
const PAID = [
  { type: 'opened', at: AT },
  { type: 'paid', at: AT, receipt },
];
const SIP = {
  ...{ planName: 'Weekly', productName: 'Gold', subscriptionId: 'S1', amount: 500, knownIds: [] },
};
const SUBSCRIPTIONS = [
  { subscription_id: 'S1', status: 'active' },
  { subscription_id: 'S2', status: 'cancelled' },
];
const BIDS = [
  { orderId: 'B1', status: 'Bid pending' },
  { orderId: 'B2', status: 'Bid cancelled' },
];
const GOLD = { orderId: 'O1', productCode: 'XAU', productName: 'Gold', amount: 300 };
const callback = {
  ...{ assetCode: 'godavari1' },
  url: `${ENVIRONMENTS.UAT.kivo}zefbonds/pg/callback/godavari1`,
};
const confirmed = { data: { paymentStatus: 'success' } };

/** Of each kind, a record as phones have stored it, with what its host says, and the news of it. */
const STORED = {
  bondOrder: [
    { stage: 'payable', product: 'kaveri1', name: 'Kaveri', order: { orderId: 'O1' }, facts: PAID },
    { 'pg/callback/kaveri1': confirmed },
    'Your payment is confirmed. It was for Kaveri.',
  ],
  shareOrder: [
    {
      ...{ stage: 'payable', isin: 'INE9KLV01013', units: 5, name: 'Kelvara', orderId: 'O1' },
      earlierOrderIds: [],
      facts: [
        { type: 'opened', at: AT },
        { type: 'closed', at: AT, how: 'byUser' },
        { type: 'approved', at: AT },
        { type: 'transferChosen', at: AT },
        { type: 'transferAwaited', at: AT, account: { ifsc: 'SAHB0000777' } },
      ],
    },
    { 'transactions/O1': { data: { status: 'Payment Received' } } },
    'Your payment is confirmed. It was for Kelvara.',
  ],
  kivoPayment: [
    { stage: 'payable', name: 'Godavari', orderId: 'O1', callback, facts: PAID },
    { 'pg/callback/godavari1': confirmed },
    'Your payment is confirmed. It was for Godavari.',
  ],
  bullionPurchase: [
    {
      ...{ stage: 'payable', name: 'gold for ₹300', grams: 0.02, ...GOLD },
      facts: [
        { type: 'opened', at: AT },
        { type: 'closed', at: AT, how: 'unclear' },
      ],
    },
    { 'payments/status': { data: { payment_status: 'SUCCESS' } } },
    '0.02 gm of gold has been added to your portfolio',
  ],
  bullionSale: [
    {
      ...{ stage: 'executing', ...GOLD },
      account: { upi_id: 'a@upi', refrence_id: 'R1', paymentMode: 'upi_ids' },
    },
    { 'orders/timeline': { transactions: [{ order_id: 'O1', order_status: 'failed' }] } },
    'Your sale of gold for ₹300 was unsuccessful.',
  ],
  bullionSip: [
    { stage: 'approving', ...SIP },
    {
      'subscriptions/subscriptions': {
        subscriptions: SUBSCRIPTIONS,
      },
    },
    'Your weekly gold SIP of ₹500 has been set up.',
  ],
  bullionSipEnd: [
    { stage: 'ending', ...SIP, subscriptionId: 'S2' },
    {
      'subscriptions/subscriptions': {
        subscriptions: SUBSCRIPTIONS,
      },
    },
    'Your weekly gold SIP of ₹500 has been stopped.',
  ],
  ipoBid: [
    {
      ...{ stage: 'placing', assetCode: 'nilgiriipo1', issue: 'Nilgiri', isOnline: true },
      knownOrderIds: ['B2'],
    },
    { 'pg/timeline': { data: BIDS } },
    'Your bid for Nilgiri has been submitted. Please accept your UPI mandate within 48 hours of receiving it.',
  ],
  bidCancellation: [
    {
      ...{ stage: 'cancelling', applicationNo: 'A2', orderId: 'B2' },
      ...{ assetCode: 'nilgiriipo1', issue: 'Nilgiri' },
    },
    { 'pg/timeline': { data: BIDS } },
    'Your bid for Nilgiri has been cancelled.',
  ],
  usAccount: [
    { stage: 'applying', earlierReason: '' },
    { 'kyc/status': { data: { customerId: 'US1' } } },
    'Your account for US stocks is ready.',
  ],
} as const;

test('a record of each kind is gone on with after a start, beside one that cannot be read', async () => {
  const { control, signIn } = startSandbox();
  const session = await signIn('9000000003');
  store.dispatch(setSession(session));
  await storage.setItem(KIVO_TOKEN_KEY, 'sister-token');
  const entry = { userId: session.userId, startedAt: AT, expiresAt: AT + 60 * 60_000 };
  const unreadable = { ...entry, id: 'old', kind: 'bondOrder', stage: 'payable' };
  const stored = Object.entries(STORED).map(([kind, [data]]) => ({
    ...{ ...entry, id: kind, kind },
    ...data,
  }));
  await storage.setItem(JOURNAL_KEY, JSON.stringify([unreadable, ...stored]));
  const answers = Object.assign({}, ...Object.values(STORED).map(([, each]) => each));
  for (const [path, body] of Object.entries(answers)) {
    await control('next', { path, times: 9, body: { success: true, ...Object(body) } });
  }

  await resumeJournals();
  await jest.advanceTimersByTimeAsync(1000);
  const told = jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
  expect(told.sort()).toEqual(
    Object.values(STORED)
      .map(([, , news]) => news)
      .sort(),
  );
  expect(await storage.getItem(JOURNAL_KEY)).toContain('"id":"old"');
});

test('every journal is listed, or its orders would be forgotten at a start', () => {
  const read = (file: string) => readFileSync(`src/${file}`, 'utf8');
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).map((file) =>
    file.replaceAll('\\', '/'),
  );
  const journals = files.filter(
    (file) => /(?<!\.test)\.tsx?$/.test(file) && /= createJournal\b/.test(read(file)),
  );
  const imports = read('screens/home/start/journals.ts').matchAll(/^import '@\/(.+)';$/gm);
  const listed = [...imports].map(([, path]) => `${path}.ts`);
  expect(listed.sort()).toEqual(journals.sort());
  expect(journals).toHaveLength(Object.keys(STORED).length);
});
