import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { PartnerAnswer } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { logError } from '@/utils/logError';
import type { RootState } from '../rootReducer';

/** What a screen dispatches, and may wait for. It never fails. */
export type Operation<Result = Promise<void>> = ThunkAction<
  Result,
  RootState,
  unknown,
  UnknownAction
>;

interface Load<Body> {
  setLoading(isLoading: boolean): UnknownAction;
  ask(): Promise<{ data: Body }>;
  /** What the answer changes. */
  keep(body: Partial<Body>): UnknownAction | Operation<void>;
  /** What the log says of a failure. */
  failure: string;
  /** A refusal tells something, too. */
  keepsRefusal?: boolean;
}

/** Asks for something to keep. A failure leaves what was there before, and the user isn't told. */
export const load =
  <Body extends PartnerAnswer>({
    setLoading,
    ask,
    keep,
    failure,
    keepsRefusal = false,
  }: Load<Body>): Operation =>
  async (dispatch) => {
    const wasReset = watchSignOut();
    dispatch(setLoading(true));
    try {
      const { data: body } = await ask();
      if (body.success === false && !keepsRefusal) throw new Error(body.message);
      if (!wasReset()) dispatch(keep(body));
    } catch (error) {
      if (!wasReset()) logError(failure, error);
    }
    if (!wasReset()) dispatch(setLoading(false));
  };
