import { lottie } from '../assets/animations/lottie';
import { easing, type Part, still } from '../assets/animations/scene';
import { figures } from '../assets/drawing/figures';
import { fitInto } from '../assets/drawing/frame';
import { objects } from '../assets/drawing/objects';
import { ellipse, type Point } from '../assets/drawing/outline';
import { papers } from '../assets/drawing/papers';
import { products } from '../assets/drawing/products';
import type { Place } from '../assets/drawing/solids';
import { type Shape, svg } from '../assets/drawing/svg';
import { fade } from '../assets/drawing/things';
import type { SentFile } from '../files';

const here: Place = { x: 0, y: 0, z: 0 };
const size = { width: 120, height: 120 };
const middle: Point = [60, 60];

const THINGS: Partial<Record<string, () => Shape[]>> = {
  start: () => objects.phone(here),
  kyc: () => papers.identity(here),
  deposit: () => products.deposit(here),
  shares: () => products.shares(here),
  bond: () => products.bond(here),
  gold: () => products.gold(here),
  'us-stocks': () => products.usStocks(here),
  friends: figures.friends,
  spread: () => objects.pie(here),
};

/** A coin with what was achieved on it: first it pops up, then the thing lands. */
const partsOf = (thing: Shape[]): Part[] => [
  {
    name: 'coin',
    shapes: [
      { outlines: [ellipse(middle, 116)], fill: fade([20, 10], [100, 110], '#FFD564', '#E79A1C') },
      { outlines: [ellipse(middle, 98)], fill: fade([20, 20], [90, 110], '#FFFFFF', '#FFF1CF') },
    ],
    around: middle,
    enter: { at: 0, lasts: 0.6, scale: 0.3, fade: true, ease: easing.settle },
  },
  {
    name: 'thing',
    shapes: fitInto(thing, { x: 30, y: 28, width: 60, height: 62 }),
    around: middle,
    enter: { at: 0.35, lasts: 0.7, scale: 1.6, fade: true, ease: easing.settle },
  },
];

/** "gold.svg", "gold-locked.svg" while it is not earned, or "gold.json", its animation. */
export function badgeFile(file: string): SentFile | undefined {
  const [, name = '', locked, type] = /^(.+?)(-locked)?\.(svg|json)$/.exec(file) ?? [];
  const thing = Object.hasOwn(THINGS, name) ? THINGS[name]?.() : undefined;
  if (!thing) return undefined;
  const scene = { ...size, lasts: 1.6, parts: partsOf(thing) };
  if (type === 'json') return { type: 'application/json', body: lottie(scene) };
  const picture = svg(size, still(scene));
  const grey = '<svg style="filter:grayscale(1);opacity:.4" ';
  return { type: 'image/svg+xml', body: locked ? picture.replace('<svg ', grey) : picture };
}
