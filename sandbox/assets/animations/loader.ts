/*
 * Draws a loading spinner: a pale ring, two arcs that run along it and the brand mark inside. Both
 * arcs take 1.3 seconds, the length of the scene, in which one turns once and the other twice.
 */
import { mark, markWidth } from '../drawing/brand';
import { ellipse, type Outline, type Point } from '../drawing/outline';
import { palette } from '../drawing/palette';
import type { Layer, Scene } from './scene';

const middle: Point = [60, 60];
const ring = ellipse(middle, 96);
/**
 * Left open, so that no straight line joins the ends of the arc.
 */
const half: Outline = { knots: ring.knots.slice(0, 3), closed: false };

/** Makes whole turns, easing at both ends, so the loop is seamless. */
const spinningArc = (name: string, outline: Outline, stroke: string, turns: number): Layer => ({
  name,
  shapes: [{ outlines: [outline], stroke, width: 7 }],
  around: middle,
  enter: { at: 0, lasts: 1.3, turn: -360 * turns, ease: [0.55, 0.2, 0.45, 0.8] },
});

/**
 * If lasts changes, the arcs' duration has to change with it, or the loop would jump.
 */
export const loader: Scene = {
  width: 120,
  height: 120,
  lasts: 1.3,
  layers: [
    { name: 'track', shapes: [{ outlines: [ring], stroke: palette.blueTint, width: 7 }] },
    spinningArc('half', half, palette.blue, 1),
    spinningArc('quarter', { ...half, knots: half.knots.slice(0, 2) }, palette.orange, 2),
    { name: 'mark', shapes: mark([60 - markWidth(40) / 2 + 1, 41], 40) },
  ],
};
