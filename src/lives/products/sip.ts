import { accountOf } from '../../../sandbox/bullion/account';
import type { Product } from '../product';

const AMOUNTS = Array.from({ length: 50 }, (_, count) => String(101 + 7 * count));

/** Daily SIPs of gold: set up, and ended. */
export const sip: Product = {
  phone: '9000000003',
  async page({ openScreen, wait }) {
    openScreen('BullionsSIPInvestmentScreen', { mode: 'day' });
    await wait(2500);
  },
  title: /Invest on autopilot/,
  requests: {
    creation: { url: /create-subscription$/, after: /^Pay & set up/ },
    cancellation: { url: /cancel$/, after: /^End SIP$/ },
    list: { url: /subscriptions.subscriptions$/, after: /^(Pay & set up|End SIP|Approve|Got it)/ },
  },
  orders: (person) =>
    accountOf(person).sips.map((each) => ({
      id: each.id,
      names: [`SIP of ₹${each.amount} `],
      stage: each.endedAt === undefined ? 'paid' : 'ended',
    })),

  quirks: {
    records: (person) => [accountOf(person).sips],
    late: { list: { url: /subscriptions.subscriptions$/ } },
    hasApproval: true,
    otherPhone: {
      ends(person) {
        const sip = accountOf(person).sips.find(
          ({ plan, endedAt }) => plan.plan_id === 'XAU-daily' && endedAt === undefined,
        );
        if (sip) sip.endedAt = Date.now();
      },
    },
  },

  // After a late approval a plan may have two SIPs, and the rules can't tell which one a text is about.
  links: /^(?!Let the bank)/,
  buttons: /^(Next|End SIP|Try again)/,
  texts: { 'SIP Amount': AMOUNTS },

  underWay:
    /SIP (has been set up|is active)|may have been set up|both will be debited|starts once|SIP has been stopped/i,
  mayExist: /./,
  popup: /All done!|Something went wrong\.\.\.|has been stopped|may have been stopped/,
  messages: [
    { text: /has been set up\./, stages: ['paid', 'ended'] },
    { text: /could not be set up|has not been set up/, stages: ['open', 'ended'] },
    { text: /has been stopped/, stages: ['ended'] },
    { text: /Unable to cancel/, stages: ['paid'] },
  ],
  notices: [
    { text: /Your daily SIP is active/, stages: ['paid', 'ended'] },
    { text: /You will start investing today/, stages: ['open', 'ended'] },
  ],
  results: { paid: /Your daily SIP is active/, ended: /You will start investing today/ },

  async buyAgain({ press, pressIfShown, expect }) {
    if (await pressIfShown(/^End SIP$/)) {
      await press(/^End SIP$/, 2000);
      await press(/^Got it$/, 2000);
      return;
    }
    await press(/^Next$/);
    expect(/^Pay & set up/);
  },
};
