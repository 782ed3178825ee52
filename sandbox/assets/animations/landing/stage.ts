import { linearGradient, type Note, note, noteHeight, noteWidth } from '../../drawing/elements';
import { ellipse, type Point } from '../../drawing/outline';
import { place, type Shape } from '../../drawing/svg';
import { easing, type Layer, type Scene } from '../scene';

/** The canvas shared by the landing screen's animations. */
export const stage = (layers: Layer[]): Scene => ({
  width: 360,
  height: 482,
  lasts: 2.4,
  layers: [backdrop, ...layers],
});

const backdrop: Layer = {
  name: 'backdrop',
  shapes: [
    {
      outlines: [ellipse([180, 218], 316)],
      fill: linearGradient([180, 60], [180, 330], '#EEF1FC', '#FFFFFF'),
    },
  ],
};

/** Moves shapes drawn around the origin to the centre of the stage's floor. */
export const onStage = (shapes: Shape[]) => place(shapes, [180, 326]);

/** An info card that animates in at `start` seconds. */
export function noteAppears(at: Point, content: Note, start: number): Layer {
  return {
    name: content.label,
    shapes: note(at, content),
    around: [at[0] + noteWidth(content) / 2, at[1] + noteHeight / 2],
    enter: {
      at: start,
      lasts: 0.7,
      shift: [0, 26],
      scale: 0.8,
      fade: true,
      ease: easing.settle,
    },
  };
}
