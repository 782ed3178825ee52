import { bondOrdersOf } from '../../../sandbox/bonds/orders';
import type { Order, Product } from '../product';

const ISSUE = 'nilgiriipo1';
const PLACE = /^(Subscribe|Pre-Book) Now$/;

/** An application has a bid for each series. */
function applicationsOf(person: Parameters<Product['orders']>[0]): Order[] {
  const stages = new Map<string, Order['stage']>();
  for (const { bid, ended } of bondOrdersOf(person)) {
    if (bid?.issue === ISSUE) stages.set(bid.applicationNo, ended ? 'ended' : 'paid');
  }
  return [...stages].map(([id, stage]) => ({ id, stage }));
}

/** A bid for a public issue. It is paid once a UPI mandate has been asked for. */
export const bid: Product = {
  phone: '9000000009',
  async page({ openLink, wait, pressIfShown }) {
    openLink(`dazodazizaz://dazodazizaz-asset/ipo/${ISSUE}`);
    await wait(1200);
    await pressIfShown(/^Show All Transactions$/);
  },
  title: /Issue Structure/,
  requests: {
    bid: { url: /ipo.bid$/, after: PLACE, isOrder: true },
    cancellation: { url: /cancelApplication/, after: /^Confirm$/ },
    refresh: { url: /ipo.status/, after: /^Refresh$/ },
    bids: { url: /pg.timeline/, after: /^((Subscribe|Pre-Book) Now|Confirm|Refresh|Bid again)$/ },
  },
  orders: applicationsOf,

  quirks: {
    records: (person) => [bondOrdersOf(person)],
    late: { bids: { url: /pg.timeline$/ } },
  },

  buttons: /^(next|(subscribe|pre-book) now|bid again|try again|cancel|refresh)$/i,
  texts: { 'UPI Id': ['vikram.r', 'vikram', 'unknown'] },

  underWay: /submitted|(may have|has) been placed|Bid cancelled/,
  mayExist: /submitted|been placed|was not placed|Bid cancelled/,
  isAsking: /not confirmed yet/,
  messages: [
    { text: /submitted/, stages: ['paid', 'ended'], isAboutAny: true },
    // These are answers to a bid that the host has refused, so it has no order.
    {
      text: /(not placed|unable to place)(?!: (Not now|Your session has expired))/,
      stages: ['open', 'ended'],
    },
    { text: /Bid cancelled!|has been cancelled/, stages: ['ended'], isAboutAny: true },
    { text: /was not cancelled/, stages: ['paid'], isAboutAny: true },
  ],
  notices: [
    { text: /has been placed/, stages: ['paid'], isAboutAny: true },
    { text: /you have no transactions/, stages: ['open'] },
  ],
  results: { paid: /Bid pending/, ended: /Bid (cancelled|rejected|failed)/ },

  async buyAgain({ press, pressIfShown }) {
    await pressIfShown(/^Bid again$/);
    await pressIfShown(/^Next$/);
    await pressIfShown(/^Next$/);
    await press(PLACE);
  },
};
