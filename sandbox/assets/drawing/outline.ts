/**
 * Builds and reworks shapes made of cubic Bezier curves. An outline is a list of knots, and the
 * side between two neighbours is bent by the outgoing handle of one and the incoming handle of the
 * next. `rectangle`, `ellipse`, `path` and the like make outlines, and `map` moves them.
 * `simplify` drops knots with the help of `join`, which tests its guess by splitting it again with
 * `cut`; both `map` and `simplify` leave their input alone.
 */
export type Point = readonly [x: number, y: number];

/** A path vertex with its incoming and outgoing Bezier handles. */
export interface Knot {
  at: Point;
  /**
   * Handles are absolute positions, not offsets from `at`. One that equals `at` has no length,
   * which is how a straight side is stored.
   */
  in: Point;
  out: Point;
}

export interface Outline {
  knots: Knot[];
  closed: boolean;
}

/** The handle length that makes a cubic curve follow a quarter of a circle. */
const QUARTER = 0.5523;

export const add = (a: Point, b: Point): Point => [a[0] + b[0], a[1] + b[1]];

export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];

export const between = (a: Point, b: Point, t: number): Point => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
];

export const corner = (x: number, y: number): Knot => ({ at: [x, y], in: [x, y], out: [x, y] });

export function polygon(...points: Point[]): Outline {
  return { knots: points.map(([x, y]) => corner(x, y)), closed: true };
}

export function line(...points: Point[]): Outline {
  return { ...polygon(...points), closed: false };
}

export function rectangle(x: number, y: number, width: number, height: number, radius = 0) {
  // Caps the radius at half the shorter side so that corners can't overlap: 20 on a 40 by 10 box
  // becomes 5.
  const r = Math.min(radius, width / 2, height / 2);
  if (r === 0) return polygon([x, y], [x + width, y], [x + width, y + height], [x, y + height]);
  // Distance from the box's corner to a handle. For a radius of 10 it is 4.477, which leaves a
  // handle 5.523 long.
  const h = r * (1 - QUARTER);
  const [right, bottom] = [x + width, y + height];
  const knots: Knot[] = [
    { at: [x + r, y], in: [x + h, y], out: [x + r, y] },
    { at: [right - r, y], in: [right - r, y], out: [right - h, y] },
    { at: [right, y + r], in: [right, y + h], out: [right, y + r] },
    { at: [right, bottom - r], in: [right, bottom - r], out: [right, bottom - h] },
    { at: [right - r, bottom], in: [right - h, bottom], out: [right - r, bottom] },
    { at: [x + r, bottom], in: [x + r, bottom], out: [x + h, bottom] },
    { at: [x, bottom - r], in: [x, bottom - h], out: [x, bottom - r] },
    { at: [x, y + r], in: [x, y + r], out: [x, y + h] },
  ];
  return { knots, closed: true };
}

export function ellipse([x, y]: Point, width: number, height = width): Outline {
  const [a, b] = [width / 2, height / 2];
  const [h, v] = [a * QUARTER, b * QUARTER];
  const knots: Knot[] = [
    { at: [x, y - b], in: [x - h, y - b], out: [x + h, y - b] },
    { at: [x + a, y], in: [x + a, y - v], out: [x + a, y + v] },
    { at: [x, y + b], in: [x + h, y + b], out: [x - h, y + b] },
    { at: [x - a, y], in: [x - a, y + v], out: [x - a, y - v] },
  ];
  return { knots, closed: true };
}

/** Parses SVG path data; supports only the absolute commands M, L, H, V, C and Z. */
export function path(text: string): Outline[] {
  const outlines: Outline[] = [];
  let current: Outline = { knots: [], closed: false };
  const last = () => current.knots[current.knots.length - 1] ?? corner(0, 0);
  for (const [, command, numbers = ''] of text.matchAll(/([MLHVCZ])([^MLHVCZ]*)/g)) {
    const n = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
    const pair = (index: number): Point => [n[index] ?? 0, n[index + 1] ?? 0];
    if (command === 'M') {
      current = { knots: [corner(...pair(0))], closed: false };
      outlines.push(current);
    } else if (command === 'L') {
      for (let i = 0; i < n.length; i += 2) current.knots.push(corner(...pair(i)));
    } else if (command === 'H') {
      current.knots.push(corner(n[0] ?? 0, last().at[1]));
    } else if (command === 'V') {
      current.knots.push(corner(last().at[0], n[0] ?? 0));
    } else if (command === 'C') {
      for (let i = 0; i < n.length; i += 6) {
        // The first handle of a C belongs to the knot before it, so it is set before the push
        // changes what `last` returns.
        last().out = pair(i);
        current.knots.push({ at: pair(i + 4), in: pair(i + 2), out: pair(i + 4) });
      }
    } else {
      close(current);
    }
  }
  return outlines;
}

