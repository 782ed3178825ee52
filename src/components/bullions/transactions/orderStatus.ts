import type { Color } from '@/theme/tokens';

type Outcome = keyof typeof Color.Icon.validation;
/** The first match counts. */
type Rules = readonly (readonly [Outcome, RegExp])[];

const LIST_RULES: Rules = [
  ['error', /unsuccess/],
  ['success', /success|complete|accept|refunded/],
  ['error', /fail|error|rejected/],
  ['warning', /pending|processed|awaiting|in progress|processing/],
];

const CARD_RULES: Rules = [
  ['error', /unsuccess/],
  ['success', /success|processed|accept|complete|refunded/],
  ['error', /fail|error|rejected/],
  ['warning', /pending|awaiting|in progress|processing/],
  ['info', /created|initiated/],
];

const find = (rules: Rules, status: string) =>
  rules.find(([, words]) => words.test(status.toLowerCase()))?.[0];

/** How a list of recent orders presents a status. */
export const outcomeInList = (status: string): Outcome => find(LIST_RULES, status) ?? 'info';

/** How an order's own card presents its status. There, "processed" is final. */
export const outcomeOnCard = (status: string): Outcome | undefined => find(CARD_RULES, status);
