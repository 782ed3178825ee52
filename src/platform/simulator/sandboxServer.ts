import { SANDBOX_ORIGIN } from '@/settings/build';

/**
 * Calls the sandbox instead of a third-party service. Rejects on an error status or invalid JSON.
 */
export async function sandboxRequest<Body>(
  method: 'GET' | 'POST' | 'PATCH',
  path: string,
  body?: unknown,
): Promise<Body> {
  const response = await fetch(`${SANDBOX_ORIGIN}/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The sandbox responded with ${response.status}.`);
  return response.json();
}
