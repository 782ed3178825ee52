interface IconStyle {
  fill?: string;
  stroke: string;
  strokeWidth: number;
}

const attribute = (name: string) => new RegExp(`(\\s${name}=")[^"\\n]*(?=")`, 'g');

const FILL = attribute('fill');
const STROKE = attribute('stroke');
const STROKE_WIDTH = attribute('stroke-width');

/** Replaces an SVG's fill, stroke and stroke width. Missing attributes are not added. */
export function recolour(file: string, { fill = 'none', stroke, strokeWidth }: IconStyle): string {
  return file
    .replace(FILL, (_, start) => start + fill)
    .replace(STROKE_WIDTH, (_, start) => start + strokeWidth)
    .replace(STROKE, (_, start) => start + stroke);
}

const LABELS = new Map([
  ['arrow-narrow-left', 'Go back'],
  ['arrow-left', 'Go back'],
  ['arrow-narrow-right', 'Continue'],
  ['close', 'Close'],
  ['x-close', 'Close'],
  ['chevron-down', 'Open'],
  ['calendar', 'Open the calendar'],
  ['info-circle', 'More information'],
  ['edit-02', 'Edit'],
]);

/** The accessible name of a control that shows only this icon. */
export const iconLabel = (icon: string): string => LABELS.get(icon) ?? icon.replaceAll('-', ' ');
