interface Frame {
  width: number;
  height: number;
  /** The value at the lower edge. Without it the lowest value lies there. */
  lowest?: number;
}

/** Half of the line, which would be cut off at the edges. */
const MARGIN = 1;

export interface Spot {
  x: number;
  y: number;
}

const isNumber = (value: number | undefined): value is number => Number.isFinite(value);

/** Where each value lies: evenly spread, whatever the time between them. A missing one has no place. */
export function spotsOf(
  values: readonly (number | undefined)[],
  { width, height, lowest }: Frame,
): (Spot | undefined)[] {
  let low = lowest ?? Number.POSITIVE_INFINITY;
  let high = Number.NEGATIVE_INFINITY;
  for (const value of values) {
    if (!isNumber(value)) continue;
    low = Math.min(low, value);
    high = Math.max(high, value);
  }
  const step = width / Math.max(1, values.length - 1);
  const inner = height - 2 * MARGIN;
  return values.map((value, index) => {
    if (!isNumber(value)) return undefined;
    const share = high > low ? (value - low) / (high - low) : 0.5;
    return { x: index * step, y: MARGIN + inner * (1 - share) };
  });
}

/** The line as an SVG path. A single value gives a level line. */
export function pathOf(spots: readonly (Spot | undefined)[], width: number): string {
  const line = spots.filter((spot) => spot !== undefined);
  const [first] = line;
  if (first && line.length === 1) line.push({ x: width, y: first.y });
  return line
    .map(({ x, y }, index) => `${index ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('');
}

const within = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(most, value));

export const nearestIndex = (x: number, width: number, count: number): number =>
  within(Math.round((x / width) * (count - 1)), 0, count - 1);

/** Where a key leads from a point; undefined for a key that means nothing here. */
export function indexAfterKey(key: string, index: number, count: number): number | undefined {
  const leap = Math.max(1, Math.round(count / 10));
  const steps: Readonly<Record<string, number>> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    PageDown: -leap,
    PageUp: leap,
    Home: -count,
    End: count,
  };
  const step = steps[key];
  return step === undefined ? undefined : within(index + step, 0, count - 1);
}

interface Label {
  width: number;
  /** To the right of being centred over the point. */
  shift: number;
}

/** The left edge of a point's label, which never leaves the chart. */
export const labelLeft = (x: number, { width, shift }: Label, chartWidth: number): number =>
  within(x - width / 2 + shift, 0, chartWidth - width);
