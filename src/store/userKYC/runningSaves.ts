import { oneAtATime } from '@/http/oneAtATime';
import { createEmitter } from '@/utils/createEmitter';

type Running = ReturnType<typeof oneAtATime<unknown>>;

const steps: Running = oneAtATime();
const saves: Running = oneAtATime();

/** With the name of the document that wasn't uploaded, if it was one. */
const failures = createEmitter<string | undefined>();

async function track<Result>(
  running: Running,
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean,
  document?: string,
): Promise<Result> {
  let isDone = false;
  try {
    await running.run(work, () => work);
    const result = await work;
    isDone = hasWorked(result);
    return result;
  } finally {
    if (!isDone) failures.emit(document);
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
export const trackSave = <Result>(
  work: Promise<Result>,
  hasWorked: (result: Result) => boolean,
  document?: string,
) => track(saves, work, hasWorked, document);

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
 * For a submission, or the old details and documents would be reviewed. Resolves with whether all
 * worked, and the names of the documents that were not uploaded.
 */
export async function waitForSaves(): Promise<{ hasFailed: boolean; documents: string[] }> {
  let hasFailed = false;
  const documents = new Set<string>();
  const unsubscribe = failures.subscribe((document) => {
    hasFailed = true;
    if (document) documents.add(document);
  });
  await waitForAll(steps, saves);
  unsubscribe();
  return { hasFailed, documents: [...documents] };
}
