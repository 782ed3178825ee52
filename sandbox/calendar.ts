export const DAY = 24 * 60 * 60_000;

/** Start of the UTC day that contains `time`. */
export const dayOf = (time: number): number => Math.floor(time / DAY) * DAY;

/** "MM/DD/YYYY" */
export function usDate(time: number): string {
  const [year, month, day] = new Date(time).toISOString().slice(0, 10).split('-');
  return `${month}/${day}/${year}`;
}
