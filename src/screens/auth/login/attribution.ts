import { DEEP_LINKED_KEYS, LINK_DATA_KEY } from '@/constants/deepLinkedKeys';
import { storage } from '@/platform/storage';
import { CommonService } from '@/services/CommonService';
import { logError } from '@/utils/logError';
import { recordOf, textOf } from '@/utils/readers';

/** Campaign data from deep links, sent with the OTP request. */
export type Attribution = Record<string, string>;

const isLinkedKey = (key: string) => DEEP_LINKED_KEYS.some((linkedKey) => linkedKey === key);

/**
 * Merges stored values, the last link's data and the route params; later sources win. Resolves to
 * undefined on error.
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
    // Links are untrusted: storing arbitrary keys would let one overwrite the session.
    const toStore = Object.entries(record).filter(([key, value]) => value && isLinkedKey(key));
    await Promise.all(toStore.map(([key, value]) => storage.setItem(key, value)));
    return record;
  } catch (error) {
    logError('Error saving deep link data:', error);
    return undefined;
  }
}

/** These decide who signs in and how, so a link may not set them. */
const RESERVED_FIELDS = [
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

export const withoutReservedFields = (attribution: Attribution): Attribution =>
  Object.fromEntries(Object.entries(attribution).filter(([key]) => !RESERVED_FIELDS.includes(key)));
