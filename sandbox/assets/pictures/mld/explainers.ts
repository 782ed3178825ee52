/*
 * Draws two tall explanatory diagrams: a return worked out in five steps for both debentures, and
 * the way an issuer divides the money for one of them. Figures are computed from the debenture's
 * terms and a few example constants, so text and amounts agree. The first diagram is driven by a
 * table of steps, whose results are either one text or a function called per debenture. The second
 * builds two parallel columns that start from one total and end in another.
 */
import { rupees } from '../../../money';
import { fitInto } from '../../drawing/frame';
import { ellipse } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import type { Shape } from '../../drawing/svg';
import { arrow, box, diagram, INNER, LEFT, MIDDLE, RIGHT } from '../diagram';
import { subject } from '../illustrations';
import { centred, paragraph, words } from '../lettering';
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

const { blue, bluePale, blueTint, ink, orangeDeep, orangeTint, silver, slate, white } = palette;

/**
 * The index levels in the second step are written by hand: 20,000 to 22,000 is 2,000 / 20,000 =
 * 10%. They must change with this number.
 */
const NIFTY = 10;

const range = ({ floor, cap }: Terms) => `${floor}% to ${cap}%`;

/** A step's `result` is the same for both debentures, or a function of their terms. */
const STEPS: { title: string; text: string; result: string | ((mld: Terms) => string) }[] = [
  {
    title: 'You invest',
    text: 'One debenture, at its face value',
    result: rupees(FACE_VALUE),
  },
  {
    title: 'The Nifty 50 moves',
    text: 'Say, from the initial to the final level:',
    result: `20,000 to 22,000 = ${signed(NIFTY)}`,
  },
  {
    title: 'Its return is multiplied',
    text: 'Each MLD has its own multiplier',
    // For a multiplier of 1.5 this reads 10% × 1.5 = 15%, before any limit.
    result: ({ multiplier }) => `${NIFTY}% × ${multiplier} = ${NIFTY * multiplier}%`,
  },
  {
    title: 'The floor and the cap apply',
    text: `Balanced: ${range(BALANCED)}. 1.5x: ${range(ACCELERATOR)}`,
    // "Raised to" is shown for either limit but only describes the floor, so the example must stay
    // below the point where a cap applies.
    result: (mld) => `${limitOf(mld, NIFTY) ? 'Raised to' : 'Stays at'} ${returnOf(mld, NIFTY)}%`,
  },
  {
    title: 'You are paid at maturity',
    text: 'Principal and return together, before tax',
    result: (mld) => worth(returnOf(mld, NIFTY)),
  },
];

export function workedExample(): string {
  const left = LEFT + 36;
  const half = (RIGHT - left - 8) / 2;
  // Steps start at 70, 186, 302, 418 and 534. The last result box ends at 534 + 47 + 54 = 635, so
  // a sixth step does not fit into the height of 650.
  const stepTop = (index: number) => 70 + index * 116;
  // A shared text gets one full-width box; a function gets one box per debenture. `half` allows
  // for two boxes with a gap of 8.
  const results = (result: (typeof STEPS)[number]['result'], y: number): Shape[] =>
    typeof result === 'string'
      ? [
          box([left, y], RIGHT - left, 54, '#F6F7FB'),
          centred(result, [(left + RIGHT) / 2, y + 33], 17, ink, 'Bold'),
        ]
      : MLDS.flatMap((mld, index) => {
          const x = left + index * (half + 8);
          return [
            box([x, y], half, 54, mld.tint),
            centred(mld.name, [x + half / 2, y + 20], 12.5, mld.colour, 'SemiBold'),
            centred(result(mld), [x + half / 2, y + 41], 15, ink, 'Bold'),
          ];
        });
  const title = 'How your return is worked out';
  // The thin rail comes first so that the numbered discs cover it. It runs from the centre of the
  // first disc to that of the last, 4 × 116 = 464 long.
  return diagram({ height: 650, title, subtitle: 'An example, for the whole tenure' }, [
    box([LEFT + 12, stepTop(0) + 13], 2, stepTop(STEPS.length - 1) - stepTop(0), bluePale),
    ...STEPS.flatMap((step, index) => {
      const y = stepTop(index);
      return [
        { outlines: [ellipse([LEFT + 13, y + 13], 26)], fill: blue },
        centred(`${index + 1}`, [LEFT + 13, y + 18], 14, white, 'Bold'),
        words(step.title, [left, y + 18], 15, ink, 'Bold'),
        words(step.text, [left, y + 37], 13, slate),
        ...results(step.result, y + 47),
      ];
    }),
  ]);
}

