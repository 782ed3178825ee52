/*
 * Builds the reusable pieces of the pictures: materials, blurred shadows, cards, notes, coins and
 * a two-stop gradient. Shape lists run back to front, so a caller can spread them into a longer
 * list and later entries cover earlier ones. Coins and shadows of solids pass through the
 * projection helpers, while cards and notes work directly in picture coordinates.
 */
import { textOutlines, textWidth } from './font';
import { ellipse, line, type Point, rectangle } from './outline';
import { palette } from './palette';
import { type Box, disc, type Material, onDisc, onFloor, type Point3D, project } from './solids';
import type { Gradient, Paint, Shape } from './svg';

export const materials = {
  white: { top: '#FFFFFF', left: '#DDE2F5', right: '#C3CAE6' },
  blue: { top: '#6F84E0', left: '#4359C4', right: palette.blue },
  orange: { top: '#FF9467', left: palette.orange, right: '#D44A1A' },
  gold: { top: '#FFD564', left: '#F0A92B', right: '#C98A14' },
  silver: { top: '#EEF1F8', left: '#C4CAD9', right: '#9AA2B8' },
} satisfies Record<string, Material>;

/** A block's shadow on the floor: a wide blurred stroke under its edge. */
export function floorShadow(box: Omit<Box, 'height'>, soft: number, opacity: number): Shape {
  const { width, depth, radius = 0 } = box;
  // Inset of the shadow's path from the block's edge, also its stroke width. Staying 1 below half
  // the shorter side leaves the inner rectangle at least 2 wide: a 40 x 100 base gives min(30, 19,
  // 49) = 19 and a path of 2 x 62.
  const hidden = Math.min(30, width / 2 - 1, depth / 2 - 1);
  // Moving a rounded edge inwards shrinks its radius by the same amount; the minimum of 1 keeps it
  // positive when the inset exceeds the radius.
  const round = Math.max(radius - hidden, 1);
  const edge = rectangle(hidden, hidden, width - 2 * hidden, depth - 2 * hidden, round);
  const outlines = [onFloor(edge, box)];
  return { outlines, stroke: palette.shadow, width: hidden, soft, opacity };
}

/** Shadows of floating objects, drawn as blurred lines on the floor. */
export function hoverShadow(lines: [Point3D, Point3D][], width: number, opacity: number): Shape {
  const outlines = lines.map(([from, to]) => line(project(from), project(to)));
  return { outlines, stroke: palette.shadow, width: width * 0.4, soft: width, opacity };
}

interface Card {
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}

/** A flat card with a drop shadow. */
export function card({ x, y, width, height, radius }: Card, fill: Paint = palette.white): Shape[] {
  // The shadow starts 20 below the card's top but ends only 4 above its bottom, so it leans
  // downwards.
  const outlines = [rectangle(x + 12, y + 20, width - 24, height - 24, radius - 6)];
  return [
    { outlines, stroke: palette.shadow, width: 10, soft: 27, opacity: 0.34 },
    { outlines: [rectangle(x, y, width, height, radius)], fill },
  ];
}

export interface Note {
  label: string;
  value: string;
  icon: (at: Point) => Shape[];
  tint: string;
}

/**
 * Measuring and drawing a note share these two styles; separate values would let the text outgrow
 * the card.
 */
const small = { size: 11, weight: 'Medium' } as const;
const large = { size: 15.5, weight: 'Bold' } as const;

export const noteHeight = 50;
/**
 * 68 is the text's left offset of 50 plus 18 of free space on the right. The wider line decides.
 */
export const noteWidth = ({ label, value }: Note) =>
  68 + Math.max(textWidth(label, small), textWidth(value, large));

/** A small card with an icon, a label and a value. */
export function note([x, y]: Point, content: Note): Shape[] {
  const { label, value, icon, tint } = content;
  return [
    ...card({ x, y, width: noteWidth(content), height: noteHeight, radius: 15 }),
    { outlines: [rectangle(x + 9, y + 9, 32, 32, 10)], fill: tint },
    ...icon([x + 25, y + 25]),
    { outlines: textOutlines(label, [x + 50, y + 20], small), fill: palette.slate },
    { outlines: textOutlines(value, [x + 50, y + 37.5], large), fill: palette.ink },
  ];
}

/** A coin that lies on the floor, with the rupee sign or another one on it. */
export function coin(
  place: Point3D,
  radius: number,
  sign = '₹',
  kind: Material & { sign?: string } = materials.gold,
) {
  const height = radius * 0.28;
  // `place` is the centre of the underside, so the face lies one coin height above it.
  const top = { ...place, z: place.z + height };
  const size = radius * 1.25;
  const style = { size, weight: 'Bold', align: 'centre' } as const;
  const face: Shape[] = [
    {
      outlines: [onFloor(ellipse([0, 0], radius * 1.62), top)],
      fill: kind.left,
      opacity: 0.45,
    },
    { outlines: [onFloor(ellipse([0, 0], radius * 1.5), top)], fill: kind.top },
  ];
  // An empty sign leaves the face blank.
  if (sign) {
    // Glyphs rise from their baseline, so it is set 0.35 of the font size below the centre to make
    // the sign look centred: radius 13 gives size 16.25 and an offset of about 5.7.
    const outlines = textOutlines(sign, [0, size * 0.35], style).map((o) => onDisc(o, top));
    face.push({ outlines, fill: kind.sign ?? kind.right });
  }
  return [...disc({ ...place, radius, height }, kind), ...face];
}

export const linearGradient = (
  from: [number, number],
  to: [number, number],
  a: string,
  b: string,
): Gradient => ({
  kind: 'linear',
  from,
  to,
  stops: [
    { at: 0, colour: a },
    { at: 1, colour: b },
  ],
});
