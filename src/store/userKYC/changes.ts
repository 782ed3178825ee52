import { trackSave } from './runningSaves';

interface Body {
  success?: boolean;
}

/** An upload resolves with the body itself. */
const isAccepted = (response: Body | { data: Body }): boolean =>
  ('data' in response ? response.data : response).success === true;

let changes = 0;

/** Wrap every request in it that may change the user's KYC data on the server. */
export const trackChange = <Result extends Body | { data: Body }>(
  request: Promise<Result>,
): Promise<Result> =>
  trackSave(
    // Also after a failure: the server may have saved the change before the connection broke.
    request.finally(() => {
      changes += 1;
    }),
    isAccepted,
  );

/** Loads KYC data, and repeats that if they changed meanwhile: it may have read the old ones. */
export async function loadCurrent<Data>(load: () => Promise<Data>): Promise<Data> {
  const before = changes;
  const data = await load();
  return changes === before ? data : loadCurrent(load);
}
