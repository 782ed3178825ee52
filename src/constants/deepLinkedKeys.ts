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
