/*
 * Turns shapes into SVG text. `svg` writes a path element per shape through `pathText`, and on the
 * way collects the gradients, blurs and clip path that the elements refer to by id. `place` works
 * a step earlier: it returns shifted and scaled copies of shapes that can still be combined with
 * others. Coordinates are rounded to two decimals on output, so the shapes themselves keep full
 * precision.
 */
import { map, type Outline, type Point } from './outline';

export interface Gradient {
  kind: 'linear' | 'radial';
  /** Start of a linear gradient, centre of a radial one. */
  from: Point;
  /**
   * In a radial gradient its distance from `from` is the radius: [0, 0] to [3, 4] gives 5.
   */
  to: Point;
  /**
   * `at` runs from 0 to 1. Two stops at the same place make a hard edge between their colours.
   */
  stops: { at: number; colour: string; opacity?: number }[];
}

export type Paint = string | Gradient;

export interface Shape {
  outlines: Outline[];
  fill?: Paint;
  stroke?: string;
  width?: number;
  opacity?: number;
  /** Blur radius of the stroke, for shadows. */
  soft?: number;
}

const round = (value: number) => `${Math.round(value * 100) / 100}`;
const pair = (point: Point) => `${round(point[0])} ${round(point[1])}`;
/**
 * Exact comparison is enough: a handle stored equal to its knot goes through the same arithmetic
 * in `map` and comes out equal.
 */
const same = (a: Point, b: Point) => a[0] === b[0] && a[1] === b[1];

function pathText(outlines: Outline[]): string {
  return outlines
    .map(({ knots, closed }) => {
      // Repeats the first knot so that the side back to it gets a step of its own, which matters
      // when that side is curved.
      const ring = closed ? [...knots, ...knots.slice(0, 1)] : knots;
      const steps = ring.map((knot, index) => {
        const before = ring[index - 1];
        if (!before) return `M${pair(knot.at)}`;
        if (same(before.out, before.at) && same(knot.in, knot.at)) {
          // A straight closing side is left out because the final Z draws it.
          return closed && index === ring.length - 1 ? '' : `L${pair(knot.at)}`;
        }
        return `C${pair(before.out)} ${pair(knot.in)} ${pair(knot.at)}`;
      });
      return steps.join('') + (closed ? 'Z' : '');
    })
    .join('');
}

function gradientElement(gradient: Gradient, id: string): string {
  const { from, to } = gradient;
  const stops = gradient.stops
    .map(({ at, colour, opacity = 1 }) => {
      const opacityAttribute = opacity === 1 ? '' : ` stop-opacity="${round(opacity)}"`;
      return `<stop offset="${round(at)}" stop-color="${colour}"${opacityAttribute}/>`;
    })
    .join('');
  // Gradient positions are in the picture's coordinates, not relative to the shape's box, so they
  // have to move along with the shape.
  const common = `id="${id}" gradientUnits="userSpaceOnUse"`;
  if (gradient.kind === 'linear') {
    const ends = `x1="${round(from[0])}" y1="${round(from[1])}" x2="${round(to[0])}" y2="${round(to[1])}"`;
    return `<linearGradient ${common} ${ends}>${stops}</linearGradient>`;
  }
  const radius = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const circle = `cx="${round(from[0])}" cy="${round(from[1])}" r="${round(radius)}"`;
  return `<radialGradient ${common} ${circle}>${stops}</radialGradient>`;
}

interface Frame {
  width: number;
  height: number;
  /** Clips the whole picture to this corner radius. */
  radius?: number;
  /** Accessible name. */
  title?: string;
}

/** The shapes, back to front, as one SVG file. */
export function svg({ width, height, radius, title }: Frame, shapes: Shape[]): string {
  const definitions: string[] = [];
  const paint = (value: Paint) => {
    if (typeof value === 'string') return value;
    // The list only grows, so its length gives a fresh id for each gradient. Blur ids start with
    // another letter and can't clash.
    const id = `g${definitions.length}`;
    definitions.push(gradientElement(value, id));
    return `url(#${id})`;
  };
  const blur = (reach: number) => {
    const id = `b${round(reach).replace('.', '-')}`;
    const effect = `<feGaussianBlur stdDeviation="${round(reach / 3)}"/>`;
    // The region is the whole picture, as `width` here is the frame's. Equal radii give identical
    // text, so the filter is defined once.
    const filter = `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">${effect}</filter>`;
    if (!definitions.includes(filter)) definitions.push(filter);
    return `url(#${id})`;
  };
  // Has to run before the definitions are joined, because `paint` and `blur` fill that list as a
  // side effect.
  const paths = shapes.map((shape) => {
    const fill = shape.fill ? paint(shape.fill) : 'none';
    // Hides the frame's `width` inside this callback. A soft stroke is widened: a width of 2 with
    // a `soft` of 5 gives 5.
    const width = (shape.width ?? 1) + (shape.soft ?? 0) * 0.6;
    const stroke = shape.stroke
      ? ` stroke="${shape.stroke}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round"`
      : '';
    const opacity = shape.opacity === undefined ? '' : ` opacity="${round(shape.opacity)}"`;
    const filter = shape.soft ? ` filter="${blur(shape.soft)}"` : '';
    return `<path d="${pathText(shape.outlines)}" fill="${fill}"${stroke}${opacity}${filter}/>`;
  });
  let body = paths.join('');
  if (radius) {
    definitions.push(
      `<clipPath id="cut"><rect width="${width}" height="${height}" rx="${radius}"/></clipPath>`,
    );
    body = `<g clip-path="url(#cut)">${body}</g>`;
  }
  const defs = definitions.length ? `<defs>${definitions.join('')}</defs>` : '';
  const name = title ? `<title>${title}</title>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${name}${defs}${body}</svg>`;
}

/** Scales and translates shapes. */
export function place(shapes: Shape[], [dx, dy]: Point, scale = 1): Shape[] {
  // Scales about the origin, then shifts: with a scale of 2 and an offset of [10, 0], [3, 4] lands
  // on [16, 8].
  const move = ([x, y]: Point): Point => [dx + x * scale, dy + y * scale];
  return shapes.map((shape) => {
    const { fill, width, soft } = shape;
    const moved: Shape = { ...shape, outlines: shape.outlines.map((o) => map(o, move)) };
    // A missing width stays missing, so `svg` applies its default of 1 whatever the scale.
    if (width !== undefined) moved.width = width * scale;
    if (soft !== undefined) moved.soft = soft * scale;
    if (fill && typeof fill !== 'string') {
      moved.fill = { ...fill, from: move(fill.from), to: move(fill.to) };
    }
    return moved;
  });
}
