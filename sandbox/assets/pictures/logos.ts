/*
 * Draws logos and seals as SVG strings, mostly from plain shapes and lettering. Company logos
 * depend only on the file's name: it supplies the initials, and a hash of it picks the colour, so
 * repeated runs agree. Rows of companies use the same list of tones by position instead. The
 * remaining functions each compose one fixed emblem, listing its shapes from back to front.
 */
import { basename, extname } from 'node:path';
import { mark, markWidth, onBlue, onWhite } from '../drawing/brand';
import { linearGradient } from '../drawing/elements';
import { textOutlines } from '../drawing/font';
import { fitInto } from '../drawing/frame';
import { ellipse, line, type Point, path, polygon, rectangle } from '../drawing/outline';
import { mix, palette } from '../drawing/palette';
import { type Gradient, type Shape, svg } from '../drawing/svg';

/**
 * Order matters: `companyLogo` picks by hash and `companyRow` by position, so adding, removing or
 * moving a tone recolours existing logos.
 */
const tones = [
  palette.blue,
  '#0E7490',
  '#047857',
  '#B45309',
  '#9F1239',
  '#6D28D9',
  '#383E5A',
  palette.orangeDeep,
];

/**
 * Taking the remainder at every step keeps the sum below 9973, so it stays an exact integer
 * however long the name is. For `AB`: 7 × 31 + 65 = 282, then 282 × 31 + 66 = 8808, and 8808 % 8 =
 * 0 picks the first tone.
 */
const hashOf = (name: string) =>
  [...name].reduce((sum, letter) => (sum * 31 + (letter.codePointAt(0) ?? 0)) % 9973, 7);

function initials(name: string): string {
  // Splits at anything that is not an unaccented letter, then drops empty pieces and filler words.
  // `red-river-logo` gives RR.
  const words = name.split(/[^A-Za-z]+/).filter((word) => !/^(|logo|icon|product)$/i.test(word));
  const firsts = words.map((word) => word.charAt(0)).slice(0, 2);
  // A name without usable letters still gets one, chosen by its hash. The name `1` hashes to 7 ×
  // 31 + 49 = 266, and 266 % 6 = 2 gives N. The 6 is the length of the string and must follow it.
  return (firsts.join('') || 'KVNTRA'.charAt(hashOf(name) % 6)).toUpperCase();
}

/**
 * `at` is the middle of the letters, while text is placed by its baseline, so the baseline goes
 * 0.35 of the size lower: size 40 around y 48 sits on 62.
 */
const letters = (text: string, [x, y]: Point, size: number, fill: string): Shape => ({
  outlines: textOutlines(text, [x, y + size * 0.35], { size, weight: 'Bold', align: 'centre' }),
  fill,
});

/** A placeholder logo: the company's initials on a colour derived from its name. */
export function companyLogo(path: string): string {
  // The extension has to go first, or its letters would count as a word: `river.png` would become
  // RP.
  const name = basename(path, extname(path));
  const tone = tones[hashOf(name) % tones.length] ?? palette.blue;
  const text = initials(name);
  return svg({ width: 96, height: 96, title: text }, [
    {
      outlines: [rectangle(0, 0, 96, 96, 22)],
      fill: linearGradient([0, 0], [96, 96], mix(tone, palette.white, 0.22), tone),
    },
    letters(text, [48, 48], text.length > 1 ? 40 : 50, palette.white),
  ]);
}

/** Companies side by side, each overlapping the one before. */
function companyRow(names: string, left: number): Shape[] {
  // Discs are 29 apart but 40 wide, so each white disc cuts into its neighbour and leaves a ring
  // 2.5 wide around the coloured one. Letters past the end of `tones` fall back to blue.
  return [...names].flatMap((name, index) => {
    const at: Point = [left + index * 29, 20];
    return [
      { outlines: [ellipse(at, 40)], fill: palette.white },
      { outlines: [ellipse(at, 35)], fill: tones[index] ?? palette.blue },
      letters(name, at, 17, palette.white),
    ];
  });
}

export const manyCompanies = (): string =>
  svg({ width: 360, height: 40, title: 'Companies' }, companyRow('SNTOCBM', 92));

/** The companies in a basket, by the initials in the file's name. */
export function basketLogo(path: string): string {
  // Expects the initials before the first hyphen: `snt-basket.svg` gives S, N and T. Three discs
  // end at x 98; a fourth would reach 127, past the canvas width of 120.
  const [initials = ''] = basename(path).split('-');
  return svg(
    { width: 120, height: 40, title: 'Companies' },
    companyRow(initials.toUpperCase(), 20),
  );
}

