/** What a link may say about where a user came from; each is kept in device storage under its name. */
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

/** Where device storage keeps all that the last link told. */
export const LINK_DATA_KEY = 'deep_link_data';

/** Where a link waits for its user to sign in. */
export const WAITING_LINK_KEY = 'deep-link-url';
