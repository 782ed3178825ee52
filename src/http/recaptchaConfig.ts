import { ENVIRONMENTS, environmentOf } from '@/settings/environments';
import { ZEF_ENDPOINT } from './endPoint';

/** The reCAPTCHA site and key of the current environment. */
export function getRecaptchaConfig(): { baseUrl: string; siteKey: string } {
  const { web, recaptchaSiteKey } = environmentOf(ZEF_ENDPOINT) ?? ENVIRONMENTS.UAT;
  return { baseUrl: web.replace(/\/$/, ''), siteKey: recaptchaSiteKey };
}
