interface Frame {
  width: number;
  height: number;
  /** The value at the bottom edge. Defaults to the lowest value. */
  lowest?: number;
}

/** Half the stroke width, so the line isn't clipped at the edges. */
const MARGIN = 1;

export interface Position {
  x: number;
  y: number;
}

const isNumber = (value: number | undefined): value is number => Number.isFinite(value);

/** Spaces the values evenly, ignoring the time between them. Missing values map to undefined. */
export function toPositions(
  values: readonly (number | undefined)[],
  { width, height, lowest }: Frame,
): (Position | undefined)[] {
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
    const ratio = high > low ? (value - low) / (high - low) : 0.5;
    return { x: index * step, y: MARGIN + inner * (1 - ratio) };
  });
}

/** The line as an SVG path. A single value gives a horizontal line. */
export function toSvgPath(positions: readonly (Position | undefined)[], width: number): string {
  const line = positions.filter((position) => position !== undefined);
  const [first] = line;
  if (first && line.length === 1) line.push({ x: width, y: first.y });
  return line
    .map(({ x, y }, index) => `${index ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('');
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));

export const nearestIndex = (x: number, width: number, count: number): number =>
  clamp(Math.round((x / width) * (count - 1)), 0, count - 1);

/** The index a key press moves to; undefined for unhandled keys. */
export function indexAfterKey(key: string, index: number, count: number): number | undefined {
  const pageStep = Math.max(1, Math.round(count / 10));
  const steps: Readonly<Record<string, number>> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    PageDown: -pageStep,
    PageUp: pageStep,
    Home: -count,
    End: count,
  };
  const step = steps[key];
  return step === undefined ? undefined : clamp(index + step, 0, count - 1);
}

interface Label {
  width: number;
  /** Horizontal offset from the centred position. */
  shift: number;
}

/** The left edge of a point's label, clamped to the chart. */
export const labelLeft = (x: number, { width, shift }: Label, chartWidth: number): number =>
  clamp(x - width / 2 + shift, 0, chartWidth - width);
