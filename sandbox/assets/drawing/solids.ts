import {
  add,
  cut,
  ellipse,
  type Knot,
  map,
  minus,
  type Outline,
  type Point,
  rectangle,
  type Segment,
} from './outline';
import { mix, palette } from './palette';
import type { Gradient, Paint, Shape } from './svg';

/** A point in isometric space: x runs right-down, y left-down, z up. */
export interface Point3D {
  x: number;
  y: number;
  z: number;
}

const COS = Math.cos(Math.PI / 6);
const SIN = 0.5;

export const project = ({ x, y, z }: Point3D): Point => [(x - y) * COS, (x + y) * SIN - z];

/** Lays a flat drawing on the floor, its left edge towards the viewer's left. */
export const onFloor = (outline: Outline, { x, y, z }: Point3D) =>
  map(outline, ([u, v]) => project({ x: x + u, y: y + v, z }));

/** Lays a flat drawing on the floor so that its rows stay level for the viewer. */
export const onDisc = (outline: Outline, { x, y, z }: Point3D) =>
  map(outline, ([u, v]) => {
    const [right, down] = [u * Math.SQRT1_2, v * Math.SQRT1_2];
    return project({ x: x + right + down, y: y - right + down, z });
  });

/** Hangs a flat drawing on a wall that faces left-down (its rows run right-down). */
export const onLeftWall = (outline: Outline, { x, y, z }: Point3D) =>
  map(outline, ([u, v]) => project({ x: x + u, y, z: z - v }));

/** Hangs a flat drawing on a wall that faces right-down (its rows run right-up). */
export const onRightWall = (outline: Outline, { x, y, z }: Point3D) =>
  map(outline, ([u, v]) => project({ x, y: y - u, z: z - v }));

const cross = (a: Point, b: Point) => a[0] * b[1] - a[1] * b[0];

function segmentsOf({ knots }: Outline): Segment[] {
  return knots.map((knot, index) => {
    const next = knots[(index + 1) % knots.length] ?? knot;
    return [knot.at, knot.out, next.in, next.at];
  });
}

/**
 * The `t` at which a curve is parallel to `direction`, where its side turns from visible to hidden.
 */
function turningPoint([a, b, c, d]: Segment, direction: Point): number | undefined {
  const [p, q, r] = [minus(b, a), minus(c, b), minus(d, c)].map((v) => cross(v, direction));
  if (p === undefined || q === undefined || r === undefined) return undefined;
  const [square, linear] = [p - 2 * q + r, 2 * (q - p)];
  const root = Math.sqrt(Math.max(0, linear ** 2 - 4 * square * p));
  const roots =
    Math.abs(square) < 1e-9
      ? [-p / linear]
      : [(-linear + root) / 2 / square, (-linear - root) / 2 / square];
  return roots.find((t) => t > 0.001 && t < 0.999);
}

/** The visible sides of an outline extruded along `direction`. */
export function sides(outline: Outline, direction: Point): Outline[] {
  const segments = segmentsOf(outline).flatMap((segment) => {
    const t = turningPoint(segment, direction);
    return t === undefined ? [segment] : cut(segment, t);
  });
  const clockwise = segments.reduce((sum, [a, , , d]) => sum + cross(a, d), 0) > 0 ? 1 : -1;
  const visible = segments.map((segment) => {
    const [first] = cut(segment, 0.5);
    return cross(minus(first[3], first[2]), direction) * clockwise < -1e-6;
  });
  const start = visible.findIndex(
    (value, i) => value && !visible[(i - 1 + visible.length) % visible.length],
  );
  const runs: Segment[][] = [];
  for (let i = 0; i < segments.length; i++) {
    const index = (start + i) % segments.length;
    const segment = segments[index];
    if (!segment || !visible[index]) continue;
    if (!visible[(index - 1 + visible.length) % visible.length]) runs.push([]);
    runs[runs.length - 1]?.push(segment);
  }
  return runs.map((run) => band(run, direction));
}

function band(run: Segment[], direction: Point): Outline {
  const near: Knot[] = run.map(([at, out], i) => ({ at, in: run[i - 1]?.[2] ?? at, out }));
  const last = run[run.length - 1];
  if (last) near.push({ at: last[3], in: last[2], out: last[3] });
  const far = near
    .map((knot) => ({
      at: add(knot.at, direction),
      in: add(knot.out, direction),
      out: add(knot.in, direction),
    }))
    .reverse();
  return { knots: [...near, ...far], closed: true };
}

/** The three face colours of a solid lit from the upper left. */
export interface Material {
  top: string;
  left: string;
  right: string;
}

export interface Box extends Point3D {
  width: number;
  depth: number;
  height: number;
  radius?: number;
}

const horizontalGradient = (left: number, right: number, stops: Gradient['stops']): Gradient => ({
  kind: 'linear',
  from: [left, 0],
  to: [right, 0],
  stops,
});

/** A block with rounded vertical edges, positioned by the far corner of its base. */
export function block(box: Box, { top, left, right }: Material): Shape[] {
  const { x, y, z, width, depth, height, radius = 0 } = box;
  const lid = onFloor(rectangle(0, 0, width, depth, radius), { x, y, z: z + height });
  const [start] = project({ x, y: y + depth, z });
  const [end] = project({ x: x + width, y, z });
  const edge = width / (width + depth);
  const soft = (radius * 0.6) / (width + depth) + 0.002;
  const tones = horizontalGradient(start, end, [
    { at: Math.max(0, edge - soft), colour: left },
    { at: Math.min(1, edge + soft), colour: right },
  ]);
  return [
    { outlines: sides(lid, [0, height]), fill: tones },
    { outlines: [lid], fill: top, stroke: mix(top, palette.white, 0.35), width: 0.8 },
  ];
}

/** A flat disc, such as a coin, positioned by the centre of its base. */
export function disc(place: Point3D & { radius: number; height: number }, material: Material) {
  const { x, y, z, radius, height } = place;
  const lid = onFloor(ellipse([0, 0], radius * 2), { x, y, z: z + height });
  const [middle] = project(place);
  const reach = radius * COS * Math.SQRT2;
  const tones = horizontalGradient(middle - reach, middle + reach, [
    { at: 0.1, colour: material.left },
    { at: 0.85, colour: material.right },
  ]);
  const shapes: Shape[] = [
    { outlines: sides(lid, [0, height]), fill: tones },
    { outlines: [lid], fill: material.top },
  ];
  return shapes;
}

/** An upright plate that faces right-down; `outline` is drawn flat around its middle. */
export function plate(
  outline: Outline,
  middle: Point3D,
  thickness: number,
  material: Material & { face?: Paint },
) {
  const face = onRightWall(outline, middle);
  const back = project({ x: -thickness, y: 0, z: 0 });
  const ys = face.knots.map((knot) => knot.at[1]);
  const tones: Gradient = {
    kind: 'linear',
    from: [0, Math.min(...ys)],
    to: [0, Math.max(...ys)],
    stops: [
      { at: 0.15, colour: material.top },
      { at: 0.6, colour: material.left },
    ],
  };
  const shapes: Shape[] = [
    { outlines: sides(face, back), fill: tones },
    {
      outlines: [face],
      fill: material.face ?? material.right,
      stroke: mix(material.top, palette.white, 0.35),
      width: 0.8,
    },
  ];
  return shapes;
}
