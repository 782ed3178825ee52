import { logFailure } from '@/http/logFailure';
import { oneAtATime } from '@/http/oneAtATime';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { takesTooLong } from '@/utils/takesTooLong';
import type { Entry } from './entries';

/** Between two questions. The pause doubles each time. */
const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 5 * 60_000;

export interface Question<Event> {
  /** While a record's question is about the same, it is repeated at ever longer intervals. */
  about: string;
  /** Resolves with nothing if the host doesn't know more than we do. */
  send(): Promise<Event | undefined>;
}

interface Options<Own extends Entry, Event> {
  find(id: string): Own | undefined;
  question(record: Own): Question<Event> | undefined;
  receive(id: string, event: Event): Promise<unknown>;
}

/** Asks the host about open records, for as long as their user is signed in. Silent when that fails. */
export function createFollower<Own extends Entry, Event>({
  find,
  question,
  receive,
}: Options<Own, Event>) {
  const questions = oneAtATime<void>();
  const followers = oneAtATime<void>();

  function questionOf(id: string): Question<Event> | undefined {
    const record = find(id);
    return record && question(record);
  }

  async function send(id: string, { send: request }: Question<Event>): Promise<void> {
    const hasSignedOut = watchSignOut();
    const answer = request().then(
      // One that comes late is still worth having.
      async (event) => void (event && !hasSignedOut() && (await receive(id, event))),
      (error) => logFailure('Asking about an order (Error):', error),
    );
    await takesTooLong(answer);
  }

  async function ask(id: string): Promise<void> {
    const current = questionOf(id);
    // The answer to an earlier question may be what has led to this one.
    if (current) await questions.run(`${id} ${current.about}`, () => send(id, current));
  }

  async function keepAsking(id: string, about: string): Promise<void> {
    const isOpen = () => questionOf(id)?.about === about;
    for (let pause = FIRST_PAUSE_MS; isOpen(); pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      await ask(id);
      if (!isOpen() || !(await waitSignedIn(pause))) return;
    }
  }

  return {
    ask,
    /** Repeats the record's question until there is another one, or none. */
    follow({ id }: Own): void {
      const about = questionOf(id)?.about;
      if (about !== undefined) void followers.run(`${id} ${about}`, () => keepAsking(id, about));
    },
  };
}
