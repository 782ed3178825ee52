import { offerOnDevice } from './deviceControls';
import { navigationRef } from './navigation';

const listeners: (() => boolean)[] = [];

export function onHardwareBack(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const place = listeners.indexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}

const last = (selector: string) => Array.from(document.querySelectorAll(selector)).at(-1);

/** Whatever lies over the screens takes the press, else the newest listener that wants it, else the navigator. */
function pressBack(): void {
  const layer = last('dialog[open]') ?? last('[aria-modal="true"][role="dialog"]');
  // Escape is the way back there.
  if (layer) layer.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  else if (listeners.toReversed().some((listener) => listener())) return;
  else if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}
offerOnDevice({ pressBack });
