import { accountOf } from '../../../sandbox/bullion/account';
import { stateOf, type Trade } from '../../../sandbox/bullion/trades';
import type { Product, Stage } from '../product';

function stageOf(trade: Trade): Stage {
  const state = stateOf(trade);
  if (state === 'failed') return 'ended';
  return state === 'accepted' || state === 'pending' ? 'paid' : 'open';
}

/** Messages name an order by its amount, so there are enough for a life. */
const AMOUNTS = Array.from({ length: 50 }, (_, count) => String(501 + 7 * count));

/** Purchases of gold. */
export const gold: Product = {
  phone: '9000000003',
  async page({ openLink, wait, pressIfShown }) {
    openLink('dazodazizaz://platform/bullion');
    await wait(1200);
    await pressIfShown(/^Buy more$/);
  },
  title: /Choose an amount or quantity/,
  requests: {
    confirmation: { url: /validate-quote$/, after: /^Continue$/ },
    session: { url: /instant-payment$/, after: /^Continue$/ },
    payment: { url: /gateway.pay$/, after: /^Let the payment fail$/ },
    status: { url: /payments.status$/, after: /^Let the payment fail$/ },
  },
  orders: (person) =>
    accountOf(person)
      .trades.filter(({ side, plan, confirmedAt }) => side === 'BUY' && !plan && confirmedAt)
      .map((trade) => ({
        id: trade.orderId,
        stage: stageOf(trade),
        names: [`₹${trade.total}`, `${trade.grams} gm`],
      })),

  quirks: {
    records: (person) => [accountOf(person).trades],
    late: {
      status: { url: /payments.status$/, hasNew: true },
      orders: { url: /orders.timeline$/ },
      holdings: { url: /customers.\w+.portfolio$/ },
    },
    words: Object.fromEntries(
      [
        ['FAILED', 'VOID'],
        ['FAILED', 'CANCELLED'],
        ['FAILED', 'USER_DROPPED'],
        ['PENDING', 'PROCESSING'],
      ].map(([from, to = '']) => [
        to,
        { url: /payments.status$/, from: `"${from}"`, to: `"${to}"` },
      ]),
    ),
    hasApproval: true,
  },

  buttons: /^(Buy one-time|I did not pay|Try again)/,
  texts: { 'Amount in rupees': AMOUNTS },

  underWay: /may be on its way|you would pay twice|added to your portfolio/i,
  mayExist: /./,
  isAsking: /We have not heard how it ended/,
  popup: /All done!|Something went wrong\.\.\./,
  messages: [
    { text: /added to your portfolio/, stages: ['paid'] },
    { text: /was unsuccessful/, stages: ['open', 'ended'] },
  ],
  notices: [],
  results: {},

  async buyAgain({ press, pressIfShown, answerIfAsked, expect }) {
    await pressIfShown(/^I did not pay/);
    await press(/^Buy one-time$/, 2000);
    await answerIfAsked('No, I did not');
    await answerIfAsked('Order again');
    expect(/^Continue$/);
  },
};
