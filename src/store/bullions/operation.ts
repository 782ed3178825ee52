import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { PartnerResponse } from '@/api/bullionRecords';
import { isTemporary, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { logError } from '@/utils/logError';
import type { RootState } from '../rootReducer';

/** A thunk that screens dispatch and may await. It never rejects. */
export type Operation<Result = Promise<void>> = ThunkAction<
  Result,
  RootState,
  unknown,
  UnknownAction
>;

interface LoadOptions<Body> {
  setLoading(isLoading: boolean): UnknownAction;
  request(): Promise<{ data: Body }>;
  /** Returns the action that stores the response. */
  onResponse(body: Partial<Body>): UnknownAction | Operation<void>;
  /** The log message for a failure. */
  errorLabel: string;
  /** A refusal is a response, too. With an error status, it leaves the old data in place. */
  acceptsRefusal?: boolean;
}

/**
 * Creates a thunk that fetches data into the store, and resolves with whether it did. A failure is
 * only logged; the old data stays.
 */
export const load =
  <Body extends PartnerResponse>({
    setLoading,
    request,
    onResponse,
    errorLabel,
    acceptsRefusal = false,
  }: LoadOptions<Body>): Operation<Promise<boolean>> =>
  async (dispatch) => {
    const hasSignedOut = watchSignOut();
    let isLoaded = false;
    dispatch(setLoading(true));
    try {
      const body = acceptsRefusal
        ? (await request()).data
        : await requireSuccess(request(), { allowMissingFlag: true });
      if (!hasSignedOut()) {
        dispatch(onResponse(body));
        isLoaded = true;
      }
    } catch (error) {
      if (!hasSignedOut()) logError(errorLabel, error);
      isLoaded = acceptsRefusal && isTurnedDown(error) && !isTemporary(error);
    }
    if (!hasSignedOut()) dispatch(setLoading(false));
    return isLoaded;
  };
