import type { Point } from '../drawing/outline';
import type { Shape } from '../drawing/svg';

/** Bezier handles of a movement's speed, as in CSS. */
export type Easing = readonly [x1: number, y1: number, x2: number, y2: number];

export const easing = {
  out: [0.16, 1, 0.3, 1],
  both: [0.65, 0, 0.35, 1],
  /** Goes a little too far and comes back. */
  settle: [0.34, 1.4, 0.5, 1],
  even: [0.33, 0.33, 0.67, 0.67],
} satisfies Record<string, Easing>;

/** How a part of a picture comes to the place in which it is drawn. Times are in seconds. */
export interface Entrance {
  at: number;
  lasts: number;
  ease?: Easing;
  /** Where it starts, seen from its final place. */
  shift?: Point;
  /** Size at the start; 1 is the final size. */
  scale?: number;
  /** Degrees at the start. */
  turn?: number;
  /** Starts unseen. */
  fade?: boolean;
}

export interface Part {
  name: string;
  /** Back to front, as they stand when everything has come to rest. */
  shapes: Shape[];
  /** The point that scaling and turning leave in place. */
  around?: Point;
  enter?: Entrance;
  /** The same shapes as they are at the start of the entrance, for parts that grow. */
  before?: Shape[];
  /** Lines are drawn from their first point to their last. */
  draws?: boolean;
}

export interface Scene {
  width: number;
  height: number;
  /** Seconds. */
  lasts: number;
  /** Back to front. */
  parts: Part[];
}

/** The picture in which the animation ends. */
export const still = (scene: Scene): Shape[] => scene.parts.flatMap((part) => part.shapes);
