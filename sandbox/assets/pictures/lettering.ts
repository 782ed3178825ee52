/*
 * Sets text as filled outlines and adds the small marks and buttons that go with it. `words`,
 * `centred` and `rightAligned` share one signature, so callers can swap them.
 */
import { textOutlines, textWidth } from '../drawing/font';
import { line, type Point, rectangle } from '../drawing/outline';
import type { Shape } from '../drawing/svg';

type Weight = 'Medium' | 'SemiBold' | 'Bold';

const lettering =
  (align?: 'centre') =>
  (text: string, at: Point, size: number, fill: string, weight: Weight = 'Medium') => ({
    outlines: textOutlines(text, at, { size, weight, align }),
    fill,
  });

export const words = lettering();
export const centred = lettering('centre');

/**
 * The width must be measured with the size and weight that are drawn, or the right edge drifts.
 */
export const rightAligned: typeof words = (text, [x, y], size, fill, weight = 'Medium') =>
  words(text, [x - textWidth(text, { size, weight }), y], size, fill, weight);

/** Text wrapped to a width; `at` is on the baseline of its first line. */
export function paragraph(text: string, [x, y]: Point, width: number, size: number, fill: string) {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    // The length check keeps the first word from being joined to `undefined`. A word wider than
    // the line is not broken but gets its own line.
    const fits = lines.length > 0 && textWidth(longer, { size, weight: 'Medium' }) <= width;
    if (fits) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines.map((row, index) => words(row, [x, y + index * size * 1.35], size, fill));
}

export const tick = ([x, y]: Point, colour: string): Shape => ({
  outlines: [line([x - 5, y], [x - 1.5, y + 4], [x + 6, y - 5])],
  stroke: colour,
  width: 2.6,
});

export const cross = ([x, y]: Point, colour: string): Shape => ({
  outlines: [line([x - 4, y - 4], [x + 4, y + 4]), line([x + 4, y - 4], [x - 4, y + 4])],
  stroke: colour,
  width: 2.2,
});

/** A decorative button; in the app the whole image is pressable. */
export function button(text: string, [x, y]: Point, colour: string, background: string): Shape[] {
  // The 36 is 18 of padding on either side, matching the text's offset below.
  const width = textWidth(text, { size: 14, weight: 'Bold' }) + 36;
  return [
    { outlines: [rectangle(x, y, width, 36, 18)], fill: background },
    words(text, [x + 18, y + 23], 14, colour, 'Bold'),
  ];
}
