/** Pads or cuts a version to three numeric parts: "2.5" becomes "2.5.0". */
export function threePartVersion(version: string): string {
  const parts = version.split('.').map((part) => Number.parseInt(part, 10) || 0);
  return [...parts, 0, 0].slice(0, 3).join('.');
}
