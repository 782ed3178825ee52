/*
 * Draws the two pictures that compare deposit rates, and supplies the issuer list and rate helpers
 * that the other deposit pictures share. The bookable issuers, the highest rate and the large-bank
 * example are worked out once, when the module loads, and must be declared in that order because
 * each builds on the ones before. comparison and rateHistory then turn rates into bar heights with
 * a fixed scale, measured up from a floor line.
 */
import { bestTenure, ISSUERS, type Issuer, rateOf } from '../../deposits/issuers';
import { rupees } from '../../money';
import { linearGradient } from '../drawing/elements';
import { line, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';
import { button, centred, cross, tick, words } from './lettering';

const { blue, blueDeep, gold, ink, orange, slate, white } = palette;

/** Issuers that can be booked. */
export const BOOKABLE_ISSUERS = ISSUERS.filter(({ state }) => !state);

/** The app's "up to" rate: the best tenure with all bonuses. */
export const topRate = (issuer: Issuer, months = bestTenure(issuer)) =>
  (rateOf(issuer, months) ?? 0) + issuer.seniors + (issuer.women ?? 0);
/**
 * Two decimals make 9.2 read as 9.20% and round away the floating-point residue of adding bonuses.
 */
export const percent = (rate: number) => `${rate.toFixed(2)}%`;
/**
 * The arrow function matters: passing topRate straight to map would hand it the array index as
 * months. The result also relies on at least one bookable issuer, as Math.max of nothing is
 * -Infinity.
 */
const highest = Math.max(...BOOKABLE_ISSUERS.map((issuer) => topRate(issuer)));

/** The lowest-paying bank represents a typical large bank. */
const largeBank = BOOKABLE_ISSUERS.filter(({ kind }) => kind === 'bank').reduce((low, issuer) =>
  topRate(issuer) < topRate(low) ? issuer : low,
);

/**
 * comparison finds columns by position, so keep three entries with the app's own last. Each name
 * is split into the two lines it is drawn on, and choice is the number of providers to pick from.
 */
const SAVINGS_OPTIONS = [
  { name: ['Savings', 'account'], rate: 3, choice: 1, isFixed: false },
  { name: ['FD with a', 'large bank'], rate: topRate(largeBank), choice: 1, isFixed: true },
  { name: ['FDs on', 'Parvel'], rate: highest, choice: BOOKABLE_ISSUERS.length, isFixed: true },
];

/** Compares three savings options; the last is the app's. */
export function comparison(): string {
  const floor = 276;
  // The last column is centred on its coloured panel, which runs from x 228 to 332.
  const middles = [76, 176, 280];
  const rows = [
    { title: 'Interest on ₹5 lakh in a year', y: 338 },
    { title: 'Banks and NBFCs to choose from', y: 393 },
    { title: 'Interest stays fixed', y: 448 },
  ];
  const shapes = SAVINGS_OPTIONS.flatMap(({ name, rate, choice, isFixed }, index): Shape[] => {
    const x = middles[index] ?? 0;
    const isOurs = index === 2;
    // 15 units per percent, so 3% is 45 high and 9.2% is 138. The panel behind the last bar starts
    // 192 above the floor, and the bar and its label have to fit within that.
    const height = rate * 15;
    const [dark, pale] = isOurs ? [white, palette.bluePale] : [ink, slate];
    const bar = isOurs ? ['#FF9467', orange] : ['#B9C1E4', palette.blueSoft];
    const value = (text: string, y: number) =>
      centred(text, [x, y], isOurs ? 18 : 15, dark, 'Bold');
    // Each value sits 22 below the title of its row: 360, 415 and 470.
    const [interest = 0, choices = 0, fixed = 0] = rows.map(({ y }) => y + 22);
    // A year's interest on ₹5,00,000 is rate / 100 × 500000, hence rate × 5000: 3% gives 15,000.
    return [
      {
        outlines: [rectangle(x - 27, floor - height, 54, height, 10)],
        fill: linearGradient([0, floor - height], [0, floor], bar[0] ?? '', bar[1] ?? ''),
      },
      centred(percent(rate), [x, floor - height - 10], isOurs ? 24 : 16, dark, 'Bold'),
      ...name.map((text, row) => centred(text, [x, floor + 18 + row * 15], 12.5, pale, 'SemiBold')),
      value(rupees(rate * 5000), interest),
      value(`${choice}`, choices),
      (isFixed ? tick : cross)([x, fixed - 5], isOurs ? gold : isFixed ? blue : palette.silver),
    ];
  });
  // The panel must come before the column shapes, or it would cover the last column. The card's
  // half-unit offsets make its 1-unit outline fill whole units, from 16 to 17 on the left, so it
  // looks sharp at natural size.
  return svg({ width: 360, height: 550, title: 'Interest a year, here and elsewhere' }, [
    {
      outlines: [rectangle(16.5, 4.5, 327, 541, 20)],
      fill: linearGradient([0, 0], [0, 550], palette.white, '#F1F3FA'),
      stroke: palette.bluePale,
      width: 1,
    },
    words('Same savings, more interest', [36, 44], 21, ink, 'Bold'),
    words('Best rates a year, for senior citizens', [36, 65], 13, slate),
    {
      outlines: [rectangle(228, 84, 104, 450, 16)],
      fill: linearGradient([0, 84], [0, 534], '#3A50B8', blueDeep),
    },
    { outlines: [line([30, floor], [218, floor])], stroke: palette.bluePale, width: 1.5 },
    ...rows.map(({ title, y }) => words(title, [36, y], 11.5, slate)),
    ...shapes,
    ...button('Book', [245, 486], white, orange),
  ]);
}

/** The highest rate that any bank paid in the years before this one. */
const PAST_RATES = [8.3, 8, 7.8, 8.1, 7.7, 7, 6.8, 7.6, 8.4];

/** Bar chart of ten years of rates, peaking this year. */
export function rateHistory(): string {
  // Labels count back from the clock's year. With nine past rates, a chart drawn in 2030 would run
  // from 2021 to 2030.
  const thisYear = new Date().getFullYear();
  const floor = 184;
  const bars = [...PAST_RATES, highest].flatMap((rate, index): Shape[] => {
    const isNow = index === PAST_RATES.length;
    // The last bar is 34 wide instead of 22. Moving it 5 to the right keeps its gap to the
    // previous bar at 9.4, close to the 10.4 between the others; without the shift it would be
    // 4.4.
    const x = 30 + index * 32.4 + (isNow ? 5 : 0);
    const width = isNow ? 34 : 22;
    const height = rate * 13;
    const [light, dark] = isNow ? ['#FF9467', orange] : ['#C3CAE9', palette.blueSoft];
    return [
      {
        outlines: [rectangle(x - width / 2, floor - height, width, height, 6)],
        fill: linearGradient([0, floor - height], [0, floor], light, dark),
      },
      isNow
        ? centred(percent(rate), [x - 3, floor - height - 12], 18, ink, 'Bold')
        : centred(rate.toFixed(1), [x, floor - height - 7], 11, slate, 'SemiBold'),
      centred(
        `${thisYear - PAST_RATES.length + index}`,
        [x, floor + 17],
        10.5,
        isNow ? ink : slate,
        'SemiBold',
      ),
    ];
  });
  return svg({ width: 358, height: 220, title: 'Highest FD rate of each year' }, [
    { outlines: [rectangle(0, 0, 358, 220, 16)], fill: white },
    words('% a year', [16, 27], 12, slate, 'SemiBold'),
    ...bars,
    { outlines: [line([14, floor], [344, floor])], stroke: palette.bluePale, width: 1.5 },
  ]);
}
