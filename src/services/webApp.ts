import { ZEF_ENDPOINT } from '@/http/endPoint';
import { WEB_APP_PATH } from '@/settings/links';
import { recordOf } from '@/utils/readers';

/**
 * The URL that signs the user in to one of our web apps and redirects to `route`. Only our own
 * environments have a `webBase`, so the token never goes to a custom server.
 */
export function launchUrl(webBase: string | undefined, route: string, token: string) {
  if (!webBase) return undefined;
  // The server expects the redirect target unencoded.
  return `${ZEF_ENDPOINT}auth/launch?token=${token}&redir=${webBase}${WEB_APP_PATH}${route}`;
}

/** The message with which a web app's page returns to the app; undefined for any other. */
export function parseGoBack(message: string): { data: string } | undefined {
  try {
    const { action, data } = recordOf(JSON.parse(message) as unknown);
    return action === 'GO_BACK' ? { data: typeof data === 'string' ? data : '' } : undefined;
  } catch {
    return undefined;
  }
}
