/*
 * Composes two kinds of picture for market-linked debentures as SVG text. The two investor scenes
 * share one layout: each hands a person and two labelled thoughts to the same function, which
 * turns every thought into a card with a trail of bubbles and sets the person and desk after them.
 * The benefits picture lays its entries out as a grid of boxes. All three use the same canvas
 * size, and icons are scaled into their boxes by fitInto.
 */
import { rupees } from '../../../money';
import { card } from '../../drawing/elements';
import { fitInto } from '../../drawing/frame';
import { ellipse, type Point } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import { type Shape, svg } from '../../drawing/svg';
import { box, MIDDLE, stroke, WIDTH } from '../diagram';
import { desk, subject } from '../illustrations';
import { centred } from '../lettering';
import { FACE_VALUE } from './terms';

const { blueTint, ink, orange, slate, white } = palette;

const SIZE = { width: WIDTH, height: 300 };
const CARD = { width: 132, height: 112, radius: 16 };

interface Thought {
  label: string;
  /** Scaled to fit its card. */
  shapes: Shape[];
}

/** A person at a desk, who weighs two things. */
const weighing = (person: string, thoughts: [Thought, Thought]) =>
  svg(SIZE, [
    { outlines: [ellipse([MIDDLE, 146], 256)], fill: palette.bluePale, opacity: 0.7 },
    ...thoughts.flatMap(({ label, shapes }, index) => {
      // Cards start at x 16 and 192. Each is 132 wide, so they end at 148 and 324 with a gap of 44
      // between them.
      const x = 16 + index * 176;
      // Mirrors the bubbles around the middle: -1 puts them under the left card, 1 under the right
      // one. They shrink from 15 to 9 on the way to the person.
      const side = index === 0 ? -1 : 1;
      const bubbles = [
        ellipse([MIDDLE + side * 82, 140], 15),
        ellipse([MIDDLE + side * 66, 158], 9),
      ];
      return [
        ...card({ x, y: 12, ...CARD }),
        ...fitInto(shapes, { x: x + 16, y: 26, width: 100, height: 62 }),
        centred(label, [x + CARD.width / 2, 111], 13, ink, 'SemiBold'),
        { outlines: bubbles, fill: white },
      ];
    }),
    ...fitInto(subject(person), { x: 90, y: 130, width: 160, height: 128 }, 1),
    desk(56, 256, 228),
  ]);

/**
 * Nine points, 12 apart, from x 0 to 96. SVG's y grows downwards, so the smallest number, 8, is
 * the peak.
 */
const SWINGS = [46, 24, 38, 8, 52, 30, 56, 14, 26].map((y, index): Point => [index * 12, y]);

export const cautiousInvestor = () =>
  weighing('customer', [
    { label: 'Markets swing', shapes: [stroke(SWINGS, orange, 4)] },
    { label: 'Principal stays', shapes: subject('shield') },
  ]);

export const equityInvestor = () =>
  weighing('colleague', [
    { label: 'Stay in the Nifty', shapes: subject('shares') },
    { label: 'Balance the risk', shapes: subject('scales') },
  ]);

const BENEFITS = [
  { icon: 'shield', title: 'Principal protected', text: 'In full, at maturity' },
  { icon: 'medal', title: 'Rated A+', text: 'Listed and secured' },
  { icon: 'coins', title: `From ${rupees(FACE_VALUE)}`, text: 'Invest fully online' },
  { icon: 'clock', title: 'Anytime liquidity', text: 'Sell early, for a 2% fee' },
];

export function benefits(): string {
  const [width, height] = [165, 145];
  return svg(
    { ...SIZE, title: 'Benefits of our MLDs' },
    BENEFITS.flatMap(({ icon, title, text }, index) => {
      // Two columns, filled row by row with gaps of 10. Index 3 lands at x 175, y 155, so four
      // boxes fill 340 by 300; a fifth would fall below the canvas.
      const [x, y] = [(index % 2) * (width + 10), Math.floor(index / 2) * (height + 10)];
      return [
        box([x, y], width, height, blueTint, 12),
        ...fitInto(subject(icon), { x: x + 46, y: y + 18, width: width - 92, height: 62 }),
        centred(title, [x + width / 2, y + 107], 15, ink, 'Bold'),
        centred(text, [x + width / 2, y + 127], 13, slate),
      ];
    }),
  );
}
