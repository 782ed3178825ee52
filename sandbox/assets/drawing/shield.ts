import { materials } from './elements';
import { line, map, type Outline, path } from './outline';
import { palette } from './palette';
import { onRightWall, type Point3D, plate, project } from './solids';
import { type Gradient, place, type Shape } from './svg';

function outlineOf(scale: number): Outline {
  const [outline = line()] = path(
    'M0 -76C18 -62 38 -56 58 -55C60 -55 62 -53 62 -50V-4C62 40 34 66 0 80C-34 66 -62 40 -62 -4V-50C-62 -53 -60 -55 -58 -55C-38 -56 -18 -62 0 -76Z',
  );
  return map(outline, ([x, y]) => [x * scale, y * scale]);
}

/** The ridge of the shield: light falls on one half, the other lies in its shade. */
function ridge(middle: Point3D, light: string, shade: string): Gradient {
  const [x] = project(middle);
  return {
    kind: 'linear',
    from: [x - 60, 0],
    to: [x + 60, 0],
    stops: [
      { at: 0.5, colour: light },
      { at: 0.5, colour: shade },
    ],
  };
}

/** An upright shield, about 160 high, positioned by its centre. */
export const shield = (middle: Point3D): Shape[] => [
  ...plate(outlineOf(1.08), middle, 17, {
    ...materials.blue,
    face: ridge(middle, '#5C73DB', '#4359C4'),
  }),
  {
    outlines: [onRightWall(outlineOf(0.88), middle)],
    fill: ridge(middle, '#3A50B8', palette.blue),
  },
];

/** The tick on that shield, with its shadow. */
export function shieldTick(middle: Point3D): Shape[] {
  const outlines = [onRightWall(line([-27, 2], [-7, 23], [28, -21]), middle)];
  return [
    ...place([{ outlines, stroke: palette.blueDeep, width: 13, opacity: 0.5 }], [-2, 4]),
    { outlines, stroke: palette.white, width: 13 },
  ];
}
