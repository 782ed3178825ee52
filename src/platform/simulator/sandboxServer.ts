import { SANDBOX_ORIGIN } from '@/settings/build';

/** Asks the local server in the place of an outside service. Any answer but JSON is a failure. */
export async function sandboxRequest<Answer>(
  method: 'GET' | 'POST' | 'PATCH',
  path: string,
  body?: unknown,
): Promise<Answer> {
  const answer = await fetch(`${SANDBOX_ORIGIN}/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`The sandbox answered ${answer.status}.`);
  return answer.json();
}
