/** Encodes a URL path segment. "." and ".." become empty, to prevent path traversal. */
export function pathSegment(value: string | number | undefined): string {
  const text = String(value ?? '');
  return text === '.' || text === '..' ? '' : encodeURIComponent(text);
}
