import { orderedOn } from '@/services/payments/orderedOn';
import type { BondOrder } from '../../../sandbox/bonds/order';
import { bondOrdersOf } from '../../../sandbox/bonds/orders';
import { isSettled } from '../../../sandbox/orders';
import { otherPhone } from '../otherPhone';
import type { HostQuirks, Product, Stage } from '../product';

const PAID: Stage[] = ['paid', 'transferred'];
/** The app learns only after a while that a transfer has arrived. */
const TRANSFER: Stage[] = ['transfer', 'transferred'];

function stageOf(order: BondOrder): Stage {
  const { ended, paidAt, paymentType, signedAt } = order;
  if (ended) return 'ended';
  if (paidAt !== undefined && paymentType !== 'neft') return 'paid';
  if (paidAt !== undefined) return isSettled(order) ? 'transferred' : 'transfer';
  return signedAt === undefined ? 'open' : 'signed';
}

/** What the gateway has taken for an order goes back if that has ended, and counts beside a bank transfer later. */
const awaitsGateway = ({ ended, paymentType }: BondOrder) => !ended && paymentType !== 'neft';

export const ordersOf =
  (product: string): Product['orders'] =>
  (person, hasPaid) =>
    bondOrdersOf(person)
      .filter((order) => order.product === product)
      .map((order) => ({
        id: order.orderId,
        names: [orderedOn(order.createdAt).trim()],
        stage: hasPaid(order.orderId) && awaitsGateway(order) ? 'paid' : stageOf(order),
      }));

export const quirksOf = (product: string): HostQuirks => ({
  otherPhone: otherPhone(bondOrdersOf, product),
  records: (person) => [bondOrdersOf(person)],
  late: { orders: { url: /pg.timeline$/ }, state: { url: /checkpoints.status$/ } },
  words: {
    captured: { url: /pg.callback/, from: '"success"}', to: '"captured"}' },
    FAILED: { url: /pg.callback/, from: '"failed"}', to: '"FAILED"}' },
    'Payment captured': { url: /pg.timeline/, from: 'Payment received', to: 'Payment captured' },
  },
  once: /pg.callback|digio.redirectionUrl/,
  hasRetry: true,
  hasApproval: true,
});

export const bond: Product = {
  phone: '9000000009',
  page: 'dazodazizaz://dazodazizaz-asset/deccan2',
  title: /Deccan.*Principal Repayment/s,
  requests: {
    order: { url: /pg.purchase$/, after: /^Confirm$/, isOrder: true },
    'signing link': { url: /getEsigningUrl/, after: /^Confirm$/ },
    signature: { url: /digio.redirectionUrl/, after: /^Sign$/ },
    'way to pay': { url: /pg.update$/, after: /^NEFT/ },
    payment: { url: /razorpay.payments/, after: /^(NEFT|Let the payment fail)/ },
    report: { url: /pg.callback/, after: /^(NEFT|Let the payment fail)/ },
    orders: { url: /pg.timeline|checkpoints.status/, after: /^(Sign|Let the payment fail)$/ },
  },
  orders: ordersOf('deccan2'),
  quirks: quirksOf('deccan2'),

  buttons: /^(invest now|confirm payment|i did not pay|bank transfer details)/i,
  transfer: /^Pay ₹$/,

  underWay:
    /placed successfully|is processed|may be on its way|payment has been made|payment is confirmed|chosen a bank transfer|ordered by bank transfer|not pay again|awaits your transfer|would pay twice/i,
  mayExist: /may have been created/,
  isAsking: /We keep checking, and will tell you|Only its confirmation is outstanding/,
  messages: [
    { text: /placed successfully/, stages: [...PAID, 'transfer'] },
    { text: /payment is confirmed/, stages: PAID, isAboutAny: true },
    {
      text: /nothing has been bought|status: failed|not placed|not been placed/i,
      stages: ['open', 'signed', 'transfer', 'ended'],
    },
    // Another phone may have paid, or an earlier checkout.
    { text: /could not be switched/, stages: ['open', 'signed', 'transfer', 'ended', 'paid'] },
    { text: /could not check your signature/, stages: ['open', 'signed', 'ended', 'paid'] },
    { text: /awaits your transfer|transfer the amount/i, stages: TRANSFER, isAboutAny: true },
  ],
  notices: [
    { text: /placed successfully|is processed/, stages: [...PAID, 'transfer'], isAboutAny: true },
    { text: /order is not placed/, stages: ['open', 'signed', 'ended'], isInvitation: true },
    { text: /Bank transfer details|awaits your transfer/, stages: TRANSFER, isAboutAny: true },
  ],
  failed: /order is not placed/,
  results: { paid: /is processed/, transferred: /is processed/ },

  async buyAgain({ press, pressIfShown, answerIfAsked, expect }) {
    await pressIfShown(/^I did not pay/);
    await press(/^Invest now$/i);
    await answerIfAsked('Order again');
    await answerIfAsked('No, I did not');
    await answerIfAsked('Order again');
    expect(/^(Invest|Proceed.*)$/);
  },
};
