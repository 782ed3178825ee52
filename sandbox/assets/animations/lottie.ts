/*
 * Writes a scene as the JSON of a Lottie animation. Every layer becomes a shape layer: shapeItem
 * writes its paths and paints, and transform its entrance. A property is either fixed or runs
 * between two keyframes, from the starting state to the one at rest. Inside a layer coordinates
 * are ten times too large, which the layer's scale makes up for, while its position is in canvas
 * units.
 */
import { add, type Knot, minus, type Outline, type Point } from '../drawing/outline';
import { palette } from '../drawing/palette';
import type { Gradient, Paint, Shape } from '../drawing/svg';
import { type Easing, type Entrance, easing, type Layer, type Scene } from './scene';

const FRAMES_PER_SECOND = 60;

type Json = string | number | boolean | Json[] | { [key: string]: Json };

/** Coordinates are stored as integer tenths and scaled down by the layer, for smaller files. */
const PRECISION = 10;

const round = (value: number, digits = 1) => Number(value.toFixed(digits));
/**
 * 12.34 is stored as 123, so detail finer than a tenth is lost.
 */
const scaled = (value: number) => Math.round(value * PRECISION);
/**
 * Times snap to whole frames: 0.16 seconds is 9.6 frames and becomes 10.
 */
const frame = (seconds: number) => Math.round(seconds * FRAMES_PER_SECOND);
const point = ([x, y]: Point): Json => [scaled(x), scaled(y)];
const fixed = (value: Json): Json => ({ a: 0, k: value });

interface Keyframe {
  /** Seconds. */
  at: number;
  value: Json;
  ease?: Easing;
}

/** An animated property. A keyframe's easing applies to the segment that follows it. */
function animated(keys: Keyframe[]): Json {
  const last = keys.length - 1;
  const frames = keys.map(({ at, value, ease = easing.out }, index): Json => {
    const key = { t: frame(at), s: value };
    // No segment follows the last keyframe, so it carries no easing.
    if (index === last) return key;
    // The two control points of a cubic Bézier curve. Both go on the keyframe that starts the
    // segment, the first as its way out and the second as the way into the next.
    const [x1, y1, x2, y2] = ease;
    return { ...key, o: { x: [x1], y: [y1] }, i: { x: [x2], y: [y2] } };
  });
  return { a: 1, k: frames };
}

/** Vertices are relative to the shape's first knot, which keeps most numbers short. */
function bezier({ knots, closed }: Outline, base: Point): Json {
  // Handles are relative to their own knot, not to the base, as the format expects.
  const handle = (side: 'in' | 'out') => (knot: Knot) => point(minus(knot[side], knot.at));
  return {
    i: knots.map(handle('in')),
    o: knots.map(handle('out')),
    v: knots.map((knot) => point(minus(knot.at, base))),
    c: closed,
  };
}

/**
 * Needs the form #RRGGBB: "#2A3E9E" gives 0.165, 0.243 and 0.62. A short form or a colour name
 * would not parse.
 */
function channels(colour: string): number[] {
  return [1, 3, 5].map((at) => round(Number.parseInt(colour.slice(at, at + 2), 16) / 255, 3));
}

function gradientItem(gradient: Gradient, opacity: number, base: Point): Json {
  const colours = gradient.stops.flatMap((stop) => [round(stop.at, 3), ...channels(stop.colour)]);
  // One stop with an opacity is enough to need alphas for all, and the others then count as
  // opaque. The alphas follow after all colours as pairs of position and value; p counts the
  // stops, which tells a player where the colours end.
  const hasAlpha = gradient.stops.some((stop) => stop.opacity !== undefined);
  const alphas = gradient.stops.flatMap((stop) => [round(stop.at, 3), stop.opacity ?? 1]);
  return {
    ty: 'gf',
    o: fixed(opacity),
    r: 1,
    t: gradient.kind === 'linear' ? 1 : 2,
    s: fixed(point(minus(gradient.from, base))),
    e: fixed(point(minus(gradient.to, base))),
    g: { p: gradient.stops.length, k: fixed(hasAlpha ? [...colours, ...alphas] : colours) },
  };
}

function fillItem(paint: Paint, opacity: number, base: Point): Json {
  if (typeof paint !== 'string') return gradientItem(paint, opacity, base);
  return { ty: 'fl', c: fixed([...channels(paint), 1]), o: fixed(opacity), r: 1 };
}

/**
 * Blur isn't supported by all Lottie players, so faint, ever narrower strokes are stacked to fake
 * it.
 */
function softStroke({ stroke = palette.ink, width = 1, opacity = 1 }: Shape, soft: number): Json[] {
  // Between 5 and 20 strokes, depending on the blur: 6 gives 4 and is raised to 5, 18 gives 11,
  // and 52 gives 33 and is cut to 20.
  const steps = Math.min(20, Math.max(5, Math.round(soft / 1.6)));
  const colour = fixed([...channels(stroke), 1]);
  return Array.from({ length: steps }, (_, step) => {
    // Runs from wide to narrow; with five steps it is 0.9, 0.7, 0.5, 0.3 and 0.1. The weights
    // computed from it add up to about 1, so the stacked strokes together come close to the
    // shape's own opacity whatever their number.
    const reach = 1 - (step + 0.5) / steps;
    // The middle rings weigh most, so the shadow has no visible edge.
    const weight = (Math.sin(reach * Math.PI) * Math.PI) / 2 / steps;
    return {
      ty: 'st',
      c: colour,
      o: fixed(round(opacity * weight * 100, 2)),
      w: fixed(scaled(width + 2 * soft * reach)),
      lc: 2,
      lj: 2,
    };
  });
}

