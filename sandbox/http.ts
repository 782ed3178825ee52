import { HTTPException } from 'hono/http-exception';
import type { SandboxContext } from './router';

/** The success envelope of most hosts; `fields` are sent next to `data`. */
export const respond = (context: SandboxContext, data?: unknown, fields: object = {}) =>
  context.json({ success: true, data, ...fields });

/** Some hosts send the reason in another field: pass it in `fields`. */
export const refuse = (context: SandboxContext, message: string, fields: object = {}) =>
  context.json({ success: false, message, ...fields });

/** Aborts the request with `success: false` and the given status. */
export function fail(status: 200 | 400 | 401 | 403 | 404 | 409 | 503, message: string): never {
  throw new HTTPException(status, { res: Response.json({ success: false, message }, { status }) });
}

/** Aborts the request with a refusal if there is a reason: `refuseIf(isSoldOut && 'Sold out.')` */
export function refuseIf(reason: string | false | undefined): void {
  if (reason) fail(200, reason);
}

/** Returns the result of a lookup, or aborts the request with a refusal if it found nothing. */
export const orRefuse = <Value>(value: Value | undefined, name: string): Value =>
  value ?? fail(200, `We can't find this ${name}.`);

/** The JSON body of the request; `{}` if it has none. It is not validated. */
export async function readBody<Body extends object = Record<string, unknown>>({
  req,
}: SandboxContext): Promise<Partial<Body>> {
  return (await req.json().catch(() => undefined)) ?? {};
}
