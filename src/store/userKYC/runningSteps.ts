import { watchSignOut } from '@/http/signOutWatch';

/** Each with whether its user has signed out since. */
const running = new Map<Promise<unknown>, () => boolean>();

const ofThisUser = () => [...running].flatMap(([work, hasLeft]) => (hasLeft() ? [] : work));

/**
 * Wrap in it what a step of the KYC wizard does after a press, until the wizard has moved on. It goes
 * on if the wizard is closed, which must not lead past it meanwhile.
 */
export function trackStep<Result>(work: Promise<Result>): Promise<Result> {
  running.set(work, watchSignOut());
  return work.finally(() => running.delete(work));
}

export const isStepRunning = () => ofThisUser().length > 0;

/** Also waits for the work that follows directly upon another. */
export async function waitForSteps(): Promise<void> {
  while (isStepRunning()) {
    await Promise.allSettled(ofThisUser());
    await new Promise((resolve) => setTimeout(resolve));
  }
}
