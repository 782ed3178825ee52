/*
 * Compares the debentures with the Nifty 50 in three ways: one face value in a falling, moderate
 * or strong market, a mixed portfolio in all three, and back-tested return per unit of risk. All
 * payoffs come from `returnOf` and `limitOf`, so bars, amounts and explanations follow the same
 * terms. The risk ratios are the exception, being fixed figures. Each drawing computes its rows
 * from an index and passes the shapes to `diagram`.
 */
import { rupees } from '../../../money';
import { line } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import type { Shape } from '../../drawing/svg';
import { box, diagram, INNER, LEFT, MIDDLE, RIGHT } from '../diagram';
import { centred, paragraph, rightAligned, words } from '../lettering';
import {
  ACCELERATOR,
  BALANCED,
  FACE_VALUE,
  limitOf,
  MLDS,
  returnOf,
  signed,
  type Terms,
  worth,
} from './terms';

const { ink, mist, silver, slate, white } = palette;

const [FALL, MODERATE_RISE, STRONG_RISE] = [-20, 20, 40];

const movement = (nifty: number) =>
  `If the Nifty 50 ${nifty < 0 ? 'falls' : 'rises'} ${Math.abs(nifty)}%`;

/**
 * Puts into words the limit that decided the return. A floor of 0 is described as principal
 * repaid, since a floor of 0% would read as no payment. The default speaks of a rise, so it does
 * not suit a market in which the index falls and no limit applies.
 */
function explanation(mld: Terms, nifty: number): string {
  const { multiplier, floor, cap } = mld;
  switch (limitOf(mld, nifty)) {
    case 'floor':
      return floor > 0 ? `The floor still pays ${floor}%` : 'Your principal is repaid in full';
    case 'cap':
      return `The return stops at the ${cap}% cap`;
    default:
      return multiplier === 1 ? 'You get all of the rise' : `You get ${multiplier} times the rise`;
  }
}

/** What the index and each debenture make of one face value, on one scale for every market. */
function market(nifty: number): string {
  const base = 290;
  // Bars measure the whole amount, not just the return, so their heights compare fairly. No change
  // is 142 high, with its top at y 148; -20% is 113.6 high and 40% is 198.8. The scale does not
  // depend on the market, which keeps the three pictures comparable.
  const y = (percent: number) => base - (100 + percent) * 1.42;
  const bars = [
    { name: 'Nifty 50', colour: slate, percent: nifty },
    ...MLDS.map((mld) => ({ ...mld, percent: returnOf(mld, nifty) })),
  ];
  // Drawn before the bars, so the line shows only between them and above those that end lower.
  const dashes = Array.from({ length: 40 }, (_, index) => LEFT + index * 8);
  const subtitle = `What ${rupees(FACE_VALUE)} (dashed line) becomes, before tax`;
  return diagram({ height: 400, title: movement(nifty), subtitle }, [
    { outlines: dashes.map((x) => line([x, y(0)], [x + 4, y(0)])), stroke: silver, width: 1.2 },
    ...bars.flatMap(({ name, colour, percent }, index) => {
      // Centres exactly three bars, at -106, 0 and 106 from the middle. Another debenture would
      // need a new offset and spacing.
      const x = MIDDLE + (index - 1) * 106;
      return [
        box([x - 35, y(percent)], 70, base - y(percent), colour, 8),
        centred(worth(percent), [x, y(percent) - 8], 15, ink, 'Bold'),
        centred(signed(percent), [x, y(percent) + 26], 16, white, 'Bold'),
        centred(name, [x, base + 19], 13, colour, 'SemiBold'),
      ];
    }),
    ...MLDS.flatMap((mld, index) => {
      // The strips start at 324, below the names at 309, and are 30 high with a gap of 4.
      const top = 324 + index * 34;
      return [
        box([LEFT, top], INNER, 30, mld.tint, 8),
        words(mld.name, [LEFT + 10, top + 19.5], 13, mld.colour, 'Bold'),
        rightAligned(explanation(mld, nifty), [RIGHT - 10, top + 19.5], 13, ink),
      ];
    }),
  ]);
}

