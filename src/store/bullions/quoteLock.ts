import { forgetTimer, setTimeLeft, setTimerId, startTimer } from './bullions';
import type { Operation } from './operation';
import { cancelLockRequests } from './quoteRequests';

const SECOND = 1000;
const RENEWAL_DELAY = 100;
/** A tick that comes some milliseconds late still shows its own second. */
const LATENESS = 50;

/** Ends the quote lock, even one whose quote is still being requested: no further order is opened for it. */
export const stopTimer = (): Operation<void> => (dispatch, getState) => {
  cancelLockRequests();
  clearTimeout(getState().bullions.timerId);
  dispatch(forgetTimer());
};

/**
 * Counts down how long the price of a quote holds, then asks for a new one, and so on. Whatever stops
 * the timer, or starts another, ends that for good: `isWanted` tells the renewal whether anybody still
 * looks. While an order is being confirmed its quote is not replaced.
 */
export const lockQuote =
  (validity: number, renew: (isWanted: () => boolean) => Operation): Operation<void> =>
  (dispatch, getState) => {
    const isOurs = (timer: number) => getState().bullions.timerId === timer;
    const deadline = Date.now() + validity;
    const secondsLeft = () => Math.floor((deadline - Date.now() + LATENESS) / SECOND);

    dispatch(startTimer(Math.floor(validity / SECOND)));
    // As a number, which every platform takes back: some give out objects, which the store can't hold.
    const countdown = Number(setInterval(tick, SECOND));
    dispatch(setTimerId(countdown));

    function tick() {
      if (isOurs(countdown) && secondsLeft() > 0) {
        dispatch(setTimeLeft(secondsLeft()));
        return;
      }
      clearInterval(countdown);
      if (isOurs(countdown)) startRenewal();
    }

    function startRenewal() {
      dispatch(stopTimer());
      const renewal = Number(setTimeout(askAgain, RENEWAL_DELAY));
      dispatch(setTimerId(renewal));

      async function askAgain() {
        const isWanted = () => {
          const { isValidatingQuote, isPaymentInitiating } = getState().bullions;
          return isOurs(renewal) && !isValidatingQuote && !isPaymentInitiating;
        };
        if (isWanted()) await dispatch(renew(isWanted));
        if (isOurs(renewal)) dispatch(stopTimer());
      }
    }
  };
