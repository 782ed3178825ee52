/*
 * Draws the pictures that promote fixed deposits: offer cards, the no-new-account card, the
 * insurance strip, the experts and the tax saver. offerPoster and taxSaver take their rates from
 * the issuer data through topRate and percent, so they agree with the comparison charts, while the
 * others show fixed text. Solid objects and coin stacks are combined first and then placed by one
 * fitInto call, which keeps their positions relative to each other.
 */
import { type Issuer, rateOf } from '../../deposits/issuers';
import { rupees } from '../../money';
import { coin, linearGradient } from '../drawing/elements';
import { figures } from '../drawing/figures';
import { fitInto } from '../drawing/frame';
import { objects } from '../drawing/objects';
import { ellipse, type Point, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { papers } from '../drawing/papers';
import { products } from '../drawing/products';
import { shield, shieldTick } from '../drawing/shield';
import type { Point3D } from '../drawing/solids';
import { type Shape, svg } from '../drawing/svg';
import { BOOKABLE_ISSUERS, percent, topRate } from './depositRates';
import { button, tick, words } from './lettering';

const origin: Point3D = { x: 0, y: 0, z: 0 };
const { blue, blueDeep, gold, ink, orange, slate, white } = palette;

/** A safe with coins in front of it. */
const savings = (): Shape[] => [
  ...products.deposit(origin),
  ...stack({ x: 34, y: -6, z: 0 }, 3),
  ...stack({ x: 30, y: 24, z: 0 }, 1),
  ...stack({ x: -2, y: 34, z: 0 }, 5),
];

/**
 * Each coin lies 3.4 above the one before, so five coins sit at 0, 3.4, 6.8, 10.2 and 13.6 above
 * z. They are listed from the bottom up so that upper coins cover lower ones. savings may use this
 * constant before its declaration because it is not called until the module has loaded.
 */
const stack = ({ x, y, z }: Point3D, count: number) =>
  Array.from({ length: count }, (_, index) => coin({ x, y, z: z + index * 3.4 }, 11)).flat();

/** A tall offer card; the number in the path selects the issuer. */
export function offerPoster(path: string): string {
  // Takes the last run of digits, so digits in a folder name do not matter: fd-highlight-6.webp
  // gives 6. A path without digits gives 1.
  const number = Number(path.match(/(\d+)\D*$/)?.[1] ?? 1);
  // Wraps round when the number exceeds the list: with four issuers, 6 gives 5 % 4 = 1, the second
  // one. The poster for a number therefore changes when the bookable issuers do.
  const issuer = BOOKABLE_ISSUERS[(number - 1) % BOOKABLE_ISSUERS.length] as Issuer;
  const { name, kind, rating, minimum } = issuer;
  // The insurance line is for banks alone; other issuers show their credit rating instead.
  const highlights = [
    kind === 'bank' ? 'Insured by DICGC up to ₹5 lakh' : `Rated ${rating} by CRISIL`,
    `Start with ${rupees(minimum)}`,
    'Booked in minutes',
  ];
  const left = 42;
  // Close to the middle of the savings box, which is (290, 354), so the circles form a halo behind
  // the safe.
  const glow: Point = [288, 350];
  return svg({ width: 390, height: 450, title: `${name}: up to ${percent(topRate(issuer))}` }, [
    {
      outlines: [rectangle(16, 0, 358, 450, 20)],
      fill: linearGradient([16, 0], [374, 450], '#3A50B8', blueDeep),
    },
    ...[168, 120].map((size) => ({
      outlines: [ellipse(glow, size)],
      fill: palette.blueSoft,
      opacity: 0.16,
    })),
    words(name, [left, 46], 17, white, 'SemiBold'),
    words('Earn up to', [left, 98], 17, palette.bluePale),
    words(percent(topRate(issuer)), [left - 4, 170], 80, white, 'Bold'),
    words('interest a year on your fixed deposit', [left, 200], 16, palette.bluePale),
    ...highlights.flatMap((highlight, index) => {
      // Baselines fall at 246, 278 and 310, clear of the button at 374. The tick is centred 5
      // higher, to line up with the middle of the letters.
      const y = 246 + index * 32;
      return [tick([left + 6, y - 5], gold), words(highlight, [left + 24, y], 15.5, white)];
    }),
    ...fitInto(savings(), { x: 222, y: 290, width: 136, height: 128 }, 1),
    ...button('Book now', [left, 374], white, orange),
  ]);
}

/**
 * The phone and coins share one box on the right, from x 196 to 336, while the text and button
 * start at x 22. The white circle is painted first, as a light backdrop for them.
 */
export const oneAccount = () =>
  svg({ width: 358, height: 280, title: 'No new bank account' }, [
    {
      outlines: [rectangle(0, 0, 358, 280, 16)],
      fill: linearGradient([0, 0], [358, 280], white, '#DDE4FA'),
    },
    words('No new bank account', [22, 42], 23, ink, 'Bold'),
    words('Book with any bank from the account', [22, 68], 14.5, slate),
    words('you have, and be paid back there.', [22, 88], 14.5, slate),
    { outlines: [ellipse([262, 190], 170)], fill: white, opacity: 0.7 },
    ...fitInto(
      [
        ...objects.phone(origin),
        ...stack({ x: 24, y: -8, z: 0 }, 5),
        ...stack({ x: 22, y: 16, z: 0 }, 2),
      ],
      { x: 196, y: 96, width: 140, height: 166 },
      1,
    ),
    ...button('Book an FD', [22, 220], white, orange),
  ]);

/** The statutory deposit insurance. */
export const insurance = () =>
  svg({ width: 300, height: 100, title: 'Insured up to ₹5 lakh' }, [
    { outlines: [rectangle(0, 0, 300, 100, 16)], fill: palette.blueTint },
    ...fitInto([...shield(origin), ...shieldTick(origin)], { x: 24, y: 12, width: 70, height: 76 }),
    words('₹5,00,000', [112, 50], 32, blue, 'Bold'),
    words('insured at every bank', [113, 73], 15, slate),
  ]);

/**
 * The expert comes last and in a larger box, so this figure stands in front and overlaps both
 * neighbours. All three boxes end at y 132, the lower edge of the picture, so nobody appears to
 * float.
 */
export const experts = () =>
  svg({ width: 220, height: 132, radius: 16, title: 'Our experts' }, [
    {
      outlines: [rectangle(0, 0, 220, 132)],
      fill: linearGradient([0, 0], [0, 132], '#DDE4FA', '#F4F6FD'),
    },
    ...fitInto(figures.customer(), { x: 8, y: 36, width: 96, height: 96 }, 1),
    ...fitInto(figures.colleague(), { x: 116, y: 36, width: 96, height: 96 }, 1),
    ...fitInto(figures.expert(), { x: 54, y: 20, width: 112, height: 112 }, 1),
  ]);

/**
 * In months, the unit rateOf and topRate expect.
 */
const FIVE_YEARS = 60;

/** Tax-saving FDs must be five-year bank deposits. */
export function taxSaver(): string {
  // Banks without a five-year rate must be dropped here, because topRate counts a missing rate as
  // 0 and would return their bonuses alone.
  const best = BOOKABLE_ISSUERS.filter(
    (issuer) => issuer.kind === 'bank' && rateOf(issuer, FIVE_YEARS),
  );
  // The tenure is passed explicitly; left out, topRate would use each bank's best tenure and could
  // quote a rate that does not belong to a five-year deposit. At least one bank has to pass the
  // filter for a finite result.
  const rate = Math.max(...best.map((issuer) => topRate(issuer, FIVE_YEARS)));
  return svg({ width: 358, height: 160, title: 'Save tax with an FD' }, [
    {
      outlines: [rectangle(0, 0, 358, 160)],
      fill: linearGradient([0, 0], [358, 160], '#1B7F8F', '#155E75'),
    },
    { outlines: [ellipse([292, 84], 150)], fill: white, opacity: 0.1 },
    words('Save tax with an FD', [20, 38], 21, white, 'Bold'),
    words('Deduct up to ₹1.5 lakh under 80C', [20, 62], 14, '#CFFAFE'),
    words(`and earn up to ${percent(rate)} a year`, [20, 82], 14, '#CFFAFE'),
    ...button('See tax savers', [20, 106], '#155E75', white),
    ...fitInto([...papers.document(origin), ...stack({ x: 30, y: 14, z: 0 }, 3)], {
      x: 240,
      y: 24,
      width: 100,
      height: 112,
    }),
  ]);
}
