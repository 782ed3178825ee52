import { trackSave } from './runningSaves';

let changes = 0;

/** Outdates what is being loaded. `trackUpload` needs no more than this. */
export const noteChange = <Result>(request: Promise<Result>): Promise<Result> =>
  // Also after a failure: the server may have saved the change before the connection broke.
  request.finally(() => {
    changes += 1;
  });

/**
 * Wrap every request in it that may change the user's KYC data on the server. Say what is `awaited` if
 * the request has no timeout.
 */
export const trackChange = <Result extends { data: { success?: boolean } }>(
  request: Promise<Result>,
  awaited?: string,
): Promise<Result> => trackSave(noteChange(request), ({ data }) => data.success === true, awaited);

/** Wrap DigiLocker's callback in it. */
export const trackDigioCallback: typeof trackChange = (request) =>
  trackChange(request, 'your documents from DigiLocker');

/** Loads KYC data, and repeats that if they changed meanwhile: it may have read the old ones. */
export async function loadCurrent<Data>(load: () => Promise<Data>): Promise<Data> {
  const before = changes;
  const data = await load();
  return changes === before ? data : loadCurrent(load);
}
