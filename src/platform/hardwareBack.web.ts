import { navigationRef } from './navigation';
import { addDeviceControls } from './simulator/deviceControls';

const listeners: (() => boolean)[] = [];

export function onHardwareBack(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

const lastMatch = (selector: string) => Array.from(document.querySelectorAll(selector)).at(-1);

/**
 * Offers the press to the top dialog or modal, then to the listeners (newest first), then to the
 * navigator. Returns false if none handled it, where Android would exit the app.
 */
function pressBack(): boolean {
  const overlay = lastMatch('dialog[open]') ?? lastMatch('[aria-modal="true"][role="dialog"]');
  if (overlay) {
    // Dialogs and modals close on Escape.
    overlay.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    return true;
  }
  if (listeners.toReversed().some((listener) => listener())) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
addDeviceControls({ pressBack });

// The browser's back button acts as the hardware back button. The app has two history entries and
// runs on the second, so going back to the first counts as a press. Screens get no entries of their
// own, so history can't lead back past a sign-out.
const BACK_ENTRY = 'behind the app';
const APP_ENTRY = 'in the app';

let knownLength = history.length;

/** Call it, too, when an iframe has gone in which the user has clicked. */
export function addHistoryEntry(): void {
  // An iframe adds history entries that outlive it, and each would swallow a press.
  if (history.state === APP_ENTRY && history.length === knownLength) return;
  history.replaceState(BACK_ENTRY, '');
  history.pushState(APP_ENTRY, '');
  knownLength = history.length;
}

// Browsers skip history entries added without a user gesture. Before the first gesture there is no
// screen to go back to anyway.
for (const gesture of ['click', 'keydown']) addEventListener(gesture, addHistoryEntry, true);

addEventListener('popstate', ({ state }) => {
  if (state === BACK_ENTRY) history.go(pressBack() ? 1 : -1);
});