export const fallingMarket = () => market(FALL);
export const moderateMarket = () => market(MODERATE_RISE);
export const strongMarket = () => market(STRONG_RISE);

/** A portfolio wholly in the index, and with half of it moved into each debenture. */
export function deRisking(): string {
  const invested = 10 * FACE_VALUE;
  const panel = (nifty: number, index: number): Shape[] => {
    // Panels start at 66, 238 and 410. The last ends at 572, just above the conclusion at 597.
    const top = 66 + index * 172;
    // With equal halves, the portfolio's return is the plain average: if the index falls 20% and a
    // debenture returns 0%, the mix loses 10%.
    const portfolios = [
      { name: 'All in the Nifty 50', colour: slate, percent: nifty },
      ...MLDS.map((mld) => ({
        name: `Half in the ${mld.name}`,
        colour: mld.colour,
        percent: (nifty + returnOf(mld, nifty)) / 2,
      })),
    ];
    return [
      box([LEFT, top], INNER, 162, '#F6F7FB'),
      words(movement(nifty), [LEFT + 12, top + 24], 14, ink, 'Bold'),
      ...portfolios.flatMap(({ name, colour, percent }, row) => {
        const y = top + 48 + row * 41;
        // As above, the bar shows the whole amount: -20% is 80 × 1.7 = 136 long, and 40% is 238.
        // The percentage is written just past its end.
        const length = (100 + percent) * 1.7;
        return [
          words(name, [LEFT + 12, y], 13, ink),
          rightAligned(worth(percent, invested), [RIGHT - 12, y], 13, ink, 'Bold'),
          box([LEFT + 12, y + 7], length, 13, colour, 4),
          words(signed(percent), [LEFT + 18 + length, y + 18], 13, colour, 'Bold'),
        ];
      }),
    ];
  };
  const title = 'How an MLD de-risks your portfolio';
  const subtitle = `What ${rupees(invested)} becomes at maturity, before tax`;
  const conclusion =
    'With half in an MLD and half in the Nifty 50, a fall costs you much less. In return, you give up a part of a very strong rise.';
  return diagram({ height: 650, title, subtitle }, [
    ...[FALL, MODERATE_RISE, STRONG_RISE].flatMap(panel),
    ...paragraph(conclusion, [LEFT, 597], INNER, 13, ink),
  ]);
}

/** The average return divided by its standard deviation. The two tests cover different periods. */
const BACK_TESTS = [
  { mld: BALANCED, ratio: 3.2, nifty: 1.2, until: 'Jul 2023' },
  { mld: ACCELERATOR, ratio: 1.91, nifty: 1.22, until: 'Jan 2024' },
];

export function returnPerRisk(): string {
  const heading = {
    height: 300,
    title: 'Return per unit of risk',
    subtitle: 'Average return divided by its standard deviation',
  };
  return diagram(heading, [
    ...BACK_TESTS.flatMap(({ mld, ratio, nifty, until }, index): Shape[] => {
      const top = 62 + index * 104;
      // One unit of ratio is 56 long, so 3.2 gives 179.2. The figure starts at 118, which is the
      // bar's start at 112 plus a gap of 6.
      const bar = (name: string, value: number, colour: string, y: number) => [
        words(name, [LEFT, y + 18], 13, ink, 'SemiBold'),
        box([112, y], value * 56, 26, colour, 6),
        words(`${value}x`, [118 + value * 56, y + 18], 14, colour, 'Bold'),
      ];
      return [
        box([LEFT, top], INNER, 1, mist, 0),
        words(`Back-tested, Jan 2010 to ${until}`, [LEFT, top + 22], 12, slate),
        ...bar(mld.name, ratio, mld.colour, top + 33),
        ...bar('Nifty 50', nifty, slate, top + 65),
      ];
    }),
    centred('Back-tests are no indication of future returns.', [MIDDLE, 286], 12, slate),
  ]);
}
