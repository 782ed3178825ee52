import { logFailure } from '@/http/logFailure';
import { oneAtATime } from '@/http/oneAtATime';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { takesTooLong } from '@/utils/takesTooLong';
import type { Entry } from './entries';

/** Between two questions. The pause doubles each time. */
const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 5 * 60_000;

type Asked = Entry & { stage: string };

interface Options<Own extends Asked, Event> {
  find(id: string): Own | undefined;
  question(record: Own): (() => Promise<Event | undefined>) | undefined;
  receive(id: string, event: Event): Promise<unknown>;
}

/** Asks the host about open records, for as long as their user is signed in. Silent when that fails. */
export function createFollower<Own extends Asked, Event>({
  find,
  question,
  receive,
}: Options<Own, Event>) {
  const questions = oneAtATime<void>();
  const followers = oneAtATime<void>();

  async function send(id: string): Promise<void> {
    const record = find(id);
    const request = record && question(record);
    if (!request) return;
    const hasSignedOut = watchSignOut();
    const answer = request().then(
      // One that comes late is still worth having.
      async (event) => void (event && !hasSignedOut() && (await receive(id, event))),
      (error) => logFailure('Asking about an order (Error):', error),
    );
    await takesTooLong(answer);
  }
  // The answer to the question of an earlier stage may be what has led to this one.
  const ask = (id: string) => questions.run(`${id} ${find(id)?.stage}`, () => send(id));

  async function keepAsking({ id, stage }: Own): Promise<void> {
    const isOpen = () => {
      const record = find(id);
      return record?.stage === stage && question(record) !== undefined;
    };
    for (let pause = FIRST_PAUSE_MS; isOpen(); pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      await ask(id);
      if (!isOpen() || !(await waitSignedIn(pause))) return;
    }
  }

  return {
    ask,
    /** Repeats the question of the record's stage until the record has another. */
    follow(record: Own): void {
      if (question(record)) {
        void followers.run(`${record.id} ${record.stage}`, () => keepAsking(record));
      }
    },
  };
}
