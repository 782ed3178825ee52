export interface QuickOption {
  label: string;
  /** As typed into the field. */
  value: string;
  unit: 'amount' | 'gram';
  isPopular?: boolean;
}

export type EntryMode = 'one-time' | 'sip';

const rupees = (value: number): QuickOption => ({
  label: `₹${value}`,
  value: String(value),
  unit: 'amount',
});
const grams = (value: number): QuickOption => ({
  label: `${value} gm`,
  value: String(value),
  unit: 'gram',
});
const POPULAR: QuickOption = { ...rupees(500), isPopular: true };

const OPTIONS: Readonly<Record<EntryMode, readonly QuickOption[]>> = {
  'one-time': [rupees(10), rupees(100), POPULAR, grams(1), grams(10)],
  sip: [rupees(10), rupees(100), POPULAR, rupees(1000), rupees(3000)],
};

/** The amounts and weights to pick from. The lowest allowed amount is always one of them. */
export function quickOptions(mode: EntryMode, min: number): QuickOption[] {
  const allowed = OPTIONS[mode].filter(
    ({ unit, value }) => unit === 'gram' || Number(value) >= min,
  );
  // The lists are in ascending order, so the minimum comes first.
  return allowed.some(({ value }) => Number(value) === min) ? allowed : [rupees(min), ...allowed];
}