const staticTransform = (at: Point): Json => ({
  ty: 'tr',
  p: fixed(point(at)),
  a: fixed([0, 0]),
  s: fixed([100, 100]),
  r: fixed(0),
  o: fixed(100),
});

function shapeItem(shape: Shape, before: Shape | undefined, layer: Layer): Json {
  const { enter } = layer;
  const opacity = round((shape.opacity ?? 1) * 100);
  // The first knot is the origin for paths and gradients alike, and the group's transform at the
  // end adds it back. Both states of a morph use the base of the final shape, so a movement
  // between them is kept.
  const base = shape.outlines[0]?.knots[0]?.at ?? [0, 0];
  const paths = shape.outlines.map((outline, index): Json => {
    // Starting outlines are matched by position and need as many knots as their partners. Without
    // a partner or an entrance the path is static.
    const start = before?.outlines[index];
    if (!start || !enter) return { ty: 'sh', ks: fixed(bezier(outline, base)) };
    const keys = [
      { at: enter.at, value: [bezier(start, base)], ease: enter.ease },
      { at: enter.at + enter.lasts, value: [bezier(outline, base)] },
    ];
    return { ty: 'sh', ks: animated(keys) };
  });
  const items = [...paths];
  // The trim comes after the paths, since it acts on those before it in the group. Its end runs
  // from 0 to 100%, which traces the line.
  if (layer.draws && enter) {
    const end = animated([
      { at: enter.at, value: [0], ease: enter.ease ?? easing.both },
      { at: enter.at + enter.lasts, value: [100] },
    ]);
    items.push({ ty: 'tm', s: fixed(0), e: end, o: fixed(0), m: 1 });
  }
  // A soft shape gets the stacked strokes in place of a plain one, but can still be filled.
  if (shape.soft) items.push(...softStroke(shape, shape.soft));
  else if (shape.stroke) {
    const colour = fixed([...channels(shape.stroke), 1]);
    items.push({
      ty: 'st',
      c: colour,
      o: fixed(opacity),
      w: fixed(scaled(shape.width ?? 1)),
      lc: 2,
      lj: 2,
    });
  }
  // Earlier items are painted over later ones, so the fill goes below the stroke.
  if (shape.fill) items.push(fillItem(shape.fill, opacity, base));
  return { ty: 'gr', it: [...items, staticTransform(base)] };
}

/** A property that animates from `start` to `end`, or is static without a `start`. */
function entranceProperty(enter: Entrance | undefined, start: Json | undefined, end: Json): Json {
  // The test is for undefined because 0 is a valid start, as for a fade.
  if (!enter || start === undefined) return fixed(end);
  // Keyframe values have to be arrays, even for a single number such as an angle.
  const list = (value: Json) => (Array.isArray(value) ? value : [value]);
  return animated([
    { at: enter.at, value: list(start), ease: enter.ease },
    { at: enter.at + enter.lasts, value: list(end) },
  ]);
}

const position = ([x, y]: Point): Json => [round(x), round(y), 0];

/**
 * Anchor and position are the same point, in tenths and in canvas units, so a layer rests where it
 * was drawn and scales and turns about that point. With around at 210, 250 the anchor is 2100,
 * 2500, and a shift of 0, -60 makes it start at 210, 190.
 */
function transform(layer: Layer): Json {
  const { enter, around = [0, 0] } = layer;
  const full = 100 / PRECISION;
  // Relative to the resting scale of 10%, so an entrance scale of 0.8 starts at 8.
  const size = enter?.scale === undefined ? undefined : round(enter.scale * full);
  // Opacity gets its own short linear easing, so it never overshoots.
  const fadeIn = enter && { ...enter, lasts: Math.min(enter.lasts, 0.18), ease: easing.even };
  return {
    o: entranceProperty(fadeIn, enter?.fade ? 0 : undefined, 100),
    r: entranceProperty(enter, enter?.turn, 0),
    p: entranceProperty(
      enter,
      enter?.shift && position(add(around, enter.shift)),
      position(around),
    ),
    a: fixed([scaled(around[0]), scaled(around[1]), 0]),
    s: entranceProperty(enter, size === undefined ? undefined : [size, size, 100], [
      full,
      full,
      100,
    ]),
  };
}

export function lottie({ width, height, lasts, layers }: Scene): string {
  const end = frame(lasts);
  const shapeLayers = layers.map((layer): Json => {
    const shapes = layer.shapes.map((shape, index) =>
      shapeItem(shape, layer.before?.[index], layer),
    );
    // An entering layer does not exist before its first frame, so its starting state is not seen
    // waiting. The end is one frame past the scene's, which keeps the layer on the last frame.
    const start = layer.enter ? frame(layer.enter.at) : 0;
    return {
      ty: 4,
      nm: layer.name,
      ks: transform(layer),
      ao: 0,
      shapes: shapes.reverse(),
      ip: start,
      op: end + 1,
      st: 0,
      bm: 0,
    };
  });
  // Scenes list layers from back to front and Lottie from front to back, as with the shapes above.
  // Reversing in place leaves the scene alone, because map made a new array. The numbers are given
  // afterwards, so 1 is the front layer.
  const numbered = shapeLayers
    .reverse()
    .map((layer, index) => ({ ...(layer as object), ind: index + 1 }));
  return JSON.stringify({
    v: '5.7.0',
    fr: FRAMES_PER_SECOND,
    ip: 0,
    op: end,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: numbered,
  });
}
