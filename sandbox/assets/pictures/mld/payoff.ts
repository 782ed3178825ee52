/*
 * Shows how the payout at maturity depends on the Nifty 50, as a table for all debentures and as a
 * graph for the balanced one. Both take their returns from `returnOf`, so neither repeats the
 * rules for multiplier, floor and cap. The table shares its row positions between the labels at
 * the left and the columns; the graph maps percentages to the canvas with one scale per axis.
 */
import { rupees } from '../../../money';
import { ellipse, type Point } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import type { Shape } from '../../drawing/svg';
import { box, diagram, INNER, LEFT, MIDDLE, RIGHT, stroke } from '../diagram';
import { centred, rightAligned, words } from '../lettering';
import { BALANCED, FACE_VALUE, MLDS, returnOf, signed, type Terms, worth } from './terms';

const { blue, blueTint, ink, mist, silver, slate, white } = palette;

const NIFTY_RETURNS = [-30, -10, 0, 10, 14, 20, 22, 30, 40];
/**
 * The nine rows run from y 112 to 454, right above the captions at 474 and 490. A tenth would end
 * at 492 and run into them.
 */
const [TABLE_TOP, HEADER, ROW, COLUMN] = [62, 50, 38, 127];
const rowTop = (row: number) => TABLE_TOP + HEADER + row * ROW;

function column(mld: Terms, index: number): Shape[] {
  const { name, floor, cap, colour, tint } = mld;
  // Columns are laid out from the right edge: with two, the last starts at RIGHT - 127 and the
  // first at RIGHT - 257, leaving a gap of 3.
  const x = RIGHT - (MLDS.length - index) * (COLUMN + 3) + 3;
  return [
    box([x, TABLE_TOP], COLUMN, HEADER, colour, 8),
    centred(name, [x + COLUMN / 2, TABLE_TOP + 21], 14, white, 'Bold'),
    centred(`Floor ${floor}%, cap ${cap}%`, [x + COLUMN / 2, TABLE_TOP + 39], 12, white),
    ...NIFTY_RETURNS.flatMap((nifty, row) => {
      const [percent, y] = [returnOf(mld, nifty), rowTop(row)];
      // Compares the result itself, so a return that lands exactly on a limit is shaded too. The
      // shade goes before the figures, which must stay readable on it.
      const isAtLimit = percent === floor || percent === cap;
      return [
        ...(isAtLimit ? [box([x, y + 3], COLUMN, ROW - 6, tint, 6)] : []),
        rightAligned(`${percent}%`, [x + 40, y + 24], 14, colour, 'Bold'),
        rightAligned(worth(percent), [x + COLUMN - 9, y + 24], 13.5, ink),
      ];
    }),
  ];
}

export const payoffTable = () =>
  diagram(
    {
      height: 500,
      title: `What ${rupees(FACE_VALUE)} pays at maturity`,
      subtitle: 'Your return, and the amount with the principal',
    },
    [
      centred('Nifty 50', [LEFT + 26, TABLE_TOP + 21], 13, ink, 'Bold'),
      centred('return', [LEFT + 26, TABLE_TOP + 39], 12, slate),
      ...NIFTY_RETURNS.flatMap((nifty, row) => [
        rightAligned(signed(nifty), [LEFT + 45, rowTop(row) + 24], 14, ink, 'SemiBold'),
        box([LEFT, rowTop(row + 1) - 0.5], INNER, 1, mist, 0),
      ]),
      ...MLDS.flatMap(column),
      centred('Shaded: the floor or the cap applies.', [MIDDLE, 474], 12, slate),
      centred('Returns are for the whole tenure, before tax.', [MIDDLE, 490], 12, slate),
    ],
  );

/** Only the page of the balanced debenture offers a graph. */
export function payoffGraph(): string {
  const { name, floor, cap } = BALANCED;
  const ticks = [-20, -10, 0, 10, 20, 30, 40];
  // -20 lies at x 52 and 40 at x 316.
  const x = (nifty: number) => 52 + (nifty + 20) * 4.4;
  // -20 lies at y 312 and 40 at y 96. The axes differ in scale, so the line of the index is not at
  // 45 degrees.
  const y = (percent: number) => 312 - (percent + 20) * 3.6;
  // The blue line joins this function's points at -20, the floor, the cap and 42. Its corners are
  // right only for a multiplier of 1; at 1.5 the cap would be reached at two thirds of its value.
  const paid = (nifty: number): Point => [x(nifty), y(returnOf(BALANCED, nifty))];
  const unprotected = (nifty: number): Point => [x(nifty), y(nifty)];
  const ranges: [nifty: string, result: string][] = [
    [`Nifty below ${floor}%`, `You get ${floor}%`],
    [`Nifty from ${floor}% to ${cap}%`, 'You get the same'],
    [`Nifty above ${cap}%`, `You get ${cap}%`],
  ];
  // The silver line of the index comes before the blue one, which covers it where both returns are
  // equal.
  return diagram({ height: 500, title: `${name} against the Nifty 50` }, [
    box([66, 46], 18, 4, blue),
    words(name, [90, 52], 13, ink),
    box([198, 47], 18, 2, silver),
    words('Nifty 50', [222, 52], 13, ink),
    words('Your return', [LEFT, 79], 12, slate, 'SemiBold'),
    ...ticks.flatMap((tick) => [
      box([x(-20), y(tick) - 0.5], RIGHT - x(-20), 1, tick === 0 ? silver : mist, 0),
      rightAligned(`${tick}%`, [44, y(tick) + 4], 12, slate),
      centred(`${tick}%`, [x(tick), 333], 12, slate),
    ]),
    box([x(0) - 0.5, y(40)], 1, y(-20) - y(40), silver, 0),
    stroke([-20, 40].map(unprotected), silver, 2),
    stroke([-20, floor, cap, 42].map(paid), blue, 4),
    { outlines: [floor, cap].map((nifty) => ellipse(paid(nifty), 11)), fill: blue },
    words(`Floor ${floor}%`, [x(-20), y(floor) - 8], 13, blue, 'Bold'),
    rightAligned(`Cap ${cap}%`, [x(cap) - 8, y(cap) - 8], 13, blue, 'Bold'),
    centred('Nifty 50 return', [x(10), 353], 12, slate, 'SemiBold'),
    ...ranges.flatMap(([nifty, result], index) => {
      // Strips start at 368, 403 and 438, and the last ends at 469, clear of the caption.
      const top = 368 + index * 35;
      return [
        box([LEFT, top], INNER, 31, blueTint, 8),
        words(nifty, [LEFT + 12, top + 20], 13, ink),
        rightAligned(result, [RIGHT - 12, top + 20], 13, blue, 'Bold'),
      ];
    }),
    centred('Returns are for the whole tenure, before tax.', [MIDDLE, 490], 12, slate),
  ]);
}
