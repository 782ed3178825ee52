import { DAY } from '../calendar';
import { fail } from '../http';
import type { SandboxContext } from '../router';
import { readUsDate } from './days';
import { findSecurity, type Security } from './securities';

/** The share or basket named in the path. */
export function requestedSecurity({ req }: SandboxContext): Security {
  return findSecurity(req.param('isin') ?? '') ?? fail(404, 'We could not find this share.');
}

/**
 * Converts a trade date to a timestamp. One day either side of today counts as now, to allow for
 * the device's time zone. Later dates are invalid.
 */
export function readTradeDate(text?: string, now = Date.now()): number | undefined {
  const day = readUsDate(text);
  if (day === undefined) return undefined;
  const distance = day - Math.floor(now / DAY) * DAY;
  if (Math.abs(distance) <= DAY) return now;
  return distance < 0 ? day : undefined;
}
