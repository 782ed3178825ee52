import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { digitsOnly } from '@/utils/masks';

/** Undefined while the field is empty. */
export type Units = number | undefined;

export type UnitLimits = Pick<UnlistedEquityAsset, 'minUnits' | 'maxUnits' | 'stepSize'>;

export function typedUnits(text: string, { minUnits = 1 }: UnitLimits): Units {
  if (/^-*$/.test(text)) return undefined;
  return Number(digitsOnly(text)) || minUnits;
}

/** The units after a press on minus; undefined if there can't be fewer. */
export const fewerUnits = (units = 0, { minUnits = 1, stepSize = 1 }: UnitLimits): Units =>
  units > minUnits ? Math.max(units - stepSize, minUnits) : undefined;

/** The units after a press on plus, which may pass the maximum; undefined once it is reached. */
export const moreUnits = (units = 0, { maxUnits = 1, stepSize = 1 }: UnitLimits): Units =>
  units < maxUnits ? units + stepSize : undefined;

/** Why these units can't be ordered. */
export function unitsError(units = 0, { minUnits = 1, maxUnits = 1 }: UnitLimits) {
  if (units < minUnits) return `Minimum number of units should be ${minUnits}`;
  if (units > maxUnits) return `Maximum number of units should be ${maxUnits}`;
  return undefined;
}