/** The logo in two lines, for places too narrow for the long one. */
export function appLogo(path: string): string {
  // A path that mentions white or light asks for the version to be shown on a dark background, so
  // both the mark and the text switch.
  const isLight = /white|light/.test(path);
  const ink = isLight ? palette.white : palette.ink;
  const left = markWidth(60) + 14;
  return svg({ width: 182, height: 64, title: 'Parvel Money' }, [
    ...mark([1, 2], 60, isLight ? onBlue : onWhite),
    { outlines: textOutlines('Parvel', [left, 28], { size: 32, weight: 'Bold' }), fill: ink },
    { outlines: textOutlines('Money', [left, 58], { size: 32, weight: 'Medium' }), fill: ink },
  ]);
}

/** The sister platform's logo, in the green of its pages. */
export function sisterLogo(): string {
  const green = '#12503F';
  return svg({ width: 160, height: 60, title: 'Kivo' }, [
    { outlines: [rectangle(2, 4, 52, 52, 14)], fill: green },
    letters('K', [28, 30], 34, palette.white),
    { outlines: textOutlines('Kivo', [64, 45], { size: 44, weight: 'Bold' }), fill: green },
  ]);
}

/** A plain letter in four colours. */
export function googleLogo(): string {
  const bands = ['#E5484D', '#F5B83D', '#22A06B', '#3B82F6'];
  // Every colour has a stop at its start and another at its end, and neighbours share a position
  // (0, 0.25, 0.25, 0.5 and so on). This gives sharp bands instead of a blend.
  const fill: Gradient = {
    kind: 'linear',
    from: [6, 2],
    to: [42, 46],
    stops: bands.flatMap((colour, index) => [
      { at: index / 4, colour },
      { at: (index + 1) / 4, colour },
    ]),
  };
  const letter = textOutlines('G', [0, 0], { size: 60, weight: 'Bold' });
  // The letter is fitted first and filled afterwards, so the gradient's points are coordinates of
  // the finished 48 by 48 image.
  const shapes = fitInto([{ outlines: letter }], { x: 3, y: 3, width: 42, height: 42 });
  return svg(
    { width: 48, height: 48, title: 'Google' },
    shapes.map((shape) => ({ ...shape, fill })),
  );
}

/** A generic regulator's seal: a columned building in a ring. */
export function regulatorSeal(): string {
  const columns = [31, 43, 55, 67].map((x) => rectangle(x - 3, 45, 6, 18, 1));
  return svg({ width: 96, height: 96, title: 'Regulator' }, [
    { outlines: [ellipse([48, 48], 94)], fill: palette.blue },
    { outlines: [ellipse([48, 48], 82)], stroke: palette.white, width: 2 },
    {
      outlines: [
        polygon([49, 22], [76, 38], [76, 42], [22, 42], [22, 38]),
        ...columns,
        rectangle(24, 65, 50, 4, 1),
        rectangle(20, 71, 58, 4, 1),
      ],
      fill: palette.white,
    },
  ]);
}

/** A folder under a lock: documents that the user gives access to. */
export function documentLocker(): string {
  // The pale sheet comes before the folder, which hides all but its top. The shackle's ends reach
  // y 54, one unit into the lock's body, so no gap shows.
  return svg({ width: 96, height: 96, title: 'Document locker' }, [
    {
      outlines: [rectangle(0, 0, 96, 96, 24)],
      fill: linearGradient([0, 0], [96, 96], '#5C73DB', palette.blue),
    },
    { outlines: [rectangle(30, 20, 36, 30, 4)], fill: palette.bluePale },
    {
      outlines: path(
        'M18 36C18 32 20 30 24 30H40L46 37H72C76 37 78 39 78 43V68C78 72 76 74 72 74H24C20 74 18 72 18 68Z',
      ),
      fill: palette.white,
    },
    { outlines: path('M42 54V50C42 42 54 42 54 50V54'), stroke: palette.orange, width: 4 },
    { outlines: [rectangle(38, 53, 20, 14, 4)], fill: palette.orange },
    { outlines: [line([48, 59], [48, 61.5])], stroke: palette.white, width: 3 },
  ]);
}

/** The mark of a refinery that vouches for purity. */
export function purityMark(): string {
  const text = textOutlines('999.9', [48, 53], { size: 23, weight: 'Bold', align: 'centre' });
  const small = textOutlines('FINE GOLD', [48, 68], { size: 9, weight: 'Bold', align: 'centre' });
  return svg({ width: 96, height: 96, title: '999.9 fine gold' }, [
    {
      outlines: [ellipse([48, 48], 92)],
      fill: linearGradient([20, 4], [76, 92], '#FFE08A', '#E0A02A'),
    },
    { outlines: [ellipse([48, 48], 80)], stroke: '#B57A10', width: 1.5 },
    { outlines: [...text, ...small, rectangle(38, 27, 20, 3, 1.5)], fill: '#7A4E06' },
  ]);
}
