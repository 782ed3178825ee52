/*
 * Builds short scenes in which a pale halo and a gradient disc pop in on a 120 x 120 canvas and a
 * white sign is stroked onto the disc. One builder takes a style and a length in seconds, so the
 * success and failure scenes differ in colours and sign while sharing the same entrance times.
 */
import { linearGradient } from '../drawing/elements';
import { ellipse, line, type Outline, type Point } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { easing, type Scene } from './scene';

const middle: Point = [60, 60];

interface OutcomeStyle {
  halo: string;
  light: string;
  dark: string;
  sign: Outline[];
}

/** A disc pops in, then a tick or cross is drawn on it. */
function outcome({ halo, light, dark, sign }: OutcomeStyle, lasts: number): Scene {
  // The halo finishes last, at 0.15 + 0.7 = 0.85 s, so `lasts` must not be shorter. With 1.2 the
  // finished picture stands still for 0.35 s.
  return {
    width: 120,
    height: 120,
    lasts,
    layers: [
      {
        name: 'halo',
        shapes: [{ outlines: [ellipse(middle, 116)], fill: halo }],
        around: middle,
        enter: { at: 0.15, lasts: 0.7, scale: 0.5, fade: true },
      },
      {
        name: 'disc',
        shapes: [
          {
            outlines: [ellipse(middle, 84)],
            fill: linearGradient([30, 20], [80, 100], light, dark),
          },
        ],
        around: middle,
        enter: { at: 0, lasts: 0.55, scale: 0.3, fade: true, ease: easing.settle },
      },
      {
        name: 'sign',
        shapes: [{ outlines: sign, stroke: palette.white, width: 8.5 }],
        enter: { at: 0.3, lasts: 0.4 },
        draws: true,
      },
    ],
  };
}

const successStyle: OutcomeStyle = {
  halo: palette.greenPale,
  light: '#34D399',
  dark: '#059669',
  sign: [line([42, 61], [55, 74], [79, 47])],
};

const failureStyle: OutcomeStyle = {
  halo: '#FFE4E6',
  light: '#FB7185',
  dark: '#E11D48',
  sign: [line([46, 46], [74, 74]), line([74, 46], [46, 74])],
};

export const success = outcome(successStyle, 1.2);
/** These two loop, so they hold the last frame longer. */
export const checkCircle = outcome(successStyle, 3);
export const crossCircle = outcome(failureStyle, 3);
