/** Nobody who types on pauses for so long. */
const PAUSE_MS = 1500;

let typedAt = Number.NEGATIVE_INFINITY;

export function noteTyping(): void {
  typedAt = performance.now();
}

/** Acts once the user has paused typing, and at once if nobody types. Returns the function that prevents it. */
export function afterTyping(act: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function check() {
    const left = typedAt + PAUSE_MS - performance.now();
    if (left > 0) timer = setTimeout(check, left);
    else act();
  }
  check();
  return () => clearTimeout(timer);
}
