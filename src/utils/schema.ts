import { numberOf } from './readers';

/** Converts untrusted data to `T`. Returns undefined for null and for a value of the wrong type. */
export type Schema<T> = (value: unknown) => T | undefined;

/** The type that a schema produces. */
export type Infer<S> = S extends Schema<infer T> ? T : never;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** For a value that is shown or sent back unchanged. */
export const textOrNumber: Schema<string | number> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** Converts a number to a string: some servers send ids as either. */
export const text: Schema<string> = (value) => textOrNumber(value)?.toString();

/** Numeric text becomes a number. */
export const number: Schema<number> = numberOf;

export const flag: Schema<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

/** For a value that the app doesn't inspect. */
export const unchecked: Schema<unknown> = (value) => value ?? undefined;

/** A closed set. Use `text` where a value outside the set is still shown or sent back. */
export const oneOf =
  <const T extends string>(...values: T[]): Schema<T> =>
  (value) =>
    values.find((allowed) => allowed === value);

/** Invalid entries are removed. */
export const list =
  <T>(entry: Schema<T>): Schema<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(entry).filter((parsed) => parsed !== undefined) : undefined;

/** A list in which position matters. Invalid cells become null, which survives persistence. */
export const row = <T>(cell: Schema<T>): Schema<(T | null)[]> =>
  list((value) => cell(value) ?? null);

/** An object with arbitrary keys. Invalid entries are removed. */
export const dictionary =
  <T>(entry: Schema<T>): Schema<Record<string, T>> =>
  (value) => {
    if (!isObject(value)) return undefined;
    const entries = Object.entries(value).flatMap(([key, raw]) => {
      const parsed = entry(raw);
      return parsed === undefined ? [] : [[key, parsed] as const];
    });
    return Object.fromEntries(entries);
  };

type RequiredField<T> = Schema<T> & { isRequired: true };

/** Marks a field without which the whole record is invalid, and so is removed from its list. */
export const required = <T>(field: Schema<T>): RequiredField<T> =>
  Object.assign((value: unknown) => field(value), { isRequired: true as const });

export type Fields = Record<string, Schema<unknown>>;

type Flatten<T> = { [Key in keyof T]: T[Key] };

export type RecordOf<F extends Fields> = Flatten<
  { [Key in keyof F as F[Key] extends RequiredField<unknown> ? Key : never]: Infer<F[Key]> } & {
    [Key in keyof F as F[Key] extends RequiredField<unknown> ? never : Key]?: Infer<F[Key]>;
  }
>;

/** Invalid fields are removed. Unlisted ones pass through, since some records are sent back. */
export const record =
  <F extends Fields>(fields: F): Schema<RecordOf<F>> =>
  (value) => {
    if (!isObject(value) || Array.isArray(value)) return undefined;
    const result: Record<string, unknown> = {};
    for (const key of Object.keys(value)) {
      if (!(key in fields)) result[key] = value[key];
    }
    for (const [key, field] of Object.entries(fields)) {
      const parsed = field(value[key]);
      if (parsed !== undefined) result[key] = parsed;
      else if ('isRequired' in field) return undefined;
    }
    return result as RecordOf<F>;
  };
