import { DAY } from '../calendar';
import { fail } from '../http';
import type { SandboxContext } from '../router';
import { readUsDate } from './days';
import { findSecurity, type Security } from './securities';

/** The share or basket named in the path. */
export function askedSecurity({ req }: SandboxContext): Security {
  return findSecurity(req.param('isin') ?? '') ?? fail(404, 'We could not find this share.');
}

/** The time that a trade date stands for. On the phone it may be another day already, or still. */
export function readTradeDate(text?: string, now = Date.now()): number | undefined {
  const day = readUsDate(text);
  if (day === undefined) return undefined;
  const distance = day - Math.floor(now / DAY) * DAY;
  if (Math.abs(distance) <= DAY) return now;
  return distance < 0 ? day : undefined;
}
