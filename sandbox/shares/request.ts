import { HTTPException } from 'hono/http-exception';
import { DAY } from '../calendar';
import type { SandboxContext } from '../family';
import { readUsDate } from './days';
import { findSecurity, type Security } from './securities';

/** The share or basket named in the path. */
export function askedSecurity({ req }: SandboxContext): Security {
  const security = findSecurity(req.param('isin') ?? '');
  if (security) return security;
  const body = { success: false, message: 'We could not find this share.' };
  throw new HTTPException(404, { res: Response.json(body, { status: 404 }) });
}

/** The time that a trade date stands for. On the phone it may be another day already, or still. */
export function readTradeDate(text?: string, now = Date.now()): number | undefined {
  const day = readUsDate(text);
  if (day === undefined) return undefined;
  const distance = day - Math.floor(now / DAY) * DAY;
  if (Math.abs(distance) <= DAY) return now;
  return distance < 0 ? day : undefined;
}
