/** Where a key leads in a list of labels; undefined for a key that leads nowhere. A letter finds. */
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
  const begins = (label: string) => label.toLowerCase().startsWith(letter);
  const next = labels.findIndex((label, place) => place > index && begins(label));
  const found = next >= 0 ? next : labels.findIndex(begins);
  return found >= 0 ? found : undefined;
}
