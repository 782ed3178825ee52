import { oneAtATime } from '@/http/oneAtATime';
import { onSignOut, watchSignOut } from '@/http/signOutWatch';
import { createEmitter } from '@/utils/createEmitter';
import { takesTooLong } from '@/utils/takesTooLong';

type Running = ReturnType<typeof oneAtATime<unknown>>;

const steps: Running = oneAtATime();
const saves: Running = oneAtATime();

const failures = createEmitter<void>();

/** As long as an upload may take. Some requests have no timeout of their own. */
const MAX_SAVE_MS = 300_000;

/** What has had no response in that time, until a submission has told the user. */
const unanswered = new Map<Promise<unknown>, string>();
onSignOut(() => unanswered.clear());

async function track<Result>(
  running: Running,
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean,
  awaited = 'the response to your latest changes',
): Promise<Result> {
  const hasSignedOut = watchSignOut();
  let isDone = false;
  try {
    const isLate = await running.run(work, () => takesTooLong(work, MAX_SAVE_MS));
    if (isLate && !hasSignedOut()) unanswered.set(work, awaited);
    const result = await work;
    isDone = hasWorked(result);
    return result;
  } finally {
    unanswered.delete(work);
    if (!isDone) failures.emit();
  }
}

/**
 * Wrap in it what a step of the KYC wizard does after a press, until the wizard has moved on. It goes
 * on if the wizard is closed, which must not lead past it meanwhile.
 */
export const trackStep = <Result>(
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean = Boolean,
) => track(steps, work, hasWorked);

/**
 * Wrap in it whatever else changes the user's KYC in more than one request. `trackChange` does so for
 * a single one, and `trackUpload` for a document. Say what is `awaited` if a request has no timeout.
 */
export const trackSave = <Result>(
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean,
  awaited?: string,
) => track(saves, work, hasWorked, awaited);

export const isStepRunning = () => steps.list().length > 0;

/** Also waits for the work that follows directly upon another. */
async function waitForAll(...kinds: Running[]): Promise<void> {
  const list = () => kinds.flatMap((running) => running.list());
  while (list().length > 0) {
    await Promise.allSettled(list());
    await new Promise((resolve) => setTimeout(resolve));
  }
}

/** For the wizard. An upload doesn't move it, and may take minutes. */
export const waitForSteps = () => waitForAll(steps);

/**
 * For a submission, or the old details would be reviewed. Resolves with whether all have worked, and
 * with what has had no response. The next submission doesn't wait for that again.
 */
export async function waitForSaves(): Promise<{ haveWorked: boolean; missing: string[] }> {
  let haveWorked = true;
  const unsubscribe = failures.subscribe(() => {
    haveWorked = false;
  });
  await waitForAll(steps, saves);
  unsubscribe();
  const missing = [...new Set(unanswered.values())];
  unanswered.clear();
  return { haveWorked, missing };
}
