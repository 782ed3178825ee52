/*
 * Turns the path of an image into a drawn replacement for it. Keywords in the path choose a
 * subject, the subject's function draws its shapes, and one of several framings (plain, on a
 * stand, in a band, in a circle, behind a desk) fits those shapes into a box of its own canvas.
 * Subjects are drawn around a common origin and know nothing of the frame. The crash scene stands
 * apart: it takes no path and is composed here from solids.
 */
import { floorShadow, hoverShadow, linearGradient, materials } from '../drawing/elements';
import { figures } from '../drawing/figures';
import { fitInto, portrait, type Size } from '../drawing/frame';
import { objects } from '../drawing/objects';
import { ellipse, line, type Outline, path, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { papers } from '../drawing/papers';
import { products } from '../drawing/products';
import { shield, shieldTick } from '../drawing/shield';
import { block, disc, onRightWall, type Point3D, plate } from '../drawing/solids';
import { type Shape, svg } from '../drawing/svg';

/**
 * Position hardly matters here, because the framings place the finished shapes afterwards.
 */
const origin: Point3D = { x: 0, y: 0, z: 0 };
/**
 * One table of drawing functions that take no arguments, so nothing is drawn until a subject is
 * asked for. On equal names the later entry wins: `papers` over `objects` over `products`, then
 * `figures`, then the shield below.
 */
const subjects: Record<string, () => Shape[]> = {
  ...Object.fromEntries(
    Object.entries({ ...products, ...objects, ...papers }).map(([name, draw]) => [
      name,
      () => draw(origin),
    ]),
  ),
  ...figures,
  // The tick follows the shield so that it is painted on top of it.
  shield: () => [...shield(origin), ...shieldTick(origin)],
};

/** Picks the subject from keywords in the path; the first match wins. */
const subjectsByPath: [pattern: RegExp, subject: string][] = [
  [/\/vector\./, 'shield'],
  [/\/highlight\.|marketingasset|avg-returns/, 'shares'],
  [/\/port\./, 'pie'],
  [/marketingpayoff/, 'coins'],
  [/marketingliquidity/, 'bank'],
  [/xau|gold/, 'gold'],
  [/xag|silver/, 'silver'],
  [/balanced/, 'scales'],
  [/beginner/, 'target'],
  [/diversified|basket|stacks|isolation/, 'basket'],
  [/us.?(stocks|share)/, 'usStocks'],
  [/\/(pan|adhaar|aadhaar)|kyc/, 'identity'],
  [/\/bank/, 'bank'],
  [/demat|upi/, 'account'],
  [/confused/, 'confused'],
  [/announce/, 'megaphone'],
  [/cart/, 'cart'],
  [/cards\/expert/, 'medal'],
  [/expert|support|character/, 'expert'],
  [/benefit-2|liquid|money-|aum/, 'coins'],
  [/benefit-3|digital/, 'phone'],
  [/time|maturity|icon-2/, 'clock'],
  [/digcc|protection|default|safe|icon-3/, 'shield'],
  [/referral-|reward|gift/, 'gift'],
  [/refer1/, 'megaphone'],
  [/refer3/, 'coins'],
  [/refer|friend|icon-1/, 'friends'],
  [/quotes/, 'quotes'],
  [/charges/, 'document'],
  [/home-1/, 'house'],
  [/fd|deposit|vault-2/, 'deposit'],
  [/bond|mld|ipo|vault-3/, 'bond'],
  [/share|unlisted|portfolio|returns/, 'shares'],
  [/asset|highlight/, 'pie'],
  [/badge|milestone|image[ %]/, 'medal'],
];

/** For paths that match nothing; consecutively numbered images get different subjects. */
const fallbackSubjects = ['coins', 'target', 'shield', 'clock', 'bank', 'shares', 'medal', 'pie'];

/**
 * The keys are plain strings, so the compiler does not catch a misspelt subject in the tables;
 * such a name gives an empty list instead of an error.
 */
export const subject = (name: string): Shape[] => subjects[name]?.() ?? [];

function subjectFor(path: string): Shape[] {
  // The whole path is tested, folders included, and case matters. Narrow patterns must stay above
  // broad ones: `refer3` gives coins only because it comes before `refer`, which gives friends.
  // The patterns carry no `g` flag, which would make `test` remember its position between calls.
  const matched = subjectsByPath.find(([pattern]) => pattern.test(path))?.[1];
  // Takes the last run of digits in the path, or the path's length if it has none. An unmatched
  // `step-10.png` gives 10 % 8 = 2, the shield. The same path therefore gets the same subject each
  // time.
  const number = Number(path.match(/(\d+)\D*$/)?.[1] ?? path.length);
  return subject(matched ?? fallbackSubjects[number % fallbackSubjects.length] ?? 'coins');
}

export const illustration = (path: string, size?: Size) => portrait(subjectFor(path), size);

/** The subject on a round pedestal, for empty states and prompts. */
export function onStand(path: string): string {
  // The stand fills y 108 to 216 and the subject's box y 30 to 138. The 30 units of overlap, with
  // the subject listed last, make it stand on the disc instead of floating above it.
  const size = { width: 240, height: 230 };
  const stand = [
    floorShadow({ x: -70, y: -70, z: -22, width: 140, depth: 140, radius: 70 }, 26, 0.34),
    ...disc({ x: 0, y: 0, z: -10, radius: 70, height: 10 }, materials.white),
  ];
  return svg(size, [
    {
      outlines: [ellipse([120, 104], 200)],
      fill: linearGradient([0, 4], [0, 190], '#E9EDFB', '#FFFFFF'),
    },
    ...fitInto(stand, { x: 32, y: 108, width: 176, height: 108 }),
    ...fitInto(subjectFor(path), { x: 66, y: 30, width: 108, height: 138 }),
  ]);
}

/** A wide strip whose sides can be cropped. */
export const inBand = (path: string) => {
  const size = { width: 360, height: 90 };
  return svg(size, fitInto(subjectFor(path), { x: 0, y: 3, width: 360, height: 84 }));
};

/** A figure in a round frame, cropped at the shoulders. */
export function inRound(path: string): string {
  // The radius is half the side, which turns the square into a circle. The figure's box ends at y
  // 123, below the canvas edge at 120, which is what crops it.
  const size = { width: 120, height: 120 };
  return svg({ ...size, radius: 60 }, [
    {
      outlines: [rectangle(0, 0, 120, 120)],
      fill: linearGradient([0, 0], [0, 120], '#C9D3F5', '#E9EDFB'),
    },
    ...fitInto(subjectFor(path), { x: 5, y: 17, width: 110, height: 106 }, 1),
  ]);
}

/** The flat top of a desk; anything rounder, or with a shadow, looks like a button. */
export const desk = (x: number, y: number, width: number): Shape => ({
  outlines: [rectangle(x, y, width, 10, 2)],
  fill: palette.blueSoft,
});

/** A figure behind a desk. */
export function atDesk(path: string): string {
  // The figure's box ends at y 182 and the desk starts at 180. The desk comes last, so it hides
  // the figure's lower edge.
  const size = { width: 240, height: 230 };
  return svg(size, [
    {
      outlines: [ellipse([120, 110], 204)],
      fill: linearGradient([0, 8], [0, 212], '#DDE4FA', '#F4F6FD'),
    },
    ...fitInto(subjectFor(path), { x: 30, y: 30, width: 180, height: 152 }, 1),
    desk(12, 180, 216),
  ]);
}

/** The crash illustration: a phone with a plaster among fallen blocks. */
export function crash(): string {
  const size = { width: 390, height: 130 };
  const middle: Point3D = { x: 6, y: 0, z: 46 };
  // Puts flat outlines on the same wall plane as the phone's body, with 0, 0 at its centre.
  // Screen, eyes, mouth and plaster thus stay attached if `middle` moves.
  const on = (outline: Outline) => onRightWall(outline, middle);
  /** A cube offset `right` of the phone and `near` towards the viewer. */
  const cube = (right: number, near: number, side: number, kind: keyof typeof materials) => {
    // `right` changes only x - y, and `near` only x + y, so the two can be adjusted independently.
    // For 66 and -14, x is 38.1 - 14 = 24.1 and y is -14 - 38.1 = -52.1.
    const [x, y] = [right * 0.577 + near, near - right * 0.577];
    return block(
      { x, y, z: 0, width: side, depth: side, height: side, radius: 3 },
      materials[kind],
    );
  };
  // Painted from back to front: the cubes before the phone have a negative `near`, those after it
  // a positive one. A new cube must go on the matching side of the phone, or it will overlap
  // wrongly.
  const scene: Shape[] = [
    hoverShadow(
      [
        [
          { x: -66, y: 66, z: 0 },
          { x: 74, y: -74, z: 0 },
        ],
      ],
      22,
      0.3,
    ),
    ...cube(66, -14, 32, 'orange'),
    ...cube(-96, -12, 22, 'gold'),
    ...cube(112, -2, 17, 'blue'),
    ...plate(rectangle(-29, -46, 58, 92, 11), middle, 10, {
      ...materials.blue,
      face: palette.blue,
    }),
    { outlines: [on(rectangle(-25, -42, 50, 84, 8))], fill: '#F7F8FE' },
    { outlines: [ellipse([-10, -9], 7, 9), ellipse([10, -9], 7, 9)].map(on), fill: palette.ink },
    { outlines: path('M-10 13C-4 7 4 7 10 13').map(on), stroke: palette.ink, width: 3.2 },
    { outlines: [on(line([6, -41], [24, -26]))], stroke: palette.orangeSoft, width: 11 },
    { outlines: [on(line([12, -36], [18, -31]))], stroke: palette.orangePale, width: 6 },
    ...cube(-62, 4, 30, 'blue'),
    ...cube(-104, 12, 15, 'orange'),
    ...cube(52, 14, 14, 'gold'),
  ];
  return svg({ ...size, title: 'Something broke' }, [
    {
      outlines: [ellipse([195, 84], 330, 84)],
      fill: linearGradient([0, 42], [0, 126], '#E9EDFB', '#FBFCFF'),
    },
    ...fitInto(scene, { x: 40, y: 3, width: 310, height: 122 }),
  ]);
}
