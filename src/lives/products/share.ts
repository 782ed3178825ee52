import { orderedOn } from '@/services/payments/orderedOn';
import { shareOrdersOf } from '../../../sandbox/shares/orders';
import type { ShareOrder } from '../../../sandbox/shares/progress';
import { otherPhone } from '../otherPhone';
import type { HostQuirks, Product, Stage } from '../product';

const ISIN = 'INE9KLV01013';

const PAID: Stage[] = ['paid', 'transferred'];
/** The app learns only after a while that a transfer has arrived. */
const TRANSFER: Stage[] = ['transfer', 'transferred'];

function stageOf({ ended, paidAt, transferDue, signedAt }: ShareOrder): Stage {
  if (paidAt !== undefined) return paidAt === transferDue ? 'transferred' : 'paid';
  if (ended) return 'ended';
  if (transferDue !== undefined) return 'transfer';
  return signedAt === undefined ? 'open' : 'signed';
}

const quirks: HostQuirks = {
  otherPhone: otherPhone(shareOrdersOf, 'KELVARA'),
  records: (person) => [shareOrdersOf(person)],
  late: {
    orders: { url: /GET.*transactions$/ },
    details: { url: /GET.*transactions.\w+$/, hasNew: true },
    state: { url: /checkpoints.status$/ },
  },
  words: {
    captured: { url: /pg.callback/, from: '"success"}', to: '"captured"}' },
    FAILED: { url: /pg.callback/, from: '"failed"}', to: '"FAILED"}' },
    'Payment Captured': {
      url: /GET.*transactions/,
      from: '"status":"Payment Received"',
      to: '"status":"Payment Captured"',
    },
  },
  once: /pg.callback|unlistedEquities.redirectionUrl/,
  hasRetry: true,
  hasApproval: true,
};

export const share: Product = {
  phone: '9000000009',
  page: `dazodazizaz://unlisted-shares/KELVARA/live/${ISIN}`,
  title: /Kelvara.*About Co\./s,
  requests: {
    // Without `isOrder`: the app looks for a lost one at the host before it sends another.
    order: { url: /POST.*\/transactions$/, after: /^(Proceed|Invest now)/i },
    'signing link': { url: /esigningUrl/, after: /^Proceed/ },
    signature: { url: /unlistedEquities.redirectionUrl/, after: /^Sign$/ },
    'way to pay': { url: /POST.*transactions.\w+$/, after: /^Pay Now$/ },
    payment: { url: /razorpay.payments/, after: /^(Pay Now|Let the payment fail)$/ },
    report: { url: /pg.callback/, after: /^(Pay Now|Let the payment fail)$/ },
    orders: { url: /GET.*(transactions|checkpoints)/, after: /^(Sign|Let the payment fail)$/ },
  },
  orders: (person, hasPaid) =>
    shareOrdersOf(person)
      .filter((order) => order.ISIN === ISIN)
      .map((order) => ({
        id: order.orderId,
        names: [orderedOn(order.createdAt).trim()],
        stage: order.gatewayOrderId && hasPaid(order.gatewayOrderId) ? 'paid' : stageOf(order),
      })),
  quirks,

  buttons:
    /^(invest now|pay now|upi|net banking|neft|initiate order|confirm payment|i did not pay|bank transfer details|try again)/i,

  underWay:
    /placed successfully|Thank you for investing|is processed|may be on its way|payment has been made|payment is confirmed|chosen a bank transfer|ordered by bank transfer|not pay again|please transfer|would pay twice/i,
  mayExist: /pending transaction|unable to connect|may have been created/i,
  popup: /Thank you for investing/,
  isAsking: /We keep checking, and will tell you|Only its confirmation is outstanding/,
  messages: [
    { text: /placed successfully|Thank you for investing/, stages: [...PAID, 'transfer'] },
    { text: /payment is confirmed/, stages: PAID, isAboutAny: true },
    { text: /awaits your transfer/, stages: TRANSFER, isAboutAny: true },
    // The one that was not signed may never have reached the host.
    {
      text: /status: failed|not successful/i,
      stages: ['open', 'signed', 'ended'],
    },
    // Another phone may have paid, or an earlier checkout.
    { text: /could not be switched/, stages: ['open', 'signed', 'ended', 'paid'] },
    {
      text: /could not check your signature/,
      stages: ['open', 'signed', 'ended', 'paid'],
      isAboutAny: true, // an older one may await its transfer
    },
  ],
  notices: [
    { text: /placed successfully|is processed/, stages: [...PAID, 'transfer'], isAboutAny: true },
    // Nothing would tell the user where to transfer the amount.
    {
      text: /placed successfully(?=.*Recent Transactions)(?!.*Bank transfer details)/s,
      stages: PAID,
      isAboutAny: true,
    },
    { text: /order is not placed/, stages: ['open', 'signed', 'ended'], isInvitation: true },
    { text: /Bank transfer details|Please transfer/, stages: TRANSFER, isAboutAny: true },
  ],
  failed: /order is not placed/,
  results: { paid: /is processed/, transferred: /is processed/ },

  async buyAgain({ press, pressIfShown, answerIfAsked, expect }) {
    await pressIfShown(/^I did not pay/);
    await press(/^Invest now$/i);
    await answerIfAsked('Order again');
    await answerIfAsked('No, I did not');
    await answerIfAsked('Order again');
    expect(/^Proceed/);
  },
};
