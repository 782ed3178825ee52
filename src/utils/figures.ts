import { numberOf } from './readers';

/** Shown in place of a value that is absent or invalid. */
export const MISSING = '--';

export interface NumberOptions {
  /**
   * - `grouped`: Indian digit grouping, no trailing zeros ("1,23,456.5")
   * - `groupedFixed`: Indian digit grouping, always `decimals` decimals ("1,23,456.50")
   * - `fixed`: no grouping, always `decimals` decimals ("8.50")
   * - `plain`: as received, apart from floating-point noise ("19253.8")
   */
  style?: 'grouped' | 'groupedFixed' | 'fixed' | 'plain';
  /** 2 by default. Ignored by `plain`. */
  decimals?: number;
}

/** More than any real price or weight has, and few enough to drop floating-point noise. */
const PLAIN_DECIMALS = 8;

/** Doesn't use `Intl`, whose support for "en-IN" depends on the phone. */
export function formatNumber(
  value: unknown,
  { style = 'grouped', decimals = 2 }: NumberOptions = {},
): string {
  const number = numberOf(value);
  if (number === undefined) return MISSING;
  if (style === 'plain' && typeof value === 'string' && !Object.is(number, -0)) return value.trim();

  const places = style === 'plain' ? PLAIN_DECIMALS : decimals;
  // 1.005 * 100 is 100.49999999999999: without `toPrecision` such halves would round down.
  const scaled = Math.round(Number((Math.abs(number) * 10 ** places).toPrecision(15)));
  // From here on `String` switches to exponent notation.
  if (scaled >= 1e21) return MISSING;

  const digits = String(scaled).padStart(places + 1, '0');
  let whole = digits.slice(0, digits.length - places);
  let fraction = digits.slice(whole.length);
  if (style === 'grouped' || style === 'groupedFixed')
    whole = whole.replace(/\B(?=(\d\d)*\d{3}$)/g, ',');
  if (style === 'grouped' || style === 'plain') fraction = fraction.replace(/0+$/, '');

  const sign = number < 0 && scaled > 0 ? '-' : '';
  return fraction ? `${sign}${whole}.${fraction}` : sign + whole;
}

/** "10.5%", `plain` by default. `signed` adds "+" to a gain, unless it rounds to zero. */
export function formatPercent(
  value: unknown,
  { style = 'plain', decimals, signed = false }: NumberOptions & { signed?: boolean } = {},
): string {
  const text = formatNumber(value, { style, decimals });
  if (text === MISSING) return MISSING;
  return signed && /^[\d.,]*[1-9]/.test(text) ? `+${text}%` : `${text}%`;
}

/** "0.05123 gm": weights are never rounded. */
export function formatGrams(value: unknown): string {
  const text = formatNumber(value, { style: 'plain' });
  return text === MISSING ? MISSING : `${text} gm`;
}
