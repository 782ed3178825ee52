import { DEEP_LINKED_KEYS, LINK_DATA_KEY } from '@/constants/deepLinkedKeys';
import { storage } from '@/platform/storage';
import { CommonService } from '@/services/CommonService';
import { logError } from '@/utils/logError';
import { recordOf, textOf } from '@/utils/readers';

/** Where the user came from, as links have told. Sent along when a code is asked for. */
export type Attribution = Record<string, string>;

const isLinkedKey = (key: string) => DEEP_LINKED_KEYS.some((known) => known === key);

/**
 * Joins what is stored, what the last link told and what the screen was opened with; the later wins.
 * Nothing when it can't be read.
 */
export async function saveDeepLinkData(params: unknown): Promise<Attribution | undefined> {
  try {
    const [linkData, ...stored] = await Promise.all(
      [LINK_DATA_KEY, ...DEEP_LINKED_KEYS].map((key) => storage.getItem(key)),
    );
    const record: Attribution = {};
    DEEP_LINKED_KEYS.forEach((key, index) => {
      const value = stored[index];
      if (value) record[key] = value;
    });
    for (const [key, value] of Object.entries(recordOf(JSON.parse(linkData || '{}')))) {
      record[key] = textOf(value);
    }
    for (const [key, value] of Object.entries(CommonService.cleanObjectKeys(params))) {
      if (isLinkedKey(key)) record[key] = textOf(value);
    }
    // Anybody can write a link: under a key of their choosing it could replace the session itself.
    const kept = Object.entries(record).filter(([key, value]) => value && isLinkedKey(key));
    await Promise.all(kept.map(([key, value]) => storage.setItem(key, value)));
    return record;
  } catch (error) {
    logError('Error saving deep link data:', error);
    return undefined;
  }
}

/** These decide who signs in and how, so a link may not set them. */
const OWN_FIELDS = [
  'mobile',
  'cCode',
  'captchaToken',
  'generateOtp',
  'action',
  'otp',
  'token',
  'password',
  'email',
];

export const withoutOwnFields = (attribution: Attribution): Attribution =>
  Object.fromEntries(Object.entries(attribution).filter(([key]) => !OWN_FIELDS.includes(key)));
