let covers = 0;

/** Call this when a modal or a partner's app opens over the screen. Returns the function that ends this. */
export function coverScreen(): () => void {
  covers += 1;
  let isCovered = true;
  return () => {
    if (isCovered) covers -= 1;
    isCovered = false;
  };
}

export const isScreenCovered = (): boolean => covers > 0;
