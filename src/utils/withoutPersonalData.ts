/** Fields that say who a user is, or how to reach them. "productName" and the like are none. */
const PERSONAL_FIELD =
  /^((first|middle|last|full|user|customer|given_?|family_?)?name|prefill|vpa)$|e-?mail|phone|mobile|contact/i;

/** Also matches the addresses of UPI accounts, which often contain a phone number. */
const ADDRESS = /[\w.+-]+(@|%40)\w[\w.-]*/gi;
const INDIAN_PHONE_NUMBER = /(?<!\w)\+?(91[ -]?)?[6-9]\d{4}[ -]?\d{5}(?!\w)/g;

const REMOVED = '(removed)';

function removePersonalData(key: string, value: unknown): unknown {
  if (typeof value === 'boolean') return value; // such as "phoneVerified"
  if (PERSONAL_FIELD.test(key)) return undefined;
  if (typeof value !== 'string') return value;
  return value.replace(ADDRESS, REMOVED).replace(INDIAN_PHONE_NUMBER, REMOVED);
}

/**
 * Returns a copy, as JSON, for services whose terms forbid names, e-mail addresses and phone numbers.
 * Throws if the value contains itself.
 */
export const withoutPersonalData = <T extends string | object>(value: T): T =>
  JSON.parse(JSON.stringify(value, removePersonalData));
