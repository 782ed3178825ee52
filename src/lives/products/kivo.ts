import { sisterAccountOf } from '../../../sandbox/sister/account';
import type { Product } from '../product';

/** A bond that is bought on the sister platform's page. */
export const kivo: Product = {
  phone: '9000000003',
  async page({ openLink, wait, pressIfShown }) {
    openLink('dazodazizaz://platform/bonds');
    await wait(5000); // its list is loaded last
    await pressIfShown(/Kivo: Godavari/);
    await pressIfShown(/^Explore on Kivo$/);
  },
  title: /KIVO/,
  requests: {
    payment: { url: /razorpay.payments/, after: /^(Pay|Let the payment fail)/ },
    report: { url: /pg.callback/, after: /^(Pay|Let the payment fail)/ },
  },
  orders: (person, hasPaid) =>
    sisterAccountOf(person).orders.map(({ orderId: id, paidAt, hasFailed }) => {
      if (paidAt !== undefined || hasPaid(id)) return { id, stage: 'paid' };
      return { id, stage: hasFailed ? 'ended' : 'open' };
    }),

  quirks: {
    words: {
      captured: { url: /pg.callback/, from: '"success"}', to: '"captured"}' },
      FAILED: { url: /pg.callback/, from: '"failed"}', to: '"FAILED"}' },
    },
    once: /pg.callback/,
    hasRetry: true,
    hasApproval: true,
  },

  buttons: /^$/,
  links: /^Pay/,

  underWay:
    /placed successfully|may be on its way|may have paid|have paid for|has been made|is confirmed|would pay twice/i,
  mayExist: /^$/,
  messages: [
    // The platform has opened another one by then.
    { text: /placed successfully/, stages: ['paid'], isAboutAny: true },
    { text: /payment (is confirmed|has been made)/, stages: ['paid'], isAboutAny: true },
    {
      text: /status: failed|not successful/i,
      stages: ['open', 'ended'],
      isAboutAny: true, // an older one may just have been confirmed
    },
  ],
  notices: [],
  results: {},

  async buyAgain({ choose, answerIfAsked, expect }) {
    await choose(/^Pay/);
    await answerIfAsked('Pay new order');
    await answerIfAsked('No, I did not');
    await answerIfAsked('Order again');
    expect(/^Close$/);
  },
};
