/**
 * Helpers for single untyped values, such as link parameters: a value of the wrong type counts as
 * absent. Responses and remote configuration are validated with `schema.ts`.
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

/** Accepts a number or a numeric string. */
export function numberOf(value: unknown): number | undefined {
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isNumeric ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** Converts a value to a string, objects as JSON. Falsy values become an empty string. */
export function textOf(value: unknown): string {
  if (!value) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
