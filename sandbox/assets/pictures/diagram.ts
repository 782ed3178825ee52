/*
 * Provides a common frame and small shape builders for diagrams 340 units wide. diagram paints a
 * white card, then the headings, then the caller's shapes on top. It does not move those shapes,
 * so callers place them below the headings themselves.
 */
import { line, type Point, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';
import { centred } from './lettering';

export const WIDTH = 340;
/**
 * With margins of 12 these are 12, 170 and 328, which makes INNER 316.
 */
export const [LEFT, MIDDLE, RIGHT] = [12, WIDTH / 2, WIDTH - 12];
export const INNER = RIGHT - LEFT;

export const box = ([x, y]: Point, width: number, height: number, fill: string, radius = 10) => ({
  outlines: [rectangle(x, y, width, height, radius)],
  fill,
});

export const stroke = (points: Point[], colour: string, width = 1): Shape => ({
  outlines: [line(...points)],
  stroke: colour,
  width,
});

/** A vertical arrow. */
export function arrow(x: number, from: number, to: number, colour: string): Shape {
  // The sign makes the head follow the direction: from 50 to 80 the barbs start at 75, from 80 to
  // 50 at 55. Equal ends give a flat head.
  const barb = to - Math.sign(to - from) * 5;
  const outlines = [line([x, from], [x, to]), line([x - 5, barb], [x, to], [x + 5, barb])];
  return { outlines, stroke: colour, width: 2 };
}

interface Heading {
  height: number;
  title: string;
  subtitle?: string;
}

/** A titled picture for a phone's width. It is white, as some pages put it on a tint. */
export const diagram = ({ height, title, subtitle }: Heading, shapes: Shape[]) =>
  svg({ width: WIDTH, height, title }, [
    box([0, 0], WIDTH, height, palette.white, 12),
    centred(title, [MIDDLE, 28], 16, palette.ink, 'Bold'),
    ...(subtitle ? [centred(subtitle, [MIDDLE, 48], 13, palette.slate)] : []),
    ...shapes,
  ]);
