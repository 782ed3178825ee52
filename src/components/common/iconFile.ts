interface IconLook {
  fill?: string;
  stroke: string;
  strokeWidth: number;
}

const attribute = (name: string) => new RegExp(`(\\s${name}=")[^"\\n]*(?=")`, 'g');

const FILL = attribute('fill');
const STROKE = attribute('stroke');
const STROKE_WIDTH = attribute('stroke-width');

/** The icon in other colours. Attributes that its file lacks are not added. */
export function recolour(file: string, { fill = 'none', stroke, strokeWidth }: IconLook): string {
  return file
    .replace(FILL, (_, start) => start + fill)
    .replace(STROKE_WIDTH, (_, start) => start + strokeWidth)
    .replace(STROKE, (_, start) => start + stroke);
}

const NAMES = new Map([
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

/** What a control that shows nothing but this icon is called. */
export const iconLabel = (icon: string): string => NAMES.get(icon) ?? icon.replaceAll('-', ' ');
