import { Worker } from 'node:worker_threads';

const TIME_LIMIT_MS = 300_000;
const MAX_LISTED = 10;

/**
 * Runs one of the scripts beside this file, with a bundle of the app on a simulated phone. It has a
 * thread of its own, since an endless loop there couldn't be stopped here.
 */
export async function checkOnPhone(script, workerData) {
  const faults = new Set();
  let place = 'Start';
  const worker = new Worker(new URL(script, import.meta.url), { workerData });
  const add = (text) => faults.add(`${place}: ${text}`);
  worker.on('message', (message) => {
    if (message.fault) add(message.fault);
    else place = message.place;
  });
  worker.on('error', (error) => add(error.stack));
  const timer = setTimeout(() => {
    add(`still busy after ${TIME_LIMIT_MS / 1000} seconds`);
    worker.terminate();
  }, TIME_LIMIT_MS);
  const exitCode = await new Promise((resolve) => worker.on('exit', resolve));
  clearTimeout(timer);
  if (exitCode !== 0 && faults.size === 0) add('ended early');

  const listed = [...faults].slice(0, MAX_LISTED);
  if (faults.size > MAX_LISTED) listed.push(`… and ${faults.size - MAX_LISTED} more`);
  return { ok: faults.size === 0, output: listed.join('\n') };
}
