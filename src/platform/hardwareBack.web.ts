import { navigationRef } from './navigation';
import { addDeviceControls } from './simulator/deviceControls';

const listeners: (() => boolean)[] = [];

export function onHardwareBack(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const place = listeners.indexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}

const last = (selector: string) => Array.from(document.querySelectorAll(selector)).at(-1);

/**
 * Whatever lies over the screens takes the press, else the newest listener that wants it, else the
 * navigator. False when none did: a phone would close the app then.
 */
function pressBack(): boolean {
  const layer = last('dialog[open]') ?? last('[aria-modal="true"][role="dialog"]');
  if (layer) {
    // Escape is the way back there.
    layer.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    return true;
  }
  if (listeners.toReversed().some((listener) => listener())) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
addDeviceControls({ pressBack });

// The browser's back button is the phone's. The app has two history entries and runs on the second,
// so a step to the first is a press. Screens get no entries: none may lead back past a sign-out.
const BEHIND = 'behind the app';
const IN_APP = 'in the app';

let knownLength = history.length;

function addHistoryEntry(): void {
  // A web page in a frame adds entries that outlive it, and each would swallow a press.
  if (history.state === IN_APP && history.length === knownLength) return;
  history.replaceState(BEHIND, '');
  history.pushState(IN_APP, '');
  knownLength = history.length;
}

// Browsers skip entries that a page adds without a gesture; until the first there is nothing to undo.
for (const gesture of ['click', 'keydown']) addEventListener(gesture, addHistoryEntry, true);

addEventListener('popstate', ({ state }) => {
  if (state === BEHIND) history.go(pressBack() ? 1 : -1);
});
