import type { Point } from '../drawing/outline';
import type { Shape } from '../drawing/svg';

/** Control points of a cubic-bezier easing, as in CSS. */
export type Easing = readonly [x1: number, y1: number, x2: number, y2: number];

export const easing = {
  out: [0.16, 1, 0.3, 1],
  both: [0.65, 0, 0.35, 1],
  /** Overshoots slightly. */
  settle: [0.34, 1.4, 0.5, 1],
  even: [0.33, 0.33, 0.67, 0.67],
} satisfies Record<string, Easing>;

/** A layer's entrance animation. Times are in seconds. */
export interface Entrance {
  at: number;
  lasts: number;
  ease?: Easing;
  /** Start offset from the final position. */
  shift?: Point;
  /** Size at the start; 1 is the final size. */
  scale?: number;
  /** Start rotation in degrees. */
  turn?: number;
  /** Fades in. */
  fade?: boolean;
}

export interface Layer {
  name: string;
  /** Back to front, in their final state. */
  shapes: Shape[];
  /** Anchor point for scale and rotation. */
  around?: Point;
  enter?: Entrance;
  /** The shapes at the start of the entrance, for layers that morph. */
  before?: Shape[];
  /** Animates strokes from their first point to their last. */
  draws?: boolean;
}

export interface Scene {
  width: number;
  height: number;
  /** Seconds. */
  lasts: number;
  /** Back to front. */
  layers: Layer[];
}

/** The animation's final frame. */
export const lastFrame = (scene: Scene): Shape[] => scene.layers.flatMap((layer) => layer.shapes);
