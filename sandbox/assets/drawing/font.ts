import { dirname, join } from 'node:path';
import { map, type Outline, type Point } from './outline';
import { type Glyph, TrueType } from './trueType';

type Weight = 'Medium' | 'SemiBold' | 'Bold';

const FOLDERS: Record<Weight, string> = {
  Medium: '500Medium',
  SemiBold: '600SemiBold',
  Bold: '700Bold',
};

const fonts = new Map<Weight, TrueType>();

function font(weight: Weight): TrueType {
  const known = fonts.get(weight);
  if (known) return known;
  const folder = dirname(require.resolve('@expo-google-fonts/reddit-sans/package.json'));
  const opened = new TrueType(join(folder, FOLDERS[weight], `RedditSans_${FOLDERS[weight]}.ttf`));
  fonts.set(weight, opened);
  return opened;
}

interface TextStyle {
  size: number;
  weight?: Weight;
  align?: 'left' | 'centre';
  /** Extra space between letters, in parts of the size. */
  spacing?: number;
}

/** Sets the letters of one line side by side. */
function place(text: string, { size, weight = 'SemiBold', spacing = 0 }: TextStyle) {
  const face = font(weight);
  const scale = size / face.unitsPerEm;
  const letters: { glyph: Glyph; x: number }[] = [];
  let x = 0;
  let previous = -1;
  for (const character of text) {
    const index = face.glyphOf(character);
    if (previous >= 0) x += face.kern(previous, index) * scale + spacing * size;
    const glyph = face.glyph(index);
    letters.push({ glyph, x });
    x += glyph.advance * scale;
    previous = index;
  }
  return { letters, scale, width: x };
}

export const textWidth = (text: string, style: TextStyle) => place(text, style).width;

/**
 * A line of text as shapes: a picture that is shown through an image element can't load the app's
 * typeface.
 */
export function textOutlines(text: string, at: Point, style: TextStyle): Outline[] {
  const { letters, scale, width } = place(text, style);
  const shift = style.align === 'centre' ? width / 2 : 0;
  return letters.flatMap(({ glyph, x }) =>
    glyph.outlines.map((outline) =>
      map(outline, (point) => [at[0] - shift + x + point[0] * scale, at[1] - point[1] * scale]),
    ),
  );
}
