/**
 * For single values of unknown kind, such as link parameters: what isn't of the kind asked for
 * counts as absent. Responses and remote configuration are validated with `schema.ts`.
 */

export function listOf<T>(value: T[] | null | undefined): T[];
export function listOf(value: unknown): unknown[];
export function listOf(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

export function recordOf<T extends object>(value: T | null | undefined): Partial<T>;
export function recordOf(value: unknown): Record<string, unknown>;
export function recordOf(value: unknown): object {
  return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};
}

/** A number, or a text that holds one. */
export function numberOf(value: unknown): number | undefined {
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isNumeric ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** The text that stands for a value where only texts are kept; an empty one for nothing. */
export function textOf(value: unknown): string {
  if (!value) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
