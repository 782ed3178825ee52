import { setTimeout as sleep } from 'node:timers/promises';

const FRAME_MS = 16;
/** iOS suspends an app so long after its user has left it. */
export const SUSPENDED_AFTER_MS = 5000;
/** Its connections are closed by then, which iOS notices so long after the return. */
const RECONNECTED_AFTER_MS = 1000;

/** The app's timers. None fires while they stand still. Afterwards all that are due fire first, in their order. */
function createTimers(isRunning) {
  let isStopped = false;
  const due = new Map();

  function start(timer, call, ...args) {
    const id = Number(timer(fire, ...args));
    function fire(...values) {
      if (isStopped || due.size > 0) due.set(id, () => isRunning() && call(...values));
      else if (isRunning()) call(...values);
    }
    return id;
  }

  function clear(id) {
    due.delete(id);
    clearTimeout(id);
  }

  function fireDue(onEnd) {
    if (isStopped) return;
    const [next] = due;
    if (!next) return onEnd?.();
    const [id, fire] = next;
    due.delete(id);
    setImmediate(fireDue, onEnd);
    fire();
  }

  return {
    globals: {
      setTimeout: (...args) => start(setTimeout, ...args),
      setInterval: (...args) => start(setInterval, ...args),
      requestAnimationFrame: (draw) => start(setTimeout, () => draw(performance.now()), FRAME_MS),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
    stop() {
      isStopped = true;
    },
    goOn(onEnd) {
      isStopped = false;
      setImmediate(fireDue, onEnd);
    },
  };
}

/** `tell` reports the app's state to it: "active", "inactive" or "background". */
export function createLifeCycle({ platform, isRunning, tell }) {
  const timers = createTimers(isRunning);
  const leaveListeners = [];
  let isInBackground = false;

  /** Stops the timers at once, and nothing else. */
  const android = {
    leave() {
      timers.stop();
      tell('background');
    },
    comeBack() {
      tell('active');
      timers.goOn();
    },
  };

  let suspension;
  let isSuspended = false;
  let reconnection;
  let arrivals = [];

  /** Lets the app run on for a moment, and then suspends all of it. At the return, its due timers come first. */
  const ios = {
    leave() {
      tell('inactive');
      tell('background');
      suspension = setTimeout(() => {
        isSuspended = true;
        timers.stop();
      }, SUSPENDED_AFTER_MS);
    },
    comeBack() {
      clearTimeout(suspension);
      if (isSuspended) {
        reconnection = sleep(RECONNECTED_AFTER_MS).then(() => {
          reconnection = undefined;
        });
      }
      isSuspended = false;
      timers.goOn(() => {
        tell('active');
        for (const arrive of arrivals) arrive();
        arrivals = [];
      });
    },
  };

  const system = platform === 'ios' ? ios : android;
  function leave() {
    isInBackground = true;
    system.leave();
    for (const listener of leaveListeners) listener();
  }
  function comeBack() {
    isInBackground = false;
    system.comeBack();
  }

  return {
    timers: timers.globals,
    isInBackground: () => isInBackground,
    onLeave: (listener) => void leaveListeners.push(listener),
    leave,
    comeBack,
    /**
     * A checkout, for example. Android puts the app into the background below it. On an iPhone it is a part of the
     * app, which stays active.
     */
    openActivity: () => platform === 'android' && leave(),
    closeActivity: () => platform === 'android' && comeBack(),
    /** Loses a request that is sent over a closed connection. iOS itself repeats those without a body. */
    async connect(hasBody) {
      if (!hasBody || !reconnection) return;
      await reconnection;
      throw new Error('The network connection was lost.');
    },
    /** Resolves once a response can reach the app. */
    untilAwake: () =>
      new Promise((resolve) => {
        if (isSuspended) arrivals.push(resolve);
        else resolve();
      }),
  };
}
