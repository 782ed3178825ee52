export type SipMode = 'daily' | 'weekly' | 'monthly';

const MODES = new Map<string, SipMode>([
  ['day', 'daily'],
  ['week', 'weekly'],
  ['month', 'monthly'],
]);

/** How often a plan with this `interval_type` invests. */
export const sipModeOf = (intervalType = ''): SipMode | undefined => MODES.get(intervalType);
