import { oneAtATime } from '@/http/oneAtATime';

const steps = oneAtATime<unknown>();

/**
 * Wrap in it what a step of the KYC wizard does after a press, until the wizard has moved on. It goes
 * on if the wizard is closed, which must not lead past it meanwhile.
 */
export async function trackStep<Result>(work: Promise<Result>): Promise<Result> {
  await steps.run(work, () => work);
  return work;
}

export const isStepRunning = () => steps.list().length > 0;

/** Also waits for the work that follows directly upon another. */
export async function waitForSteps(): Promise<void> {
  while (isStepRunning()) {
    await Promise.allSettled(steps.list());
    await new Promise((resolve) => setTimeout(resolve));
  }
}
