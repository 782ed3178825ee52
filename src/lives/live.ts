import crypto from 'node:crypto';
import { chooseStep } from './chooseStep';
import { createHosts } from './hosts';
import { createLine } from './line';
import { createPhone } from './phone';
import type { Order, Product } from './product';
import { createRandom } from './random';
import * as rules from './rules';
import { describeStep, type Step } from './steps';
import { followOrders } from './truth';
import { createUser } from './user';
import { createWebPages } from './webPages';

export interface Failure {
  rule: string;
  text: string;
}

export interface Outcome {
  steps: Step[];
  log: string[];
  /** The first thing that went wrong. */
  failure?: Failure;
}

const START = new Date('2026-12-28T05:30:00Z').getTime(); // 11:00 in India
const HOUR_MS = 60 * 60 * 1000;

/** A page has this long to notice a change. */
const RELOAD_MS = 5000;

/** The same ids, keys and delays in every run. */
function removeChance(seed: number) {
  let count = 0;
  const nextId = () => {
    count += 1;
    return `${count.toString(16).padStart(8, '0')}-0000-4000-8000-000000000000` as const;
  };
  const random = createRandom(seed);
  const mocks = [
    jest.spyOn(crypto, 'randomUUID').mockImplementation(nextId),
    jest.spyOn(Math, 'random').mockImplementation(random.next),
  ];
  return () => {
    for (const mock of mocks) mock.mockRestore();
  };
}

