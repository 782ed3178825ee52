import { textOutlines, textWidth } from './font';
import { map, type Outline, type Point, path } from './outline';
import { palette } from './palette';
import type { Shape } from './svg';

/**
 * The mark is one ribbon folded into a "P". Its foot, the ribbon's end and the inner curve lie on
 * one rising line.
 */
const stem = path('M16 28L36 28L36 68L16 88Z');
const bowl = path(
  'M36 8L51.86 8C68.43 8 81.86 21.43 81.86 38C81.86 54.57 68.43 68 51.86 68L36 68L58.93 45.07C62.84 41.17 62.84 34.83 58.93 30.93C57.06 29.05 54.51 28 51.86 28L16 28Z',
);

/** The mark's bounding box within its 96 x 96 canvas. */
const bounds = { left: 16, top: 8, width: 65.86, height: 80 };

export interface MarkColours {
  stem: string;
  bowl: string;
}

export const onWhite: MarkColours = { stem: palette.blue, bowl: palette.orange };
export const onBlue: MarkColours = { stem: palette.white, bowl: palette.orange };

/** The mark with its upper left corner at `at`. */
export function mark(at: Point, height: number, colours: MarkColours = onWhite): Shape[] {
  const scale = height / bounds.height;
  const place = (outlines: Outline[]) =>
    outlines.map((outline) =>
      map(outline, ([x, y]) => [
        at[0] + (x - bounds.left) * scale,
        at[1] + (y - bounds.top) * scale,
      ]),
    );
  return [
    { outlines: place(stem), fill: colours.stem },
    { outlines: place(bowl), fill: colours.bowl },
  ];
}

export const markWidth = (height: number) => (height * bounds.width) / bounds.height;

const bold = { weight: 'Bold', spacing: -0.01 } as const;
const medium = { weight: 'Medium', spacing: -0.01 } as const;

/** Mark and name side by side; `height` is that of the mark. */
export function logo(at: Point, height: number, ink: string = palette.ink, colours = onWhite) {
  const size = height * 0.76;
  const baseline = at[1] + height * 0.755;
  const name = at[0] + markWidth(height) + height * 0.26;
  const money = name + textWidth('Parvel', { size, ...bold }) + size * 0.22;
  const shapes: Shape[] = [
    ...mark(at, height, colours),
    { outlines: textOutlines('Parvel', [name, baseline], { size, ...bold }), fill: ink },
    { outlines: textOutlines('Money', [money, baseline], { size, ...medium }), fill: ink },
  ];
  return { shapes, width: money + textWidth('Money', { size, ...medium }) - at[0] };
}
