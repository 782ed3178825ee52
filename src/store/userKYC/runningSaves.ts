import { oneAtATime } from '@/http/oneAtATime';

type Running = ReturnType<typeof oneAtATime<unknown>>;

const steps: Running = oneAtATime();
const saves: Running = oneAtATime();

async function track<Result>(running: Running, work: Promise<Result>): Promise<Result> {
  await running.run(work, () => work);
  return work;
}

/**
 * Wrap in it what a step of the KYC wizard does after a press, until the wizard has moved on. It goes
 * on if the wizard is closed, which must not lead past it meanwhile.
 */
export const trackStep = <Result>(work: Promise<Result>) => track(steps, work);

/**
 * Wrap in it whatever else changes the user's KYC in more than one request. `trackChange` does so for
 * a single one.
 */
export const trackSave = <Result>(work: Promise<Result>) => track(saves, work);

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

/** For a submission, or the old details and documents would be reviewed. */
export const waitForSaves = () => waitForAll(steps, saves);
