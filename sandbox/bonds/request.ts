import { HTTPException } from 'hono/http-exception';
import type { SandboxContext } from '../family';

function stop(message: string): never {
  throw new HTTPException(200, { res: Response.json({ success: false, message }) });
}

/** Ends the request if there is a reason to: `refuseFor(isSoldOut && 'Sold out.')` */
export function refuseFor(reason: string | false | undefined): void {
  if (reason) stop(reason);
}

/** What was looked for; without it the request ends. */
export const found = <Thing>(thing: Thing | undefined, name: string): Thing =>
  thing ?? stop(`We can't find this ${name}.`);

/** What was sent, of which nothing is sure to be there. */
export async function bodyOf<Body extends object>({ req }: SandboxContext): Promise<Partial<Body>> {
  return (await req.json().catch(() => undefined)) ?? {};
}
