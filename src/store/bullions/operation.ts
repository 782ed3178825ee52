import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { PartnerAnswer } from '@/api/bullionRecords';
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
  ask(): Promise<{ data: Body }>;
  /** Returns the action that stores the response. */
  keep(body: Partial<Body>): UnknownAction | Operation<void>;
  /** The log message for a failure. */
  failure: string;
  /** Passes a `success: false` response to `onResponse` instead of treating it as an error. */
  keepsRefusal?: boolean;
}

/**
 * Creates a thunk that fetches data into the store. A failure is only logged; the old data stays.
 */
export const load =
  <Body extends PartnerAnswer>({
    setLoading,
    ask,
    keep,
    failure,
    keepsRefusal = false,
  }: LoadOptions<Body>): Operation =>
  async (dispatch) => {
    const hasSignedOut = watchSignOut();
    dispatch(setLoading(true));
    try {
      const { data: body } = await ask();
      if (body.success === false && !keepsRefusal) throw new Error(body.message);
      if (!hasSignedOut()) dispatch(keep(body));
    } catch (error) {
      if (!hasSignedOut()) logError(failure, error);
    }
    if (!hasSignedOut()) dispatch(setLoading(false));
  };
