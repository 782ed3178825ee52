import {
  resetTimerState,
  setIsFetchingQuote,
  setTimeLeft,
  setTimerId,
  startTimer,
} from './bullions';
import type { Operation } from './operation';
import { awaitsQuote, cancelLockRequests } from './quoteRequests';

const SECOND_MS = 1000;
const RENEWAL_DELAY_MS = 100;
/** Keeps a slightly late tick from skipping a second. */
const TICK_TOLERANCE_MS = 50;

/**
 * Ends the quote lock, even if its quote is still being requested, so no further order is opened.
 */
export const stopTimer = (): Operation<void> => (dispatch, getState) => {
  if (cancelLockRequests()) dispatch(setIsFetchingQuote(awaitsQuote()));
  clearTimeout(getState().bullions.timerId);
  dispatch(resetTimerState());
};

/**
 * Counts down a quote's validity, then renews it, repeatedly. Stopping the timer or starting
 * another ends the cycle; `isCurrent` lets the renewal check for that. A quote is not renewed while
 * its order is being confirmed.
 */
export const lockQuote =
  (
    validityMs: number,
    renew: (isCurrent: () => boolean) => Operation<Promise<unknown>>,
  ): Operation<void> =>
  (dispatch, getState) => {
    const isActiveTimer = (timer: number) => getState().bullions.timerId === timer;
    const deadline = Date.now() + validityMs;
    const secondsLeft = () => Math.floor((deadline - Date.now() + TICK_TOLERANCE_MS) / SECOND_MS);

    dispatch(startTimer(Math.floor(validityMs / SECOND_MS)));
    // Some platforms return timer objects, which the store can't hold; all accept the numeric id.
    const countdown = Number(setInterval(tick, SECOND_MS));
    dispatch(setTimerId(countdown));

    function tick() {
      if (isActiveTimer(countdown) && secondsLeft() > 0) {
        dispatch(setTimeLeft(secondsLeft()));
        return;
      }
      clearInterval(countdown);
      if (isActiveTimer(countdown)) startRenewal();
    }

    function startRenewal() {
      dispatch(stopTimer());
      const renewal = Number(setTimeout(renewQuote, RENEWAL_DELAY_MS));
      dispatch(setTimerId(renewal));

      async function renewQuote() {
        const isCurrent = () => {
          const { isValidatingQuote, isPaymentInitiating } = getState().bullions;
          return isActiveTimer(renewal) && !isValidatingQuote && !isPaymentInitiating;
        };
        if (isCurrent()) await dispatch(renew(isCurrent));
        if (isActiveTimer(renewal)) dispatch(stopTimer());
      }
    }
  };
