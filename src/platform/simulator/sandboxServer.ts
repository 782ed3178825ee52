import { SANDBOX_ORIGIN } from '@/settings/build';

/** Longer than a page lives on after a reload has aborted its requests. */
const RELOAD_MS = 500;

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
  }).catch(async (error) => {
    // A reload stands for a phone that ends the app, which then sees no request fail.
    await new Promise((resolve) => setTimeout(resolve, RELOAD_MS));
    throw error;
  });
  if (!response.ok) throw new Error(`The sandbox responded with ${response.status}.`);
  return response.json();
}
