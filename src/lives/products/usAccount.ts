import { isOpen, usAccountOf } from '../../../sandbox/usStocks/account';
import type { Actions } from '../actions';
import type { Product } from '../product';

const INVITATION = /Set up global access/;

/** Answers all questions, as a student: their applications are reviewed for half a minute. */
async function fillIn({ pressIfShown, press, pressAll, readToEnd }: Actions) {
  if (!(await pressIfShown(/^Employment type$/))) return;
  await press(/^Information$/);
  await press(/^Employment status$/);
  await press(/^Student$/);
  await press(/^Next$/);
  await pressAll(/^\$5000/);
  await press(/^10\+ years$/);
  await press(/^Next$/);
  await readToEnd();
}

/** An application for an account for US stocks. It is "paid" while it is reviewed, and then "paid out". */
export const usAccount: Product = {
  phone: '9000000009',
  async page(user) {
    user.openScreen('USStocksScreen', undefined);
    await user.wait(4000); // until it is known whether there is an account
    await user.pressIfShown(INVITATION);
    await fillIn(user);
  },
  title: /Go global with your investments|GLOBAL ACCOUNT SETUP/,
  requests: {
    application: { url: /user.initialize$/, after: /^Agree/, isOrder: true },
    status: { url: /kyc.status$/, after: /^(Agree|View all|Your account)/ },
    'sign-on': { url: /user.sso$/, after: /^View all/ },
  },
  orders(person) {
    const account = usAccountOf(person);
    if (account.opensAt === undefined) return [];
    return [{ id: account.customerId, stage: isOpen(account) ? 'paid out' : 'paid' }];
  },

  quirks: {
    records: (person) => [usAccountOf(person)],
    late: { status: { url: /kyc.status$/ } },
  },

  buttons: /^(Agree|View all stocks|Your account for US stocks)/,

  underWay: /./, // nobody can open a second one
  mayExist: /could not confirm|have received|was not (opened|sent)/,
  messages: [
    { text: /is ready/, stages: ['paid out'] },
    { text: /have received/, stages: ['paid', 'paid out'] },
    { text: /could not confirm|was not (opened|sent)/, stages: ['open'] },
  ],
  notices: [{ text: INVITATION, stages: ['open'] }],
  results: { 'paid out': /^(?![\s\S]*(Set up global access|is being set up))/ },

  async buyAgain({ press, expect }) {
    await press(/^View all stocks$/, 3000);
    expect(/^Close$/);
  },
};
