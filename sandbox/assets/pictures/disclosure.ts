/*
 * Draws two 300 by 300 charts as SVG strings: the value of two portfolios over five years, and the
 * yearly return of asset classes against their risk. Each chart maps its data to canvas
 * coordinates with small local scales, then hands one list of shapes to `svg`. The charts share
 * their side edges, grid lines and footnote. Backgrounds come first in each list, since later
 * shapes are meant to lie on top.
 */
import { ellipse, line, type Point, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';
import { centred, words } from './lettering';

const { blue, blueSoft, blueTint, ink, mist, orange, orangePale, silver, slate } = palette;

const SIZE = { width: 300, height: 300 };
const [LEFT, RIGHT] = [34, 292];

const gridLine = (label: string, y: number): Shape[] => [
  { outlines: [line([LEFT, y], [RIGHT, y])], stroke: mist, width: 1 },
  words(label, [2, y + 4], 12, slate),
];

const footnote = () => centred('For illustration only. Not actual returns.', [150, 295], 11, slate);

/** Values at every half year. */
const PORTFOLIOS = [
  {
    name: 'Shares only',
    colour: blueSoft,
    legendX: 10,
    values: [100, 109, 116, 124, 82, 91, 110, 126, 119, 138, 150],
  },
  {
    name: 'With alternate assets',
    colour: orange,
    legendX: 124,
    values: [100, 106, 112, 118, 108, 115, 125, 134, 136, 145, 153],
  },
];

/** Line chart of two portfolios through a market crash. */
export function diversification(): string {
  // Takes years, not indexes, so the half-yearly values are plotted at `index / 2`: index 3 is
  // year 1.5, at 34 + 4 + 73.5 = 111.5.
  const x = (year: number) => LEFT + 4 + year * 49;
  // SVG y grows downwards, so 80 lies at 226 and 160 at 66. A value under 80 would fall below the
  // lowest grid line.
  const y = (value: number) => 226 - (value - 80) * 2;
  const title = 'Value of ₹100 through a crisis';
  // The tinted band is 49 wide, one year on the x scale, so it covers years 1.5 to 2.5. Change
  // both together.
  return svg({ ...SIZE, title }, [
    centred(title, [150, 20], 15, ink, 'Bold'),
    { outlines: [rectangle(x(1.5), 62, 49, 178, 6)], fill: blueTint },
    ...[80, 100, 120, 140, 160].flatMap((value) => gridLine(`${value}`, y(value))),
    centred('Crisis', [x(2), 84], 12, blue, 'SemiBold'),
    ...PORTFOLIOS.flatMap(({ name, colour, legendX, values }): Shape[] => [
      {
        outlines: [
          line(...values.map((value, index): Point => [x(index / 2), y(value)])),
          line([legendX, 42], [legendX + 16, 42]),
        ],
        stroke: colour,
        width: 3,
      },
      words(name, [legendX + 23, 46], 12.5, ink),
    ]),
    ...[0, 1, 2, 3, 4, 5].map((year) => centred(`${year}`, [x(year), 256], 12, slate)),
    centred('Years', [163, 274], 12, slate, 'SemiBold'),
    footnote(),
  ]);
}

/** `risk` runs from 0 to 1; `rate` is in percent a year. */
const ASSET_CLASSES = [
  { name: 'Savings', risk: 0.11, rate: 3 },
  { name: 'Fixed deposits', risk: 0.2, rate: 6.8 },
  { name: 'Alternate assets', risk: 0.42, rate: 11.2, isHighlighted: true },
  { name: 'Gold', risk: 0.58, rate: 8.9 },
  { name: 'Real estate', risk: 0.78, rate: 6.7 },
  { name: 'Shares', risk: 0.89, rate: 13.2 },
];

/** Scatter chart of the asset classes. */
export function riskAndReturn(): string {
  const y = (rate: number) => 250 - rate * 12.5;
  const title = 'Yearly return against risk';
  return svg({ ...SIZE, title }, [
    centred(title, [150, 20], 15, ink, 'Bold'),
    ...[0, 4, 8, 12, 16].flatMap((rate) => gridLine(`${rate}%`, y(rate))),
    { outlines: [line([LEFT, y(16)], [LEFT, y(0)], [RIGHT, y(0)])], stroke: silver, width: 1.5 },
    ...ASSET_CLASSES.flatMap(({ name, risk, rate, isHighlighted }): Shape[] => {
      // Savings lands at x = 34 + 0.11 × 258 = 62.4 and y = 250 - 37.5 = 212.5.
      const [dotX, dotY] = [LEFT + risk * (RIGHT - LEFT), y(rate)];
      // The highlighted name goes above its dot, the others below.
      return isHighlighted
        ? [
            { outlines: [ellipse([dotX, dotY], 28)], fill: orangePale },
            { outlines: [ellipse([dotX, dotY], 16)], fill: orange },
            centred(name, [dotX, dotY - 21], 14, orange, 'Bold'),
          ]
        : [
            { outlines: [ellipse([dotX, dotY], 12)], fill: blue },
            centred(name, [dotX, dotY + 21], 12.5, ink),
          ];
    }),
    words('Lower risk', [LEFT, 270], 12, slate, 'SemiBold'),
    centred('Higher risk', [RIGHT - 30, 270], 12, slate, 'SemiBold'),
    footnote(),
  ]);
}
