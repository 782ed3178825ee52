/*
 * Makes small line icons in a given colour. An entry of the table takes the colour and returns a
 * function that scales the drawing from its 24 x 24 grid and places it. That function also fits
 * the `icon` field of a note, which passes just a centre and so gets the default size.
 */
import { ellipse, line, type Point, path, rectangle } from './outline';
import { place, type Shape } from './svg';

type Icon = (at: Point, size?: number) => Shape[];

/** A line icon on a 24 x 24 grid, positioned by its centre. */
function icon(colour: string, draw: Omit<Shape, 'stroke'>[]): Icon {
  // The shape's own values are spread last, so a drawing can replace the default width of 2.
  const shapes = draw.map((shape): Shape => ({ stroke: colour, width: 2, ...shape }));
  return (at, size = 20) => {
    // At size 20 the scale is 20 / 24, and a centre of [25, 25] puts the grid's upper left corner
    // at [15, 15].
    const scale = size / 24;
    return place(shapes, [at[0] - size / 2, at[1] - size / 2], scale);
  };
}

export const icons = {
  safe: (colour: string) =>
    icon(colour, [
      {
        outlines: [rectangle(3, 4, 18, 15, 3.5), line([7, 19], [7, 21]), line([17, 19], [17, 21])],
      },
      { outlines: [ellipse([13.5, 11.5], 6.5), line([13.5, 11.5], [15, 10])] },
      { outlines: [line([6.5, 9.5], [6.5, 13.5])] },
    ]),
  certificate: (colour: string) =>
    icon(colour, [
      { outlines: path('M13 20H6C4.3 20 3 18.7 3 17V7C3 5.3 4.3 4 6 4H18C19.7 4 21 5.3 21 7V10') },
      { outlines: [line([7, 9], [14, 9]), line([7, 13], [11, 13])] },
      {
        outlines: [
          ellipse([17.5, 14.5], 5),
          line([16, 17], [16, 21], [17.5, 20], [19, 21], [19, 17]),
        ],
      },
    ]),
  pie: (colour: string) =>
    icon(colour, [
      {
        outlines: path(
          'M10.5 4.6C6.8 5.3 4 8.6 4 12.5C4 17 7.6 20.5 12 20.5C15.9 20.5 19.2 17.7 19.9 14H10.5Z',
        ),
      },
      { outlines: path('M14.5 3.5C17.8 4 20.4 6.6 21 10H14.5Z') },
    ]),
  bars: (colour: string) =>
    icon(colour, [
      { outlines: path('M2.5 19.5L4.6 13H11.4L13.5 19.5Z') },
      { outlines: path('M13.5 19.5L15 14.5H19.6L21.5 19.5Z') },
      { outlines: path('M7.5 10.5L9.4 5H15.4L17.5 10.5Z') },
    ]),
};
