import { logFailure } from '@/http/logFailure';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';

/** Between two questions. The pause doubles each time. */
const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 5 * 60_000;

/**
 * Asks a host until it has an answer. Resolves with nothing if the user has signed out, or if
 * the question is no longer open.
 */
export async function askUntilKnown<Answer>(
  isOpen: () => boolean,
  ask: () => Promise<Answer | undefined>,
): Promise<Answer | undefined> {
  const hasSignedOut = watchSignOut();
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    const answer = await ask().catch((error) => {
      logFailure('Asking about an order (Error):', error);
      return undefined;
    });
    if (hasSignedOut() || !isOpen()) return undefined;
    if (answer !== undefined) return answer;
    if (!(await waitSignedIn(pause))) return undefined;
  }
}
