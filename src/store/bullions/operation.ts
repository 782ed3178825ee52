import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { PartnerResponse } from '@/api/bullionRecords';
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
  /** Passes a `success: false` response to `onResponse` instead of treating it as an error. */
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
    }
    if (!hasSignedOut()) dispatch(setLoading(false));
    return isLoaded;
  };
