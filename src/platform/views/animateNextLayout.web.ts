import type { View } from 'react-native';

const TIMING = { duration: 300, easing: 'ease-in-out' };

/**
 * Browsers have no LayoutAnimation, so the view's height is animated, which moves the content
 * below.
 */
export function animateNextLayout(view: View | null): void {
  if (!(view instanceof HTMLElement)) return;
  const from = view.offsetHeight;
  const observer = new MutationObserver(([mutation]) => {
    observer.disconnect();
    const height = [`${from}px`, `${view.offsetHeight}px`];
    view.animate({ height, overflow: ['clip', 'clip'] }, TIMING);
    mutation?.addedNodes.forEach((added) => {
      if (added instanceof HTMLElement) added.animate({ opacity: [0, 1] }, TIMING);
    });
  });
  observer.observe(view, { childList: true });
}
