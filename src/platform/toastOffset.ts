/** Distances from the bottom of the window. */
export interface Span {
  from: number;
  to: number;
}

/** The lowest place within `room` for a toast that covers nothing of `keptFree`, or else the bottom. */
export function toastOffset(height: number, room: Span, keptFree: readonly Span[]): number {
  const offsets = [room.from, ...keptFree.map(({ to }) => to)].sort((a, b) => a - b);
  const isFree = (offset: number) =>
    offset >= room.from &&
    offset + height <= room.to &&
    keptFree.every(({ from, to }) => offset >= to || offset + height <= from);
  return offsets.find(isFree) ?? room.from;
}
