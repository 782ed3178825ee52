import { ENVIRONMENTS, environmentOf } from '@/settings/environments';
import { ZEF_ENDPOINT } from './endPoint';

/** The web site and key under which the bot check runs for the environment in use. */
export function getRecaptchaConfig(): { baseUrl: string; siteKey: string } {
  const { web, recaptchaSiteKey } = environmentOf(ZEF_ENDPOINT) ?? ENVIRONMENTS.UAT;
  return { baseUrl: web.replace(/\/$/, ''), siteKey: recaptchaSiteKey };
}
