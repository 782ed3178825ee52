/*
 * Draws the wide home banners and the square referral poster. homeBanner picks an entry of the
 * home list by the number in the path and passes it to draw, which holds the layout that the
 * banners share, so an entry supplies just its words, colour and illustration. referralPoster has
 * its own layout. In both, shapes are listed from back to front, since later ones are painted over
 * earlier ones.
 */
import { linearGradient } from '../drawing/elements';
import { figures } from '../drawing/figures';
import { textOutlines } from '../drawing/font';
import { fitInto } from '../drawing/frame';
import { objects } from '../drawing/objects';
import { ellipse, rectangle } from '../drawing/outline';
import { mix, palette } from '../drawing/palette';
import { products } from '../drawing/products';
import type { Point3D } from '../drawing/solids';
import { type Shape, svg } from '../drawing/svg';
import { button, words } from './lettering';

interface Banner {
  title: string;
  text: string;
  colour: string;
  illustration: Shape[];
}

/**
 * Illustrations are built around this point; the box given to fitInto decides where they land on
 * the canvas.
 */
const origin: Point3D = { x: 0, y: 0, z: 0 };
const { blue, blueDeep } = palette;
const teal = '#155E75';
const night = '#2A2E44';

/** Two lines of text on the left, an illustration on the right; leaves space for page dots. */
function draw({ title, text, colour, illustration }: Banner): string {
  // Positions below derive from this size: right is 322 and middle is 40, so the illustration's
  // box runs from x 278 to 366 and from y 8 to 72.
  const [width, height] = [380, 80];
  const middle = height / 2;
  // Mixed from the banner's own colour, so the circles behind the illustration suit whichever
  // background an entry brings.
  const glow = mix(colour, palette.white, 0.14);
  const right = width - 58;
  // The lettering is drawn as outlines, not as text, so the title is where both lines remain
  // readable as words.
  return svg({ width, height, title: `${title}. ${text}` }, [
    {
      // Oversized, to fill the margins when the banner is shown in other proportions.
      outlines: [rectangle(-width, -height, width * 3, height * 3)],
      fill: linearGradient([0, 0], [width, height], mix(colour, palette.white, 0.08), colour),
    },
    { outlines: [ellipse([right, middle + 6], height * 1.9)], fill: glow, opacity: 0.6 },
    {
      outlines: [ellipse([right, middle + 6], height * 1.3)],
      fill: mix(glow, palette.white, 0.12),
      opacity: 0.6,
    },
    ...fitInto(illustration, { x: right - 44, y: 8, width: 88, height: height - 16 }),
    {
      outlines: textOutlines(title, [18, middle - 5], { size: 18, weight: 'Bold' }),
      fill: palette.white,
    },
    {
      outlines: textOutlines(text, [18, middle + 13], { size: 12, weight: 'Medium' }),
      fill: palette.white,
      opacity: 0.85,
    },
  ]);
}

/**
 * The position in this list is the banner's number, so inserting an entry renumbers those after
 * it. Both lines are painted in white, so a colour has to be dark. They start at x 18 and the
 * illustration's box at 278, which leaves 260 units before they run into it.
 */
const home: Banner[] = [
  {
    title: 'FDs up to 9.20% p.a.',
    text: 'Compare banks and NBFCs in one place',
    colour: blue,
    illustration: products.deposit(origin),
  },
  {
    title: 'No new bank account',
    text: 'Book a fixed deposit from your phone',
    colour: teal,
    illustration: objects.bank(origin),
  },
  {
    title: 'Insured up to ₹5 lakh',
    text: 'DICGC cover on bank fixed deposits',
    colour: night,
    illustration: objects.lock(origin),
  },
  {
    title: 'Bonds at 10–12% p.a.',
    text: 'Rated issuers, known payment dates',
    colour: blueDeep,
    illustration: products.bond(origin),
  },
  {
    title: 'A second income',
    text: 'Choose bonds that pay every month',
    colour: '#4A2C6D',
    illustration: objects.coins(origin),
  },
  {
    title: 'Not sure where to start?',
    text: 'Book a call with an expert',
    colour: teal,
    illustration: figures.expert(),
  },
];

export function homeBanner(path: string): string {
  const number = Number(path.match(/\d+/)?.[0] ?? 1);
  // Numbers count from 1 and wrap round: banner-6 gives 5 % 6 = 5, the call with an expert, and
  // banner-7 gives 0, the first entry.
  return draw(home[(number - 1) % home.length] as Banner);
}

/** The pop-up for users without an approved KYC; in the app it opens their profile. */
export function referralPoster(): string {
  const { white, bluePale, blueSoft, orange } = palette;
  // The two circles share a centre and are nearly transparent, so the tint is stronger where the
  // smaller one overlaps the larger. The gift comes after them, to stand in front.
  return svg({ width: 300, height: 300, radius: 20, title: 'Refer friends, earn rewards' }, [
    {
      outlines: [rectangle(0, 0, 300, 300)],
      fill: linearGradient([0, 0], [300, 300], '#3A50B8', blueDeep),
    },
    ...[190, 136].map((size) => ({
      outlines: [ellipse([228, 222], size)],
      fill: blueSoft,
      opacity: 0.16,
    })),
    words('Refer friends,', [24, 54], 30, white, 'Bold'),
    words('earn rewards', [24, 89], 30, white, 'Bold'),
    words('You and your friend get a reward', [24, 120], 14.5, bluePale),
    words('when they first invest.', [24, 140], 14.5, bluePale),
    ...fitInto(objects.gift(origin), { x: 172, y: 162, width: 112, height: 116 }, 1),
    ...button('Get started', [24, 238], white, orange),
  ]);
}