/** Lives the given steps, or random ones of a seed, until something goes wrong. */
export async function live(product: Product, life: readonly Step[] | number): Promise<Outcome> {
  jest.useFakeTimers({ now: START });
  const seed = typeof life === 'number' ? life : 0;
  const restoreChance = removeChance(seed);
  const steps: Step[] = [];
  const log: string[] = [];
  let failure: Failure | undefined;
  let hasMoved = false;
  /** The user has read, since money moved last, that it is under way. */
  let isTold = false;

  const tell = (text: string) => {
    const seconds = Math.round((performance.now() - begin) / 100) / 10;
    log.push(`${String(seconds).padStart(7)}s  ${text}`);
  };
  const begin = performance.now();
  function check(rule: string, wrong: string | undefined) {
    if (!wrong) return;
    tell(`  !!! ${rule}: ${wrong}`);
    failure ??= { rule, text: wrong };
  }

  function moveMoney(what: string) {
    tell(`  ${what}`);
    check('money moves again', rules.findSecondPayment(!hasMoved, isTold));
    hasMoved = true;
    isTold = false;
  }
  function onChange({ id, stage }: Order) {
    if (stage === 'paid' || stage === 'sold') moveMoney(`ORDER ${id} IS ${stage.toUpperCase()}`);
    else tell(`  order ${id} is ${stage}`);
  }
  function read(text: string) {
    if (product.underWay.test(text)) isTold = true;
  }
  function onMessage(text: string) {
    tell(`    says "${text}"`);
    read(text);
    check('an untrue message', rules.findUntrueMessage(text, product, orders.list()));
  }

  const hosts = createHosts(() => orders.update());
  const person = await hosts.findPerson(product.phone);
  const orders = followOrders({ product, person, hasPaid: hosts.hasPaid, onChange });
  const line = createLine(hosts, product);
  const phone = createPhone(hosts, line, onMessage);
  const user = createUser(phone, product);
  const webPages = createWebPages(hosts);

  const findUntrueNotice = () => {
    const text = phone.pageText();
    const isInFront = !phone.layer() && !phone.isPaying() && product.title.test(text);
    return isInFront ? rules.findUntrueNotice(text, product, orders.list()) : undefined;
  };
  async function lookAtPage() {
    read(phone.pageText());
    if (!findUntrueNotice()) return;
    await phone.advance(RELOAD_MS);
    check('an untrue page', findUntrueNotice());
  }

  const open = (): rules.Open => ({
    alerts: phone.alerts(),
    hasCheckout: phone.checkout() !== undefined,
    hasSheet: phone.sheet() !== undefined,
  });
  let beforeSignOut: rules.Open = { alerts: [], hasCheckout: false, hasSheet: false };

  async function signInAgain() {
    if (!phone.isSignedOut()) return;
    const now = open();
    check('open over the login screen', rules.findOpenedAfterSignOut(now, beforeSignOut));
    // What the sign-out has left open is answered first, by the next steps.
    const isFree = !now.hasCheckout && now.alerts.every(({ buttons }) => buttons.length === 1);
    if (failure || !isFree) return;
    tell('signs in again');
    await user.signIn();
  }

  function press(name: string) {
    const button = phone.buttons().findLast((each) => each.name === name);
    if (!button || phone.alerts().length > 0) return;
    const isTransfer = product.transfer?.test(name) && orders.list().at(-1)?.stage === 'transfer';
    if (isTransfer) moveMoney('THE USER TRANSFERS THE AMOUNT');
    phone.press(button.node);
  }

  async function restart(ms: number) {
    await phone.end();
    jest.advanceTimersByTime(ms);
    await phone.start();
    await user.openPage();
  }

  async function act(step: Step) {
    if (step.do === 'fault') {
      if (step.request === undefined) phone.addFault(step.kind, step.wait);
      else line.addFault({ request: step.request, kind: step.kind, ms: step.wait });
      return;
    }
    if (step.do === 'restart') return restart(step.wait);
    if (step.do === 'end session') {
      if (!phone.isSignedOut()) beforeSignOut = open();
      await hosts.endSessions();
      phone.refresh();
    } else if (phone.isPaying()) {
      // The gateway's page covers the app.
    } else if (step.do === 'answer') {
      const alert = phone.alerts().at(-1);
      if (alert) await phone.answer(alert, step.name);
    } else if (step.do === 'choose') {
      const webPage = phone.webPage();
      if (webPage) await webPages.choose(webPage, step.name);
    } else if (step.do === 'type') {
      const field = phone.fields().find(({ name }) => name === step.name);
      if (field) phone.type(field.node, step.text);
    } else if (step.do === 'press') press(step.name);
    else if (step.do !== 'wait' && !phone.layer()) {
      phone.goBack();
      if (step.do === 'leave') {
        await phone.advance(step.wait);
        await user.openPage();
      }
    }
    await phone.advance(step.wait);
  }

  async function guard(work: () => Promise<void>) {
    try {
      await work();
    } catch (error) {
      check('an exception', String(error).slice(0, 300));
    }
  }

  async function liveStep(step: Step) {
    steps.push(step);
    tell(describeStep(step));
    await guard(async () => {
      await act(step);
      await signInAgain();
      await lookAtPage();
    });
  }

  /** All faults stop, and an hour passes in which the phone sleeps. */
  async function end() {
    tell('All faults stop, and an hour passes.');
    line.repair();
    phone.repair();
    await phone.advance(61_000); // until the last response has come
    await user.closeAll();
    jest.setSystemTime(Date.now() + HOUR_MS);
    phone.refresh();
    await phone.advance(2000);
    await user.closeAll();
    await signInAgain();
    phone.goBack();
    await user.openPage();
    await phone.advance(3000);
    await lookAtPage();
    check('an untrue page', rules.findMissingResult(phone.pageText(), product, orders.list()));
    check('not paid out', rules.findMissingPayout(orders.list()));
    if (!failure) await product.buyAgain(user);
  }

  const session = await hosts.signIn(product.phone);
  phone.write('session', JSON.stringify(session));
  await phone.start();
  await user.openPage();
  if (typeof life === 'number') {
    const random = createRandom(seed);
    const count = random.between(12, 30);
    while (steps.length < count && !failure) {
      await liveStep(await chooseStep({ product, phone, line, webPages, random }));
    }
    if (!failure && random.chance(0.5)) await liveStep({ do: 'restart', wait: 1000 });
  } else {
    for (const step of life) if (!failure) await liveStep(step);
  }
  if (!failure && (steps.length === life || orders.list().length > 0)) await guard(end);
  check('an exception', rules.findProgramError(phone.errors));
  await phone.end();
  phone.restore();
  jest.clearAllTimers();
  restoreChance();
  return { steps, log, failure };
}
