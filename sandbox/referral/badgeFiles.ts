/*
 * Draws the milestone badges when they are requested. The file name gives the icon, the lock and
 * the format; the icon is then laid on a coin as an animated scene. The animation and the still
 * picture come from the same scene, the picture being its last frame, so the two match once the
 * animation has ended.
 */
import { lottie } from '../assets/animations/lottie';
import { easing, type Layer, lastFrame } from '../assets/animations/scene';
import { linearGradient } from '../assets/drawing/elements';
import { figures } from '../assets/drawing/figures';
import { fitInto } from '../assets/drawing/frame';
import { objects } from '../assets/drawing/objects';
import { ellipse, type Point } from '../assets/drawing/outline';
import { papers } from '../assets/drawing/papers';
import { products } from '../assets/drawing/products';
import type { Point3D } from '../assets/drawing/solids';
import { type Shape, svg } from '../assets/drawing/svg';
import type { SentFile } from '../files';

const origin: Point3D = { x: 0, y: 0, z: 0 };
const size = { width: 120, height: 120 };
const centre: Point = [60, 60];

/**
 * The keys are the names used in the file names. The values are functions so that an icon is drawn
 * only when its badge is requested.
 */
const ICONS: Partial<Record<string, () => Shape[]>> = {
  start: () => objects.phone(origin),
  kyc: () => papers.identity(origin),
  deposit: () => products.deposit(origin),
  shares: () => products.shares(origin),
  bond: () => products.bond(origin),
  gold: () => products.gold(origin),
  'us-stocks': () => products.usStocks(origin),
  friends: figures.friends,
  spread: () => objects.pie(origin),
};

/** A coin with the milestone's icon. The coin pops up first, then the icon lands on it. */
const partsOf = (icon: Shape[]): Layer[] => [
  {
    name: 'coin',
    shapes: [
      {
        outlines: [ellipse(centre, 116)],
        fill: linearGradient([20, 10], [100, 110], '#FFD564', '#E79A1C'),
      },
      {
        outlines: [ellipse(centre, 98)],
        fill: linearGradient([20, 20], [90, 110], '#FFFFFF', '#FFF1CF'),
      },
    ],
    around: centre,
    enter: { at: 0, lasts: 0.6, scale: 0.3, fade: true, ease: easing.settle },
  },
  {
    name: 'thing',
    shapes: fitInto(icon, { x: 30, y: 28, width: 60, height: 62 }),
    around: centre,
    enter: { at: 0.35, lasts: 0.7, scale: 1.6, fade: true, ease: easing.settle },
  },
];

/** Renders "gold.svg", "gold-locked.svg" (not earned yet) or "gold.json" (the animation). */
export function badgeFile(file: string): SentFile | undefined {
  // "us-stocks-locked.svg" gives "us-stocks", "-locked" and "svg". The lazy `.+?` matters: a
  // greedy one would keep "-locked" in the name. Without a match the name is empty and no icon is
  // found.
  const [, name = '', locked, type] = /^(.+?)(-locked)?\.(svg|json)$/.exec(file) ?? [];
  // `hasOwn` keeps names such as "constructor" from reaching what the object inherits.
  const icon = Object.hasOwn(ICONS, name) ? ICONS[name]?.() : undefined;
  if (!icon) return undefined;
  // The icon comes to rest at 0.35 + 0.7 = 1.05, so the scene stands still before it ends at 1.6.
  const scene = { ...size, lasts: 1.6, layers: partsOf(icon) };
  if (type === 'json') return { type: 'application/json', body: lottie(scene) };
  const picture = svg(size, lastFrame(scene));
  // Replaces the start of the root tag only, since `replace` with a string changes just the first
  // match.
  const grey = '<svg style="filter:grayscale(1);opacity:.4" ';
  return { type: 'image/svg+xml', body: locked ? picture.replace('<svg ', grey) : picture };
}
