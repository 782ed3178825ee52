import type { CheckoutState } from './checkouts';
import type { FollowedOrders } from './orders';
import type { Order, Product, Stage } from './product';
import * as rules from './rules';

export interface Failure {
  rule: string;
  text: string;
}

/** Whether the user has read a text since the last time that something was done. */
function createWarnings(text: RegExp) {
  let isWarned = true; // the first time needs no warning
  return {
    isWarned: () => isWarned,
    read(seen?: string) {
      isWarned ||= seen === undefined || text.test(seen);
    },
    restart() {
      isWarned = false;
    },
  };
}

/** Writes down what happens in a life, and the first thing that breaks a rule. */
export function createJudge(product: Product) {
  const begin = performance.now();
  const log: string[] = [];
  let failure: Failure | undefined;

  const payments = createWarnings(product.underWay);
  const sentOrders = createWarnings(product.mayExist);
  let isToldOfPayout = false;
  let lastPopup = '';
  /** The orders of whose payment no message has told the user. */
  const untold = new Set<string>();
  /** How each checkout has ended. */
  const checkouts: CheckoutState[] = [];
  let questions = 0;
  let needlessQuestion: string | undefined;
  /** The order whose checkout has come to nothing. */
  let failedId = '';

  function tell(text: string) {
    const seconds = Math.round((performance.now() - begin) / 100) / 10;
    log.push(`${String(seconds).padStart(7)}s  ${text}`);
  }

  function check(rule: string, wrong: string | undefined) {
    if (!wrong) return;
    tell(`  !!! ${rule}: ${wrong}`);
    failure ??= { rule, text: wrong };
  }

  function read(text: string) {
    payments.read(text);
    sentOrders.read(text);
    isToldOfPayout ||= product.payoutFailed?.test(text) ?? false;
  }

  function onMoneyMoved(what: string) {
    tell(`  ${what}`);
    check('money moves again', rules.findBlindRepeat(payments.isWarned()));
    payments.restart();
  }

  /** `hasLateHosts`: the app may be told what was true before the user took another phone. */
  function onMessage(text: string, followed: FollowedOrders, hasLateHosts: boolean) {
    const orders = followed.list();
    const own = followed.own();
    tell(`    says "${text.trim().slice(0, 300)}"`);
    read(text);
    if (rules.QUESTION.test(text)) questions += 1;
    needlessQuestion ??= rules.findNeedlessQuestion(text, checkouts);
    const news = orders.filter(({ id }) => untold.has(id) || id === own?.id);
    const untrue = rules.findUntrueMessage(text, product, orders, news);
    const wasTrue =
      hasLateHosts &&
      followed.versions().some((old) => !rules.findUntrueMessage(text, product, old, []));
    check('an untrue message', wasTrue ? undefined : untrue);
    const told = news.find((order) => untold.has(order.id) && rules.isTrueOf(text, product, order));
    if (told) untold.delete(told.id);
  }

  return {
    log,
    failure: () => failure,
    tell,
    check,
    read,
    isToldOfPayout: () => isToldOfPayout,
    onMoneyMoved,
    failedId: () => failedId,
    needlessQuestion: () => needlessQuestion,
    onCheckout(state: CheckoutState) {
      if (state !== 'open') checkouts.pop();
      checkouts.push(state);
    },
    /** How often the user was asked about an earlier payment. */
    questions: () => questions,
    /** The user knows what has just happened. */
    assumeTold() {
      payments.read();
      sentOrders.read();
    },

    onOrderChange({ id, stage }: Order, before: Stage | undefined, isElsewhere: boolean) {
      if (stage === 'paid' || stage === 'transfer') untold.add(id);
      else untold.delete(id);
      const hasClosed = ['declined', 'closed'].includes(checkouts.at(-1) ?? '');
      if (stage === 'ended' && before === 'signed' && hasClosed) failedId = id;
      // The money has come back.
      if (before === 'paid' && stage === 'ended') payments.read();
      if (stage === 'paid' || stage === 'sold') onMoneyMoved(`ORDER ${id} IS ${stage}`);
      else tell(`  order ${id} is ${stage}`);
      if (!isElsewhere) check('a lost order', rules.findLostTransfer(before, stage));
    },

    /** `isLastLost`: the app hasn't heard what has become of the last one. */
    onOrderSent(isLastLost: boolean) {
      check('ordered again', rules.findBlindRepeat(!isLastLost || sentOrders.isWarned()));
      sentOrders.restart();
    },

    onMessage,
    /** `text` is that of the popup on the screen, if there is one. It has to be true when it opens. */
    onPopup(text: string, orders: FollowedOrders, hasLateHosts: boolean) {
      if (text && text !== lastPopup) onMessage(text, orders, hasLateHosts);
      lastPopup = text;
    },
  };
}

export type Judge = ReturnType<typeof createJudge>;
