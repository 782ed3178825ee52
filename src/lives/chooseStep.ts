import { LOADS, REQUEST_FAULTS } from './line';
import type { Product } from './product';
import { chooseQuirks } from './quirks';
import type { Random } from './random';
import type { Step } from './steps';
import type { Taste } from './taste';
import type { World } from './world';

/** Longer than the app blocks a page for. */
const LONG_WAIT_MS = 15_500;

/** They change nothing, or lead out of the app. What is approved there is a quirk of the hosts. */
const BORING = /^(About|Copy|View|Close the note|WhatsApp|Other app|Show|Hide|Slide|Approve later)/;

/** That nothing was paid, or that an application was rejected. */
const DENIAL = /^(I did not pay|No, I did not|Apply again)/;

/** How a life begins: with the quirks of its hosts. In some, the phone's clock is put right only later. */
export function chooseStart(product: Product, random: Random, { isOrdinary }: Taste): Step[] {
  if (isOrdinary) return [{ do: 'wait', wait: 100 }];
  return [
    random.chance(0.1)
      ? { do: 'fault', kind: 'clock a day ahead', wait: random.between(10, 200) * 1000 }
      : { do: 'wait', wait: 100 },
    ...chooseQuirks(product, random).map(({ ms, ...quirk }) => ({
      do: 'host' as const,
      ...quirk,
      wait: ms,
    })),
  ];
}

function chooseWait({ line }: World, random: Random): number {
  if (line.isFaulty() && random.chance(0.5)) return LONG_WAIT_MS;
  return random.chance(0.85) ? random.between(4, 30) * 100 : random.between(3, 60) * 1000;
}

function chooseFault(
  { product, line }: World,
  random: Random,
  names: readonly string[],
): Step | undefined {
  if (random.chance(0.02)) {
    const wait = random.between(5, 120) * 1000;
    return { do: 'fault', kind: random.pick(['storage full', 'silent checkout']), wait };
  }
  if (random.chance(0.03)) {
    return { do: 'fault', kind: 'refused', request: random.pick(Object.keys(LOADS)), wait: 0 };
  }
  const next = Object.entries(product.requests)
    .filter(
      ([request, { after }]) => names.some((name) => after.test(name)) && !line.isFaulty(request),
    )
    .map(([request]) => request);
  // Most lives shall come as far as the payment.
  const chance = next.some((request) => product.requests[request]?.isOrder) ? 0.1 : 0.3;
  if (next.length === 0 || !random.chance(chance)) return undefined;
  const kind = random.pick(REQUEST_FAULTS, (each) => (/answer/.test(each) ? 3 : 1));
  return { do: 'fault', kind, request: random.pick(next), wait: random.between(1, 60) * 1000 };
}

function chooseText(
  { product: { texts = {} }, phone }: World,
  random: Random,
  wait: number,
): Step | undefined {
  const empty = phone
    .fields()
    .filter(({ name, node }) => texts[name] && !texts[name].includes(node.props.value));
  if (empty.length === 0 || random.chance(0.1)) return undefined;
  const { name } = random.pick(empty);
  return { do: 'type', name, text: random.pick(texts[name] ?? []), wait };
}

/** Chooses what happens next, by what is on the screen. */
export async function chooseStep(world: World, random: Random, taste: Taste): Promise<Step> {
  const { product, phone, webPages, orders } = world;
  const { accidents } = taste;
  const webPage = phone.webPage();
  const choices = webPage ? await webPages.choices(webPage) : [];
  const links = choices.map(({ name }) => name).filter((name) => product.links?.test(name) ?? true);
  // Users look at their bank account or their mail first, as the app asks them to.
  const hasPaid = orders.isLastDebited() || world.line.isLate('payment');
  const isTrue = (name: string) => !(DENIAL.test(name) && hasPaid);
  const names = phone
    .buttons()
    .map(({ name }) => name)
    .filter((name) => (phone.layer() ? !BORING.test(name) : product.buttons.test(name)))
    .filter(isTrue);

  const fault = taste.isOrdinary ? undefined : chooseFault(world, random, [...names, ...links]);
  if (fault) return fault;
  const wait = chooseWait(world, random);
  if (random.chance(0.04 * accidents)) return { do: 'restart', wait };
  const elsewhere = Object.keys(product.quirks?.otherPhone ?? {});
  if (taste.hasOtherPhone && elsewhere.length > 0 && random.chance(0.06)) {
    return { do: 'other phone', name: random.pick(elsewhere), wait };
  }
  if (random.chance(0.04 * accidents) && taste.canEndSession()) return { do: 'end session', wait };
  if (phone.isPaying()) return { do: 'wait', wait: LONG_WAIT_MS };
  if (random.chance(0.05)) return { do: 'wait', wait };

  const alert = phone.frontAlert();
  if (alert) {
    const answers = alert.buttons.map(({ text }) => text).filter(isTrue);
    return { do: 'answer', name: taste.choose(answers), wait };
  }
  if (links.length > 0 && random.chance(0.9)) {
    return {
      do: 'choose',
      name: taste.choose(links),
      wait: random.chance(0.7) ? 5000 : wait,
    };
  }
  const text = chooseText(world, random, wait);
  if (text) return text;
  if (!phone.layer() && random.chance(0.15 * accidents))
    return { do: random.chance(0.8) ? 'leave' : 'back', wait };
  if (names.length === 0) return { do: phone.layer() ? 'wait' : 'leave', wait: LONG_WAIT_MS };
  return { do: 'press', name: taste.choose(names), wait };
}
