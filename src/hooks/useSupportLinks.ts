import { openLink } from '@/platform/links';
import { CONSULTATION_URL, SUPPORT_EMAIL, SUPPORT_PHONES } from '@/settings/company';
import { useRemoteConfig } from './useRemoteConfig';

const opener = (url: string) => () => void openLink(url);

/**
 * The ways to reach us. Remote config can replace the addresses that ship with the app.
 * `useExpertCall` is for the buttons that log the press.
 */
export function useSupportLinks() {
  const { zoomLink, mailus, contactSupport } = useRemoteConfig('appConf') ?? {};
  return {
    consultExpert: opener(zoomLink || CONSULTATION_URL),
    emailSupport: opener(mailus || `mailto:${SUPPORT_EMAIL}`),
    callSupport: opener(contactSupport || `tel:${SUPPORT_PHONES[0]}`),
  };
}
