/** Fields that say who a user is, how to reach them or where their money is. "productName" is none. */
const PERSONAL_FIELDS = [
  /^((first|middle|last|full|user|customer|given_?|family_?)?name|name_?in_?bank|prefill)$/i,
  /e-?mail|phone|mobile|contact|address|pin_?code|birth|aadh?aar|demat|account_?(no|num)/i,
  /^(pan(_?(card|no|number))?|dob|gender|income|upi_?id|vpa|otp)$|token|password/i,
  /^(user_?kyc_?data|third_?party_?data|tpd_?data|user_?docs)$/i,
];

/** In texts, such as those of servers and the addresses of links. */
const PERSONAL_TEXTS = [
  /(?<=[?&](name|pan|otp|[\w-]*(token|password))=)[^&#\s"]+/gi,
  // E-mail and UPI addresses, which often contain a phone number. "logo@2x.png" is none.
  /(?<![\w.+-])[\w.+-]+(@|%40)(?!\dx\b)\w[\w.-]*/gi,
  // Indian phone numbers.
  /(?<!\w|\d\.)\+?(91[ -]?)?[6-9]\d{4}[ -]?\d{5}(?!\w)/g,
  // The tax number (PAN) of a person.
  /(?<!\w)[a-z]{3}p[a-z]\d{4}[a-z](?!\w)/gi,
  // Bank accounts, demat accounts and identity cards. A time in milliseconds is none.
  /(?<!\w|-|\d\.)(?!1\d{12}(?!\d))(IN)?\d{11,18}(?![\w-])/gi,
  /(?<!\w)\d{4}[ -]\d{4}[ -]\d{4}(?!\w)/g,
];

const REMOVED = '(removed)';

function removePersonalData(key: string, value: unknown): unknown {
  if (typeof value === 'boolean') return value; // such as "phoneVerified"
  if (PERSONAL_FIELDS.some((field) => field.test(key))) return undefined;
  if (typeof value !== 'string') return value;
  return PERSONAL_TEXTS.reduce((text, personal) => text.replace(personal, REMOVED), value);
}

/**
 * Returns a copy, as JSON, for services whose terms forbid personal data. Throws if the value contains itself.
 */
export const withoutPersonalData = <T extends string | object>(value: T): T =>
  JSON.parse(JSON.stringify(value, removePersonalData));
