import { accountOf } from '../../../sandbox/bullion/account';
import { stateOf, type Trade } from '../../../sandbox/bullion/trades';
import type { Product, Stage } from '../product';

function stageOf(trade: Trade): Stage {
  const state = stateOf(trade);
  if (state === 'accepted') return trade.paidTo ? 'paid out' : 'sold';
  return state === 'failed' ? 'ended' : 'open';
}

/** Messages name an order by its amount, so there are enough for a life. */
const AMOUNTS = Array.from({ length: 50 }, (_, count) => String(301 + 7 * count));

/** Sales of gold, with their payouts. */
export const goldSale: Product = {
  phone: '9000000003',
  async page({ openLink, wait, pressIfShown }) {
    openLink('dazodazizaz://platform/bullion');
    await wait(1200);
    await pressIfShown(/^Sell$/);
  },
  title: /How much would you like to sell/,
  requests: {
    confirmation: { url: /validate-quote$/, after: /^Sell Gold$/ },
    execution: { url: /execute-order$/, after: /^Sell Gold$/, isOrder: true },
    payout: { url: /initiate.payout$/, after: /^Sell Gold$/ },
    orders: { url: /orders.timeline$/, after: /^Sell Gold$/ },
  },
  orders: (person) =>
    accountOf(person)
      .trades.filter(({ side, confirmedAt }) => side === 'SELL' && confirmedAt)
      .map((trade) => ({
        id: trade.orderId,
        stage: stageOf(trade),
        names: [`₹${trade.total}`],
      })),

  quirks: {
    records: (person) => [accountOf(person).trades],
    late: {
      orders: { url: /orders.timeline$/ },
      holdings: { url: /customers.\w+.portfolio$/ },
    },
  },

  buttons: /^(Next|Try again)/,
  texts: { 'Amount in rupees': AMOUNTS },

  underWay: /been sold|may have been made/i,
  mayExist: /been sold|may have been made|was unsuccessful/i,
  payoutFailed: /but not paid out|could not confirm the payout/,
  popup: /All done!|Something went wrong\.\.\./,
  messages: [
    { text: /been sold successfully/, stages: ['sold', 'paid out'], isAboutAny: true },
    { text: /but not paid out/, stages: ['sold'], isAboutAny: true },
    { text: /could not confirm the payout/, stages: ['sold', 'paid out'], isAboutAny: true },
    { text: /was unsuccessful/, stages: ['open', 'ended'] },
  ],
  notices: [{ text: /has been sold/, stages: ['sold', 'paid out'], isAboutAny: true }],
  results: {},

  async buyAgain({ press, type, expect }) {
    await type('Amount in rupees', '300');
    await press(/^Next$/);
    await press(/^Next$/, 2000);
    expect(/^Sell Gold$/);
  },
};
