import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { createFollower, type Question } from './createFollower';
import { createTeller, type Message } from './createTeller';
import {
  currentUserId,
  type Entry,
  onJournalChange,
  readEntries,
  registerKind,
  type StoredEntry,
  whenJournalRestored,
  writeEntry,
} from './entries';

export const DAY_MS = 24 * 60 * 60 * 1000;

/** What the record of every order, sale, bid or application has. */
export interface Progress {
  /** Once it is "ended", the record goes as soon as there is nothing left to tell. */
  stage: string;
  /** What its user has yet to be told. It stays until it has been on the screen for its time. */
  untold?: Message;
  /** What has become known of it, and when. */
  facts?: readonly { at: number }[];
}

/** The app has ended since, and with it whatever was waiting for a response. */
export interface Restart {
  type: 'restart';
}

interface Options<Data extends Progress, Event> {
  /** The name in the journal. */
  kind: string;
  /** How long a record is kept after its last change. */
  maxAgeOf?(record: Data): number;
  /**
   * What an event makes of a record: the same object if it comes too late to change anything, and
   * nothing once the record isn't needed any more.
   */
  next(record: Data & Entry, event: Event | Restart, now: number): Data | undefined;
  /**
   * What the host is asked, or asked to do, as long as the record is as it is. It is repeated until
   * the answer has changed the record, so it must do no harm twice.
   */
  question?(record: Data & Entry): Question<Event> | undefined;
  /** Added to the messages about a record, which may have the same name as another of the user's. */
  detail?(record: Data & Entry): string;
}

const STORAGE_FULL =
  "Your phone's storage is full, so we can't go on safely. Please free some space, and try again.";

let count = 0;

/** All journals, for `resumeJournals`. */
const journals: { resume(): void }[] = [];

/** After a start or a sign-in, goes on with what the user has left unfinished. Never rejects. */
export async function resumeJournals(): Promise<void> {
  await whenJournalRestored();
  for (const journal of journals) journal.resume();
}

/**
 * Keeps one record for each order from before its first request until its user has been told how it
 * has ended: a phone may end the app at any moment, above all while another app takes the payment. A
 * record outlasts a restart and a sign-out, and is shown to its own user only. Nothing here rejects.
 */
export function createJournal<Data extends Progress, Event>({
  kind,
  maxAgeOf = () => DAY_MS,
  next,
  question = () => undefined,
  detail = () => '',
}: Options<Data, Event>) {
  type Own = Data & Entry;
  type Stored = Own & StoredEntry;

  const isOfKind = (entry: StoredEntry): entry is Stored => entry.kind === kind;
  const findOfAnyUser = (id: string) =>
    readEntries()
      .filter(isOfKind)
      .find((own) => own.id === id);

  let lastList: readonly Own[] = [];
  function list(): readonly Own[] {
    const own = readEntries()
      .filter(isOfKind)
      .filter(({ userId, expiresAt }) => userId === currentUserId() && Date.now() < expiresAt);
    const isSame = own.length === lastList.length && own.every((each, i) => each === lastList[i]);
    if (!isSame) lastList = own;
    return lastList;
  }
  const find = (id: string) => list().find((own) => own.id === id);

  function apply(record: Stored, event: Event | Restart): Stored | undefined {
    const changed = next(record, event, Date.now());
    if (changed === record) return record;
    if (!changed || (changed.stage === 'ended' && !changed.untold)) return undefined;
    const { id, userId, startedAt } = record;
    return { ...changed, id, userId, startedAt, expiresAt: Date.now() + maxAgeOf(changed), kind };
  }
  registerKind(kind, (entry) => (isOfKind(entry) ? apply(entry, { type: 'restart' }) : entry));

  async function write(id: string, record: Stored | undefined): Promise<boolean> {
    const isStored = writeEntry(id, record);
    attend(id);
    return isStored;
  }

  /** Writes down what has happened. A record that has moved on stays as it is. */
  async function receive(id: string, event: Event): Promise<Own | undefined> {
    const record = findOfAnyUser(id);
    const changed = record && apply(record, event);
    if (changed !== record) await write(id, changed);
    return findOfAnyUser(id);
  }

  async function markTold(id: string): Promise<void> {
    const record = findOfAnyUser(id);
    if (!record) return;
    const isOver = record.stage === 'ended';
    await write(id, isOver ? undefined : Object.assign({}, record, { untold: undefined }));
  }

  const { follow, ask } = createFollower({ find, question, receive });
  const teller = createTeller({ find, detailOf: detail, markTold });

  function attend(id: string): void {
    const record = find(id);
    if (!record) return;
    follow(record);
    teller.tell(record);
  }
  journals.push({
    resume() {
      for (const { id } of list()) attend(id);
    },
  });

  /** Resolves with whether the step may begin: it is stored, and its user is still there. */
  async function commit(id: string, record?: Stored, previous?: Stored): Promise<boolean> {
    const hasSignedOut = watchSignOut();
    const isStored = await writeEntry(id, record);
    if (isStored && !hasSignedOut()) {
      attend(id);
      return true;
    }
    if (findOfAnyUser(id) === record) await writeEntry(id, previous);
    if (!hasSignedOut()) showToast('error', STORAGE_FULL);
    return false;
  }

  function create(data: Data, startedAt = Date.now()): Stored {
    const now = Date.now();
    const id = `${kind} ${now}.${++count}`;
    const expiresAt = now + maxAgeOf(data);
    return { ...data, id, userId: currentUserId(), startedAt, expiresAt, kind };
  }

  return {
    /** The signed-in user's records. It stays the same object until one of them changes. */
    list,
    find,
    /** Called after every change of the journal. */
    onChange: onJournalChange,

    /** Resolves with the new record, or with nothing if the step must not begin. */
    async begin(data: Data): Promise<Own | undefined> {
      const record = create(data);
      return (await commit(record.id, record)) ? record : undefined;
    },

    /** Writes down what was begun on another phone. */
    adopt(data: Data, startedAt: number): void {
      const record = create(data, startedAt);
      void write(record.id, record);
    },

    /**
     * Writes down what the user has chosen, before it is sent. Resolves with whether the step may begin:
     * not if the phone can't store it, or if the record has moved on.
     */
    async choose(id: string, event: Event): Promise<boolean> {
      const record = find(id) && findOfAnyUser(id);
      const chosen = record && apply(record, event);
      return chosen !== record && commit(id, chosen, record);
    },

    receive,
    /** Call it for the earlier tries when the user tries again: their failures would read like the new one's. */
    async forgetFailure(id: string): Promise<void> {
      if (find(id)?.untold?.type === 'error') await markTold(id);
    },
    /** Asks the host at once, and resolves when it has answered or takes too long. */
    ask,
    /** While an order is on the screen, its page tells the news of it. */
    present: teller.present,
  };
}
