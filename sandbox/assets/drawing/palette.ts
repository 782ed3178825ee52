/** The brand colours used in drawings. */
export const palette = {
  white: '#FFFFFF',
  mist: '#E8E9ED',
  silver: '#B5B8C6',
  slate: '#6C718C',
  ink: '#0F1016',

  orange: '#F15D2A',
  orangeDeep: '#CF5127',
  orangeSoft: '#F79E7F',
  orangePale: '#FCDFD4',
  orangeTint: '#FEEFEA',

  blue: '#283A97',
  blueDeep: '#1C296A',
  blueMid: '#5361AC',
  blueSoft: '#939CCB',
  bluePale: '#D4D8EA',
  blueTint: '#E9EBF5',

  /** Shadows: light enough to keep its hue where it hardly shows. */
  shadow: '#6975B6',

  gold: '#F5B83D',

  greenPale: '#D1FAE5',
} as const;

/** Blends two colours; `ratio` is the weight of the second. */
export function mix(first: string, second: string, ratio: number): string {
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) => {
    const value = channel(first, at) * (1 - ratio) + channel(second, at) * ratio;
    return Math.round(value).toString(16).padStart(2, '0');
  });
  return `#${mixed.join('')}`;
}
