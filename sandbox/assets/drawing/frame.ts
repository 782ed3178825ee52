import { place, type Shape, svg } from './svg';

export interface Size {
  width: number;
  height: number;
}

/** Where shapes begin and end; shadows may reach out of that. */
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

interface Field extends Size {
  x?: number;
  y?: number;
}

/** The shapes as large as the field allows, in its middle; with `rest` 1 they stand on its floor. */
export function fitInto(
  shapes: Shape[],
  { x = 0, y = 0, width, height }: Field,
  rest = 0.5,
): Shape[] {
  const box = bounds(shapes);
  const scale = Math.min(width / box.width, height / box.height);
  const left = x + (width - box.width * scale) / 2 - box.left * scale;
  const top = y + (height - box.height * scale) * rest - box.top * scale;
  return place(shapes, [left, top], scale);
}

/** A picture of one thing with a little air around it. */
export function portrait(shapes: Shape[], size: Size = { width: 120, height: 120 }): string {
  const air = Math.min(size.width, size.height) * 0.06;
  const field = { x: air, y: air, width: size.width - 2 * air, height: size.height - 2 * air };
  return svg(size, fitInto(shapes, field));
}
