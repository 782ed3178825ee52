/*
 * Turns single lines of text into positioned glyph outlines and measures their width, using the
 * Reddit Sans files of an installed package. Measuring and drawing run the same layout step, so
 * their widths agree for equal styles. Parsed fonts stay in a module-wide map, one per weight.
 */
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
  const cached = fonts.get(weight);
  if (cached) return cached;
  const folder = dirname(require.resolve('@expo-google-fonts/reddit-sans/package.json'));
  const loaded = new TrueType(join(folder, FOLDERS[weight], `RedditSans_${FOLDERS[weight]}.ttf`));
  fonts.set(weight, loaded);
  return loaded;
}

interface TextStyle {
  size: number;
  weight?: Weight;
  align?: 'left' | 'centre';
  /** Letter spacing, as a fraction of the font size. */
  spacing?: number;
}

/** Positions the glyphs of one line. */
function layOut(text: string, { size, weight = 'SemiBold', spacing = 0 }: TextStyle) {
  const face = font(weight);
  const scale = size / face.unitsPerEm;
  const letters: { glyph: Glyph; x: number }[] = [];
  let x = 0;
  // -1 means that no letter came before; 0 can't serve, being a valid glyph index.
  let previous = -1;
  for (const character of text) {
    const index = face.glyphOf(character);
    // Kerning is in font units and needs scaling, while spacing is a fraction of the size. Both
    // apply only between letters, so the width has no trailing gap and empty text measures 0.
    if (previous >= 0) x += face.kern(previous, index) * scale + spacing * size;
    const glyph = face.glyph(index);
    letters.push({ glyph, x });
    x += glyph.advance * scale;
    previous = index;
  }
  return { letters, scale, width: x };
}

export const textWidth = (text: string, style: TextStyle) => layOut(text, style).width;

/** A line of text as outlines, because an SVG shown as an image can't load the app's font. */
export function textOutlines(text: string, at: Point, style: TextStyle): Outline[] {
  const { letters, scale, width } = layOut(text, style);
  const shift = style.align === 'centre' ? width / 2 : 0;
  // Font coordinates grow upwards from the baseline, picture coordinates downwards, hence the
  // subtraction for y.
  return letters.flatMap(({ glyph, x }) =>
    glyph.outlines.map((outline) =>
      map(outline, (point) => [at[0] - shift + x + point[0] * scale, at[1] - point[1] * scale]),
    ),
  );
}
