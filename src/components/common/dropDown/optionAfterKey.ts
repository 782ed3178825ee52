/**
 * The index a key press moves to; undefined if there is none. A letter jumps to the next label that
 * starts with it.
 */
export function optionAfterKey(
  key: string,
  index: number,
  labels: readonly string[],
): number | undefined {
  const last = labels.length - 1;
  if (key === 'ArrowUp') return Math.max(0, index - 1);
  if (key === 'ArrowDown') return Math.min(last, index + 1);
  if (key === 'Home') return 0;
  if (key === 'End') return last;
  if (key.length !== 1 || key === ' ') return undefined;

  const letter = key.toLowerCase();
  const startsWithLetter = (label: string) => label.toLowerCase().startsWith(letter);
  const next = labels.findIndex(
    (label, labelIndex) => labelIndex > index && startsWithLetter(label),
  );
  const found = next >= 0 ? next : labels.findIndex(startsWithLetter);
  return found >= 0 ? found : undefined;
}
