import { lastPress } from '../lastPress';

const START = { url: '', canGoBack: false };

/** Says whether the system's back action can go back within a web page. */
export function createPageHistory() {
  let page = START;
  let lastStep = { from: '', pressedAt: 0 };
  let isSentOn = false;
  return {
    note(next: typeof page) {
      if (next.url !== page.url) {
        isSentOn = next.url === lastStep.from && lastPress.at === lastStep.pressedAt;
      }
      page = next;
    },
    reset() {
      page = START;
    },
    /** Returns false if there is no page before, or one that only sends the user on again. */
    stepBack(): boolean {
      if (!page.canGoBack || isSentOn) return false;
      lastStep = { from: page.url, pressedAt: lastPress.at };
      return true;
    },
  };
}
