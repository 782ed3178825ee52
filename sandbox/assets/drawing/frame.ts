import { place, type Shape, svg } from './svg';

export interface Size {
  width: number;
  height: number;
}

/** Bounding box, ignoring shadows. */
function bounds(shapes: Shape[]) {
  const points = shapes
    .filter((shape) => !shape.soft)
    .flatMap(({ outlines }) =>
      outlines.flatMap(({ knots }) => knots.flatMap((k) => [k.at, k.in, k.out])),
    );
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}

interface Area extends Size {
  x?: number;
  y?: number;
}

/** Scales the shapes to fit the area and centres them; `alignY` 1 aligns them to the bottom. */
export function fitInto(
  shapes: Shape[],
  { x = 0, y = 0, width, height }: Area,
  alignY = 0.5,
): Shape[] {
  const box = bounds(shapes);
  const scale = Math.min(width / box.width, height / box.height);
  const left = x + (width - box.width * scale) / 2 - box.left * scale;
  const top = y + (height - box.height * scale) * alignY - box.top * scale;
  return place(shapes, [left, top], scale);
}

/** An SVG of one object with a little padding. */
export function portrait(shapes: Shape[], size: Size = { width: 120, height: 120 }): string {
  const padding = Math.min(size.width, size.height) * 0.06;
  const area = {
    x: padding,
    y: padding,
    width: size.width - 2 * padding,
    height: size.height - 2 * padding,
  };
  return svg(size, fitInto(shapes, area));
}
