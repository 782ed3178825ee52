import type { BondOrder } from '../../../sandbox/bonds/order';
import { bondOrdersOf } from '../../../sandbox/bonds/orders';
import type { Product, Stage } from '../product';

function stageOf({ ended, paidAt, paymentType, signedAt }: BondOrder): Stage {
  if (ended) return 'ended';
  if (paidAt !== undefined) return paymentType === 'neft' ? 'transfer' : 'paid';
  return signedAt === undefined ? 'open' : 'signed';
}

export const ordersOf =
  (product: string): Product['orders'] =>
  (person, hasPaid) =>
    bondOrdersOf(person)
      .filter((order) => order.product === product)
      .map((order) => ({
        id: order.orderId,
        stage: hasPaid(order.orderId) ? 'paid' : stageOf(order),
      }));

export const bond: Product = {
  phone: '9000000009',
  page: 'dazodazizaz://dazodazizaz-asset/deccan2',
  title: /Deccan/,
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

  buttons: /^(invest now|continue to payment|confirm payment|i did not pay|where to transfer)/i,
  transfer: /^Pay ₹$/,

  underWay:
    /placed successfully|is processed|may be on its way|payment has been made|payment is confirmed|chosen a bank transfer|not pay again|awaits your transfer/i,
  mayExist: /may have been created/,
  isAsking: /We keep checking, and will tell you/,
  messages: [
    { text: /placed successfully/, stages: ['paid', 'transfer'] },
    { text: /payment is confirmed/, stages: ['paid'], isAboutAny: true },
    {
      text: /nothing has been bought|payment failed|status: failed|not placed|not been placed/i,
      stages: ['open', 'signed', 'transfer', 'ended'],
    },
    { text: /could not check your signature/, stages: ['open', 'signed'] },
    { text: /can pay for it/, stages: ['signed'], isAboutAny: true },
    { text: /awaits your transfer|transfer the amount/i, stages: ['transfer'], isAboutAny: true },
  ],
  notices: [
    { text: /placed successfully|is processed/, stages: ['paid', 'transfer'], isAboutAny: true },
    { text: /order is not placed/, stages: ['open', 'signed', 'ended'] },
    { text: /awaits its payment/, stages: ['open', 'signed'] }, // the signature may be on its way
    { text: /Where to transfer|awaits your transfer/, stages: ['transfer'], isAboutAny: true },
  ],
  results: { paid: /is processed/, transfer: /is processed/ },

  async buyAgain({ press, pressIfShown, answerIfAsked, expect }) {
    await pressIfShown(/^I did not pay/);
    await press(/^Invest now$/i);
    await answerIfAsked('Order again');
    expect(/^(Invest|Proceed.*)$/);
  },
};