/** Closes an outline, merging the last knot into the first if they coincide. */
function close(outline: Outline): void {
  outline.closed = true;
  const [first, last] = [outline.knots[0], outline.knots[outline.knots.length - 1]];
  if (!first || !last || first === last) return;
  if (Math.hypot(first.at[0] - last.at[0], first.at[1] - last.at[1]) > 0.001) return;
  // The closing curve arrives at the knot about to go, so its handle moves to the first one;
  // otherwise the last side would lose its bend.
  first.in = last.in;
  outline.knots.pop();
}

/**
 * Handles go through `change` as well, so a curve keeps its shape under shifts, scaling, turns and
 * the flat projections.
 */
export function map(outline: Outline, change: (point: Point) => Point): Outline {
  const knots = outline.knots.map((knot) => ({
    at: change(knot.at),
    in: change(knot.in),
    out: change(knot.out),
  }));
  return { ...outline, knots };
}

/**
 * Removes knots that a single curve can replace within `tolerance`. Fonts have many, and this
 * halves the size of drawn text.
 */
export function simplify(outline: Outline, tolerance: number): Outline {
  const knots = outline.knots.map((knot) => ({ ...knot }));
  // `i` stays put after a removal, since the next knot has slid into its slot. Neighbours wrap
  // round the ends, and removal stops at two knots.
  for (let i = 0; i < knots.length && knots.length > 2; ) {
    const before = knots[(i + knots.length - 1) % knots.length];
    const knot = knots[i];
    const after = knots[(i + 1) % knots.length];
    const joined = before && knot && after && join(before, knot, after, tolerance);
    if (joined) {
      before.out = joined[0];
      after.in = joined[1];
      knots.splice(i, 1);
    } else i++;
  }
  return { ...outline, knots };
}

const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** The handles of one curve from `before` to `after` that goes through `knot`, if there is one. */
function join(
  before: Knot,
  knot: Knot,
  after: Knot,
  tolerance: number,
): [Point, Point] | undefined {
  const [arrives, leaves] = [distance(knot.in, knot.at), distance(knot.at, knot.out)];
  // Knots on straight sides have handles of no length, which give neither a direction nor a ratio,
  // so they stay.
  if (arrives < tolerance || leaves < tolerance) return undefined;
  // Splitting a cubic at `t` leaves handles at the split in the ratio t to 1 - t, so lengths 3 and
  // 1 give 0.75.
  const t = arrives / (arrives + leaves);
  if (distance(between(knot.in, knot.out, t), knot.at) > tolerance) return undefined;
  // A split shortens the outer handles to t and 1 - t of their length, and dividing undoes that:
  // at 0.75 the first grows by a third and the second to four times its length.
  const start = between(before.at, before.out, 1 / t);
  const end = between(after.at, after.in, 1 / (1 - t));
  const whole: Segment = [before.at, start, end, after.at];
  const [first, second] = cut(whole, t);
  const [halfway] = cut([before.at, before.out, knot.in, knot.at], 0.5);
  const [beyond] = cut([knot.at, knot.out, after.in, after.at], 0.5);
  // Compares the candidate with the old curves at the knot and near the middle of both halves; one
  // miss of `tolerance` or more rejects it.
  const misses = [
    distance(first[3], knot.at),
    distance(cut(first, 0.5)[0][3], halfway[3]),
    distance(cut(second, 0.5)[0][3], beyond[3]),
  ];
  return Math.max(...misses) < tolerance ? [start, end] : undefined;
}

export type Segment = [from: Point, out: Point, into: Point, to: Point];

/** Splits a curve at parameter `t`. */
export function cut([a, b, c, d]: Segment, t: number): [Segment, Segment] {
  const [ab, bc, cd] = [between(a, b, t), between(b, c, t), between(c, d, t)];
  const [abc, bcd] = [between(ab, bc, t), between(bc, cd, t)];
  const middle = between(abc, bcd, t);
  return [
    [a, ab, abc, middle],
    [middle, bcd, cd, d],
  ];
}
