import type { Random } from './random';

/** Most people want to buy. */
const ONWARD = /^(Invest|Confirm|Pay|Continue|Order again|Proceed|Sign$)/;
const RETREAT = /^(Close|Let the|Lose the|Cancel|Refuse|UPI|Net B)/;
/** The account to which a bank transfer goes is shown beside one of these. */
const TRANSFER = /Pay ₹|Initiate Order/;
const RARE = /^(I did|Where|Call|Sign later)/;

/** What a user likes to press. It differs, so that some lives go deep and others see many accidents. */
export function createTaste(random: Random) {
  /** How readily the user stops half-way, or changes the way to pay. */
  const hesitation = random.pick([0.3, 1, 3]);
  /** Some choose a bank transfer, and then think better of it. */
  const isUndecided = random.chance(0.3);
  /** How often each was chosen, at its place and altogether. */
  const chosen = new Map<string, number>();

  /** Nobody turns back at the same point again and again. */
  const timesChosen = (place: string) => (chosen.get(place) ?? 0) + 1;

  function weightOf(name: string, place: string): number {
    const isSecondThought = name === 'Close' && TRANSFER.test(place);
    if (isUndecided && (isSecondThought || /^(NEFT|Pay online|Let the)/.test(name)))
      return 9 / timesChosen(name);
    if (ONWARD.test(name)) return 3;
    if (RETREAT.test(name)) return hesitation / timesChosen(`${place}: ${name}`) ** 2;
    return RARE.test(name) ? 0.4 : 2;
  }

  /** Who signs in more often within half an hour gets no code. */
  let sessions = 4;

  const isOrdinary = random.chance(0.25);

  return {
    /** Nothing goes wrong but what the user and the bank decide. */
    isOrdinary,
    hasOtherPhone: !isOrdinary && random.chance(0.15),
    canEndSession() {
      sessions -= 1;
      return sessions >= 0;
    },
    /** How often the user leaves, the app ends, or the session does. */
    accidents: isOrdinary ? 0 : random.pick([0.1, 0.5, 1]),
    choose(names: readonly string[]): string {
      const place = names.join();
      const name = random.pick(names, (each) => weightOf(each, place));
      for (const key of [name, `${place}: ${name}`]) chosen.set(key, timesChosen(key));
      return name;
    },
  };
}

export type Taste = ReturnType<typeof createTaste>;
