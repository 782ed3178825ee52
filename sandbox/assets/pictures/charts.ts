/*
 * Draws one fixed bar chart from a small table of names, rates and heights, without reading any
 * issuer data. Each bar becomes a rectangle with its rate above and its name below, both made by
 * label.
 */
import { linearGradient } from '../drawing/elements';
import { textOutlines } from '../drawing/font';
import { line, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';

const label = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string = palette.slate,
): Shape => ({
  outlines: textOutlines(text, [x, y], { size, weight: 'SemiBold', align: 'centre' }),
  fill,
});

/** Bar chart of the yearly interest of three savings options. */
export function rates(): string {
  // Rates are plain text and heights are set by hand at about 15.4 units per percent: 3% gives 46,
  // 7% gives 108. A changed rate needs a new height too.
  const bars = [
    { name: 'Savings', rate: '3%', height: 46, colours: ['#CED1EB', '#B5B8C6'] },
    { name: 'Large bank FD', rate: '7%', height: 108, colours: ['#7F90DC', '#4359C4'] },
    { name: 'FDs on Parvel', rate: '9.20%', height: 142, colours: ['#FF9467', palette.orange] },
  ];
  const floor = 200;
  return svg({ width: 340, height: 230, title: 'Interest per year' }, [
    ...bars.flatMap(({ name, rate, height, colours: [light = '', dark = ''] }, index) => {
      // Centres fall at 66, 170 and 274, symmetrical in the width of 340.
      const x = 66 + index * 104;
      return [
        {
          outlines: [rectangle(x - 30, floor - height, 60, height, 10)],
          fill: linearGradient([0, floor - height], [0, floor], light, dark),
        },
        label(rate, x, floor - height - 10, 17, palette.ink),
        label(name, x, floor + 20, 12.5),
      ];
    }),
    { outlines: [line([16, floor], [324, floor])], stroke: palette.mist, width: 1.5 },
  ]);
}
