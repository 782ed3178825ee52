import type { Judge } from './judge';
import type { Phone } from './phone';
import type { Product } from './product';
import { renderCount } from './react';

/** A sentence that stays this long wasn't shown by mistake. */
const LASTING_MS = 3000;

interface Options {
  product: Product;
  phone: Phone;
  judge: Judge;
  /** The true time: the phone's clock may be wrong, and be put right. */
  now(): number;
}

/** Looks for invitations to order again that come and go by themselves. */
export function createWatch({ product, phone, judge, now }: Options) {
  let renders = -1;
  let shown = new Set<string>();
  /** When the user first saw what has come since the last step. */
  let fresh = new Map<string, number>();
  let isOvertaken = false;

  function readNotices(): Set<string> | undefined {
    const page = phone.pageText();
    if (!product.title.test(page)) return undefined;
    const found = product.notices
      .filter(({ isInvitation }) => isInvitation)
      .map(({ text }) => text.exec(page)?.[0]);
    return new Set(found.filter((text) => text !== undefined));
  }

  return {
    /** Call it before the user does something, and when an order has changed. */
    restart() {
      fresh = new Map();
    },
    /** From now on a load may take back what was true for this phone alone. */
    noteOtherPhone() {
      isOvertaken = true;
    },
    /** Call it every half second. */
    look() {
      if (renderCount() === renders) return;
      renders = renderCount();
      const notices = readNotices();
      if (!notices) {
        shown = new Set();
        fresh = new Map(); // the user has left
        return;
      }
      for (const [text, since] of fresh) {
        const isGone = !notices.has(text);
        const isBrief = now() - since < LASTING_MS;
        if (isGone && isBrief && !isOvertaken)
          judge.check('a sentence that is taken back', `"${text}"`);
        if (isGone || !isBrief) fresh.delete(text);
      }
      for (const text of notices) {
        if (!shown.has(text) && !phone.layer()) fresh.set(text, now());
      }
      shown = notices;
    },
  };
}
