import { act } from './act';
import { chooseStart, chooseStep } from './chooseStep';
import type { Failure } from './judge';
import type { Product } from './product';
import { createRandom } from './random';
import * as rules from './rules';
import { describeStep, type Step } from './steps';
import { createTaste } from './taste';
import { createWorld, type World } from './world';

export interface Outcome {
  steps: Step[];
  log: string[];
  /** The first thing that went wrong. */
  failure?: Failure;
  /** How often the user of an ordinary life was asked about an earlier payment. */
  questions?: number;
}

/** In an ordinary life nothing goes wrong but what the user and the bank decide. */
const ACCIDENTS: readonly Step['do'][] = ['host', 'fault', 'other phone', 'restart', 'end session'];
const isOrdinary = (steps: readonly Step[]) => !steps.some((step) => ACCIDENTS.includes(step.do));

const HOUR_MS = 60 * 60 * 1000;

/** A page has this long to notice a change. */
const RELOAD_MS = 5000;

function findUntrueNotice({ phone, product, orders, quirks }: World): string | undefined {
  const page = phone.pageText();
  const isInFront = !phone.layer() && !phone.isPaying() && product.title.test(page);
  const versions = orders.versions();
  // Late hosts may refuse what the user asks for, and not say yet that another phone is the reason.
  const mayBeOutdated = quirks.has('late') && versions.length > 1;
  if (!isInFront || mayBeOutdated) return undefined;
  const untrue = versions.map((known) => rules.findUntrueNotice(page, product, known));
  return untrue.every(Boolean) ? untrue.at(-1) : undefined;
}

function findSilence({ phone, product, orders, judge }: World): string | undefined {
  const page = phone.pageText();
  const isInFront = !phone.layer() && !phone.frontAlert() && product.title.test(page);
  return isInFront ? rules.findSilence(page, product, orders.own(), judge.failedId()) : undefined;
}

/** What nobody meets whose bank and hosts do what they should. */
async function lookForNuisance(world: World): Promise<void> {
  world.judge.check('a needless question', world.judge.needlessQuestion());
  if (!findSilence(world)) return;
  await world.phone.advance(RELOAD_MS);
  world.judge.check('a silent page', findSilence(world));
}

async function lookAtPage(world: World): Promise<void> {
  const { phone, judge, product, orders, quirks } = world;
  const front = phone.frontText();
  judge.read(front);
  const popup = phone.sheet() && product.popup?.test(front) ? front : '';
  judge.onPopup(popup, orders, quirks.has('late'));
  if (!findUntrueNotice(world)) return;
  await phone.advance(RELOAD_MS);
  judge.check('an untrue page', findUntrueNotice(world));
}

const whatIsOpen = ({ phone }: World): rules.Open => ({
  alerts: phone.alerts(),
  hasCheckout: phone.checkout() !== undefined || phone.isPaying(),
  hasSheet: phone.sheet() !== undefined,
});

/** `before` is what was open when the session ended. */
async function signInAgain(world: World, before: rules.Open): Promise<void> {
  const { phone, judge, user } = world;
  if (!phone.isSignedOut()) return;
  const now = whatIsOpen(world);
  judge.check('open over the login screen', rules.findOpenedAfterSignOut(now, before));
  // What the sign-out has left open is answered first, by the next steps.
  const isFree = !now.hasCheckout && now.alerts.every(({ buttons }) => buttons.length === 1);
  if (judge.failure() || !isFree) return;
  judge.tell('signs in again');
  await user.signIn();
}

/** A page with several steps goes back one at a time. */
async function leavePage({ phone, product }: World): Promise<void> {
  for (let left = 5; left > 0 && product.title.test(phone.pageText()); left -= 1) {
    phone.goBack();
    await phone.advance(1200);
  }
}

/** Between two questions about an order whose end isn't known. */
const LONGEST_PAUSE_MS = 5 * 60 * 1000;

/** All faults stop, and an hour passes in which the phone sleeps. Then the page must be right. */
async function endDay(world: World): Promise<void> {
  const { phone, product, judge, line, quirks, hosts, user, orders } = world;
  judge.tell('All faults stop, and an hour passes.');
  line.repair();
  quirks.stopApprovals();
  phone.repair();
  await phone.advance(61_000); // until the last response has come
  await lookAtPage(world);
  await user.closeAll();
  jest.setSystemTime(Date.now() + HOUR_MS);
  orders.catchUp();
  phone.refresh();
  await phone.advance(2000);
  await user.closeAll();
  if (phone.isSignedOut()) await user.signIn();
  if (product.isAsking?.test(phone.pageText())) await phone.advance(LONGEST_PAUSE_MS);
  const page = phone.pageText();
  const forgotten = rules.findForgottenQuestion(page, product, orders.list(), orders.own());
  judge.check('an untrue page', forgotten);
  await leavePage(world);
  await user.closeAll();
  await user.openPage();
  await phone.advance(3000);

  await lookAtPage(world);
  const wrong = rules.findMissingResult(phone.pageText(), product, orders.list());
  judge.check('an untrue page', wrong);
  judge.check('a receipt that is never reported', hosts.unreported()[0]);
  judge.check('not paid out', rules.findMissingPayout(orders.list(), judge.isToldOfPayout()));
  if (!judge.failure()) await product.buyAgain(user);
}

/** Lives the given steps, or random ones of a seed, until something goes wrong. */
export async function live(product: Product, life: readonly Step[] | number): Promise<Outcome> {
  const seed = typeof life === 'number' ? life : 0;
  const world = await createWorld(product, seed);
  const { judge, phone, orders } = world;
  const steps: Step[] = [];
  let openBefore = whatIsOpen(world);

  async function guard(work: () => Promise<void>) {
    if (judge.failure()) return;
    try {
      await work();
    } catch (error) {
      judge.check('an exception', String(error).slice(0, 300));
    }
  }

  const take = (step: Step) =>
    guard(async () => {
      steps.push(step);
      judge.tell(describeStep(step));
      // What is just opening was there before.
      if (step.do === 'end session') await phone.advance(50);
      if (!phone.isSignedOut()) openBefore = whatIsOpen(world);
      world.watch.restart();
      await act(world, step);
      await signInAgain(world, openBefore);
      await lookAtPage(world);
      if (isOrdinary(steps)) await lookForNuisance(world);
    });

  if (typeof life === 'number') {
    const random = createRandom(seed);
    const taste = createTaste(random);
    for (const step of chooseStart(product, random, taste)) await take(step);
    for (let left = random.between(15, 45); left > 0 && !judge.failure(); left -= 1) {
      await take(await chooseStep(world, random, taste));
    }
    if (!taste.isOrdinary && random.chance(0.5)) await take({ do: 'restart', wait: 1000 });
  } else {
    for (const step of life) await take(step);
  }
  // Without an order there is little to see.
  if (typeof life !== 'number' || orders.list().length > 0) await guard(() => endDay(world));
  judge.check('an exception', rules.findProgramError(phone.errors));
  await world.end();
  const questions = isOrdinary(steps) ? judge.questions() : undefined;
  return { steps, log: judge.log, failure: judge.failure(), questions };
}
