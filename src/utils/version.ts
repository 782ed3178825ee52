/** "2.5" is "2.5.0": a version always has three numeric parts. */
export function threePartVersion(version: string): string {
  const parts = version.split('.').map((part) => Number.parseInt(part, 10) || 0);
  return [...parts, 0, 0].slice(0, 3).join('.');
}
