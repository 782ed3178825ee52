import { oneAtATime } from '@/http/oneAtATime';
import { onSignOut, watchSignOut } from '@/http/signOutWatch';
import { dropResultToasts, showResultToast } from '@/platform/toast';
import { tellUser } from '../askUser';
import type { Entry } from './entries';

/** What there is to tell of an order. */
export interface Message {
  type: 'success' | 'error';
  /** It names the order, since its user may be anywhere by now. */
  text: string;
  /** What the order's own page says in an alert instead: its title and its text. */
  onPage?: readonly [title: string, text?: string];
}

type Told = Entry & { untold?: Message };

/**
 * Resolves once the user has seen it, or with false if they have left too soon. Returns nothing if the
 * page can't show it now.
 */
export type Present<Own> = (record: Own, message: Message) => Promise<unknown> | undefined;

interface Options<Own extends Told> {
  find(id: string): Own | undefined;
  /** What tells the order from others of the same name. */
  detailOf(record: Own): string;
  markTold(id: string, message: Message): Promise<void>;
}

// They are about the last user's orders, and are told at the next sign-in.
onSignOut(dropResultToasts);

const showAlert: Present<unknown> = (_, { onPage }) => onPage && tellUser(...onPage);

/** Tells users how their orders have ended: on the order's page, or in a toast wherever they are. */
export function createTeller<Own extends Told>({ find, detailOf, markTold }: Options<Own>) {
  const running = oneAtATime<void>();
  const pages = new Map<string, Present<Own>>();

  async function tellAll(id: string): Promise<void> {
    const hasSignedOut = watchSignOut();
    for (let record = find(id); record?.untold; record = find(id)) {
      const message = record.untold;
      const isWanted = () => !hasSignedOut() && find(id)?.untold === message;
      const { type } = message;
      const text = [message.text, detailOf(record)].filter(Boolean).join(' ');
      const presenting = pages.get(id)?.(record, message);
      const isSeen = presenting !== undefined && (await presenting) !== false;
      if (!isSeen) await showResultToast(type, text, isWanted);
      if (hasSignedOut()) return;
      if (isWanted()) await markTold(id, message);
    }
  }

  return {
    tell({ id, untold }: Own): void {
      if (untold) void running.run(id, () => tellAll(id));
    },

    /** Returns the function that ends this. */
    present(id: string, present: Present<Own> = showAlert): () => void {
      pages.set(id, present);
      return () => {
        if (pages.get(id) === present) pages.delete(id);
      };
    },
  };
}
