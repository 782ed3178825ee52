/*
 * Small signs for buttons and list entries, each returned as SVG text on the same square canvas of
 * 48 units. Most are drawn here from outlines, while the star and the certificate reuse shared
 * drawings that are moved or scaled to fit. The signs for the steps of a bid also share one white,
 * thin stroke, so a change to that helper alters them together.
 */
import { icons } from '../drawing/icons';
import { star } from '../drawing/objects';
import { ellipse, line, map, type Outline, path, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';

/**
 * Coordinates in the signs below count on this 48 by 48 canvas, whose middle is 24, 24.
 */
const sign = (shapes: Shape[]) => svg({ width: 48, height: 48 }, shapes);

/** A head and shoulders in white, for a coloured circle. */
export const avatar = () =>
  sign([
    { outlines: [ellipse([24, 16], 18)], fill: palette.white },
    {
      outlines: path(
        'M6 43C6 33 14 28 24 28C34 28 42 33 42 43C42 44.5 41 45 40 45H8C7 45 6 44.5 6 43Z',
      ),
      fill: palette.white,
    },
  ]);

/**
 * Only stroked, not filled, so the receiver appears as an outline.
 */
export const handset = () =>
  sign([
    {
      outlines: path(
        'M13 5L18 15L13.5 19.5C16.5 26 22 31.5 28.5 34.5L33 30L43 35V41C43 42.7 41.7 44 40 44C20.7 43 5 27.3 4 8C4 6.3 5.3 5 7 5Z',
      ),
      stroke: palette.ink,
      width: 4,
    },
  ]);

/**
 * The tip points right at half height. The stroke of 8 adds 4 on either side of the line, which
 * still stays on the canvas.
 */
export const chevron = () =>
  sign([{ outlines: [line([16, 6], [34, 24], [16, 42])], stroke: palette.ink, width: 8 }]);

/**
 * The star is drawn around the origin and then moved. Its middle goes to y 26 instead of 24,
 * because a star with one point up reaches further up than down.
 */
export const starSign = () =>
  sign([
    { outlines: star(21).map((o) => map(o, ([x, y]) => [x + 24, y + 26])), fill: palette.orange },
  ]);

/** Single colour, so the app can tint it. */
export const giftSign = () =>
  sign([
    {
      outlines: [rectangle(6, 15, 36, 9, 3), rectangle(9, 24, 30, 18, 3)],
      stroke: palette.white,
      width: 3.4,
    },
    { outlines: [line([24, 15], [24, 42])], stroke: palette.white, width: 3.4 },
    {
      outlines: path('M24 15C18 15 13 13 14 9C15 4 22 5 24 15C26 5 33 4 34 9C35 13 30 15 24 15'),
      stroke: palette.white,
      width: 3.4,
    },
  ]);

/**
 * The ear pads start at y 26 and cover the ends of the band at y 28. The microphone's arm starts
 * inside the right pad.
 */
export const headset = () =>
  sign([
    { outlines: path('M7 28V24C7 2 41 2 41 24V28'), stroke: palette.ink, width: 3.6 },
    { outlines: [rectangle(5, 26, 8, 13, 3.5), rectangle(35, 26, 8, 13, 3.5)], fill: palette.ink },
    { outlines: path('M39 38C39 43 34 44 27 44'), stroke: palette.ink, width: 3 },
  ]);

/**
 * The path holds three separate lines: the rule under the header and two rings that cross the top
 * edge at y 9.
 */
export const calendar = () =>
  sign([
    {
      outlines: [rectangle(6, 9, 36, 34, 6), ...path('M6 20H42M16 4V13M32 4V13')],
      stroke: palette.blue,
      width: 3.6,
    },
    { outlines: [rectangle(13, 26, 10, 10, 2.5)], fill: palette.orange },
  ]);

/** The steps of a bid: white, and small enough for the blue circle that they stand on. */
const stepSign = (...outlines: Outline[]) =>
  sign([{ outlines, stroke: palette.white, width: 2.2 }]);

/**
 * Two small circles mark the lower lines, and a tick marks the first as done.
 */
export const checklist = () =>
  stepSign(
    ...path('M12 15.5L14.5 18L19 13M24 16H36M24 24H36M24 32H36'),
    ellipse([15.5, 24], 4),
    ellipse([15.5, 32], 4),
  );

/**
 * The card spans x 9 to 39 and y 13 to 35, which centres it on the canvas.
 */
export const accountCard = () =>
  stepSign(
    rectangle(9, 13, 30, 22, 4),
    ellipse([18.5, 21], 5),
    ...path('M14 30C15 26 22 26 23 30M28 21H34M28 27H32'),
  );

export const approvedMandate = () =>
  stepSign(rectangle(14.5, 9, 19, 30, 4), ...path('M19.5 22.5L23 26L28.5 19M22 34H26'));

/**
 * The shared icon takes its colour first and returns a function that places it at a middle and
 * size.
 */
export const certificate = () => sign(icons.certificate(palette.white)([24, 23.5], 31));
