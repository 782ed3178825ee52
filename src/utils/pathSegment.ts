/** A value as one part of an address. "." and ".." would climb out of their place: they count as nothing. */
export function pathSegment(value: string | number | undefined): string {
  const text = String(value ?? '');
  return text === '.' || text === '..' ? '' : encodeURIComponent(text);
}
