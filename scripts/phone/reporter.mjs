import { parentPort } from 'node:worker_threads';

const MAX_LINES = 6;

/** Says what the following faults are about. */
export function enter(place) {
  parentPort.postMessage({ place });
}

export function reportFault(text) {
  const lines = text.split('\n').filter((line) => line.trim());
  parentPort.postMessage({ fault: lines.slice(0, MAX_LINES).join('\n') });
}

/** Also reports what the app throws outside of any call of ours. */
export function watchUncaughtErrors(reportError) {
  for (const event of ['uncaughtException', 'unhandledRejection']) {
    process.on(event, (error) => reportError(String(error?.stack ?? error)));
  }
}
