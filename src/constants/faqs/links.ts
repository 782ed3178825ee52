/*
 * Prepares the links and contact details that FAQ answers embed. All values are computed once,
 * when the module loads.
 */
import { urlSetting } from '@/settings/build';
import { SUPPORT_EMAIL, SUPPORT_PHONES, WEB_SITE_NAME } from '@/settings/company';
import { formatPhoneNumber } from '@/utils/text';
import type { AnswerRun, StyledRun } from './types';

/** The banks and UPI apps that take part in IPO applications. */
export const NPCI_IPO_PARTNERS = urlSetting(
  process.env.EXPO_PUBLIC_NPCI_IPO_PARTNERS,
  'partner/upi/ipo-apps',
);
/**
 * Expo inserts EXPO_PUBLIC_ variables while bundling, and only where the full name is written out,
 * so it can't be looked up through a variable.
 */
export const NPCI_IPO_FAQ = urlSetting(process.env.EXPO_PUBLIC_NPCI_IPO_FAQ, 'partner/upi/ipo-faq');

/**
 * Has no url, so it is only styled as a link.
 */
export const webSite: StyledRun = { text: WEB_SITE_NAME, variant: 'primary' };

export const supportEmail: StyledRun = {
  text: SUPPORT_EMAIL,
  variant: 'primary',
  url: `mailto:${SUPPORT_EMAIL}`,
};

/** The support numbers as links, joined by "or". */
export const supportPhones: readonly AnswerRun[] = SUPPORT_PHONES.flatMap((phone, index) => {
  // Non-breaking spaces keep a number on one line, while the tel: link uses the number as
  // configured.
  const link: StyledRun = {
    text: formatPhoneNumber(phone).replaceAll(' ', '\u00a0'),
    variant: 'primary',
    url: `tel:${phone}`,
  };
  // flatMap removes the inner arrays: two numbers give [link, " or ", link], one gives [link], and
  // none gives an empty list.
  return index === 0 ? [link] : [' or ', link];
});
