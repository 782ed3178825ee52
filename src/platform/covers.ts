import { createEmitter } from '@/utils/createEmitter';

const covers = new Set<{ level: number }>();
const changes = createEmitter<void>();

/**
 * Call this when a modal or a partner's app opens over the screen. `level` is the number of modals that
 * the new one is inside of; a partner's app covers them all. Returns the function that ends this.
 */
export function coverScreen(level = Number.POSITIVE_INFINITY): () => void {
  const cover = { level };
  covers.add(cover);
  changes.emit();
  return () => {
    if (covers.delete(cover)) changes.emit();
  };
}

/** Whether something is open over the screen, or over what is inside of so many modals. */
export const isScreenCovered = (level = 0): boolean =>
  [...covers].some((cover) => cover.level >= level);

export const onCoversChange = changes.subscribe;
