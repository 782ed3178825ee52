/** How long a page takes to slide in or out. */
const TRANSITION_MS = 500;

/**
 * The rules by which iOS opens pages (view controllers) over each other. What breaks them is refused or
 * ignored, and the app isn't told.
 */
export function createUikit() {
  const app = { name: 'the app' };

  /** What is open over this page, from the bottom to the top. */
  const pagesAbove = (page) => (page.above ? [page.above, ...pagesAbove(page.above)] : []);
  const isOpen = (page) => page === app || page.below !== undefined;
  const isMoving = () => pagesAbove(app).some(({ transition }) => transition);

  function move(page, transition, isAnimated, onEnd) {
    page.transition = transition;
    const end = () => {
      page.transition = undefined;
      onEnd();
    };
    if (isAnimated) setTimeout(end, TRANSITION_MS);
    else if (transition === 'out') end();
    else setImmediate(end); // drawn first
  }

  return {
    app,
    openPages: () => pagesAbove(app),
    isMoving,
    /** The page over which the system's own pages open. */
    top: () => pagesAbove(app).findLast(({ transition }) => transition !== 'out') ?? app,
    /** Returns false if it is refused: each page has room for one, and only while it stands still. */
    open(page, below, { isAnimated = true, onOpen } = {}) {
      if (below.above || below.transition || !isOpen(below)) return false;
      below.above = page;
      page.below = below;
      move(page, 'in', isAnimated, () => onOpen?.());
      return true;
    },
    /** Closes the pages above this one instead, if there are any. Ignored while one of them moves. */
    close(page, { isAnimated = true, onClosed } = {}) {
      const lowest = page.above ?? page;
      const closing = [lowest, ...pagesAbove(lowest)];
      if (!isOpen(lowest) || closing.some(({ transition }) => transition)) return;
      move(lowest, 'out', isAnimated, () => {
        lowest.below.above = undefined;
        for (const closed of closing) closed.below = undefined;
        setImmediate(() => onClosed?.());
      });
    },
  };
}
