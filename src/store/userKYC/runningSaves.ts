import { oneAtATime } from '@/http/oneAtATime';
import { createEmitter } from '@/utils/createEmitter';

type Running = ReturnType<typeof oneAtATime<unknown>>;

const steps: Running = oneAtATime();
const saves: Running = oneAtATime();

const failures = createEmitter<void>();

async function track<Result>(
  running: Running,
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean,
): Promise<Result> {
  let isDone = false;
  try {
    await running.run(work, () => work);
    const result = await work;
    isDone = hasWorked(result);
    return result;
  } finally {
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
 * a single one, and `trackUpload` for a document.
 */
export const trackSave = <Result>(work: Promise<Result>, hasWorked: (result: Result) => boolean) =>
  track(saves, work, hasWorked);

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

/** For a submission, or the old details would be reviewed. Resolves with whether all have worked. */
export async function waitForSaves(): Promise<boolean> {
  let haveWorked = true;
  const unsubscribe = failures.subscribe(() => {
    haveWorked = false;
  });
  await waitForAll(steps, saves);
  unsubscribe();
  return haveWorked;
}
