import { rupees } from '../../../money';
import { palette } from '../../drawing/palette';

export const FACE_VALUE = 100_000;

export interface Terms {
  name: string;
  multiplier: number;
  /** Percent over the whole tenure, like every return in these pictures. */
  floor: number;
  cap: number;
  colour: string;
  tint: string;
}

export const BALANCED: Terms = {
  name: 'Balanced MLD',
  multiplier: 1,
  floor: 14,
  cap: 30,
  colour: palette.blue,
  tint: palette.blueTint,
};

export const ACCELERATOR: Terms = {
  name: '1.5x Nifty MLD',
  multiplier: 1.5,
  floor: 0,
  cap: 33,
  colour: palette.orangeDeep,
  tint: palette.orangeTint,
};

/** The pages of both debentures load most pictures from one path, so those show both. */
export const MLDS = [BALANCED, ACCELERATOR];

export const returnOf = ({ multiplier, floor, cap }: Terms, nifty: number) =>
  Math.min(Math.max(nifty * multiplier, floor), cap);

/** The limit that holds the return back, or up, at this return of the index. */
export function limitOf({ multiplier, floor, cap }: Terms, nifty: number) {
  if (nifty * multiplier < floor) return 'floor';
  return nifty * multiplier > cap ? 'cap' : undefined;
}

/** What an investment is worth after a return. */
export const worth = (percent: number, invested = FACE_VALUE) =>
  rupees((invested * (100 + percent)) / 100);

export const signed = (percent: number) => `${percent > 0 ? '+' : ''}${percent}%`;
