import type { View } from 'react-native';

const TIMING = { duration: 300, easing: 'ease-in-out' };

/** Browsers know no such thing: the view itself grows or shrinks, and moves what is below it. */
export function animateNextLayout(view: View | null): void {
  if (!(view instanceof HTMLElement)) return;
  const from = view.offsetHeight;
  const changes = new MutationObserver(([change]) => {
    changes.disconnect();
    const height = [`${from}px`, `${view.offsetHeight}px`];
    view.animate({ height, overflow: ['clip', 'clip'] }, TIMING);
    change?.addedNodes.forEach((added) => {
      if (added instanceof HTMLElement) added.animate({ opacity: [0, 1] }, TIMING);
    });
  });
  changes.observe(view, { childList: true });
}
