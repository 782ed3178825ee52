/** Attribution parameters of a deep link. Each is stored under its own name. */
export const DEEP_LINKED_KEYS = [
  'feature',
  'channel',
  'campaign',
  'ref_code',
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'referrer_source',
  'gclid',
] as const;

/** Storage key for all parameters of the last deep link. */
export const LINK_DATA_KEY = 'deep_link_data';

/** Storage key for a deep link that is pending until the user signs in. */
export const PENDING_LINK_KEY = 'deep-link-url';