const [INTEREST, YEARS] = [10, 2];

/** How the issuer splits an investment so that it can pay the floor in any market. */
export function protection({ name, multiplier, floor, cap }: Terms): string {
  // What the lent part must have grown to at maturity: the principal plus the floor.
  const owed = (FACE_VALUE * (100 + floor)) / 100;
  // Discounts that sum by compound interest, then rounds to the nearest hundred. If 100,000 is
  // owed, 100,000 / 1.21 = 82,645 becomes 82,600.
  const lent = Math.round(owed / (1 + INTEREST / 100) ** YEARS / 100) * 100;
  // The second amount is whatever the rounded first one leaves, so the two always add up to the
  // face value. The options need to supply only `cap - floor`, because the lent part already pays
  // the floor.
  const parts = [
    {
      colour: blue,
      tint: blueTint,
      icon: 'shield',
      amount: lent,
      use: 'is lent at interest',
      outcome: rupees(owed),
      text: `It grows to your principal${floor > 0 ? ` plus ${floor}%` : ''}, in any market.`,
    },
    {
      colour: orangeDeep,
      tint: orangeTint,
      icon: 'shares',
      amount: FACE_VALUE - lent,
      use: 'buys Nifty 50 options',
      outcome: `₹0 to ${rupees((FACE_VALUE * (cap - floor)) / 100)}`,
      text: `They pay ${multiplier === 1 ? '' : `${multiplier} times `}the rise of the Nifty 50${floor > 0 ? ` beyond ${floor}%` : ''}, up to the cap.`,
    },
  ];
  // Two columns with a gap of 10.
  const half = (INNER - 10) / 2;
  const total = (label: string, amount: string, y: number) => [
    box([LEFT, y], INNER, 64, blue),
    centred(label, [MIDDLE, y + 24], 13, white),
    centred(amount, [MIDDLE, y + 49], 20, white, 'Bold'),
  ];
  const note = `A rounded example at ${INTEREST}% a year for ${YEARS} years, before tax. The protection is a promise of the issuer: if it cannot pay, you can lose money.`;
  return diagram(
    {
      height: 650,
      title: `How the ${name} protects you`,
      subtitle: 'What the issuer does with your money',
    },
    [
      ...total('You invest', rupees(FACE_VALUE), 64),
      ...parts.flatMap(({ colour, tint, icon, amount, use, outcome, text }, index) => {
        const x = LEFT + index * (half + 10);
        const middle = x + half / 2;
        return [
          arrow(middle, 136, 158, silver),
          box([x, 166], half, 140, tint),
          ...fitInto(subject(icon), { x, y: 180, width: half, height: 60 }),
          centred(rupees(amount), [middle, 270], 18, colour, 'Bold'),
          centred(use, [middle, 290], 13, ink),
          arrow(middle, 314, 336, silver),
          box([x, 344], half, 112, tint),
          words(outcome, [x + 12, 372], 18, colour, 'Bold'),
          ...paragraph(text, [x + 12, 395], half - 24, 13, ink),
          arrow(middle, 464, 486, silver),
        ];
      }),
      ...total('At maturity you receive', `${worth(floor)} to ${worth(cap)}`, 494),
      ...paragraph(note, [LEFT, 590], INNER, 13, slate),
    ],
  );
}
