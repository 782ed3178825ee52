import { isSandbox } from '@/settings/build';
import { logError } from '@/utils/logError';

type Operation = (...input: unknown[]) => unknown;

/** Many callers don't await the result. */
function ignoreRejection(result: unknown): unknown {
  if (result instanceof Promise) result.catch(() => {});
  return result;
}

/**
 * Stands in for a vendor's SDK in the sandbox. Other builds for phones use the real one, which `load`
 * returns at the first call, so that a start doesn't pay for it. Without a real one every call rejects,
 * as with an unconfigured SDK, and `on…` listeners never fire.
 */
export function standIn<Sdk extends object>(
  name: string,
  load: (() => Sdk | undefined) | undefined,
  operations: Sdk,
): Sdk {
  if (isSandbox) return operations;
  let real: object | undefined;
  let hasLoaded = false;

  /** Never throws: the first call comes while the app starts, which must not fail for an SDK. */
  function call(operation: string, input: unknown[]): unknown {
    try {
      if (!hasLoaded) {
        hasLoaded = true; // first: a failure may be reported through this SDK
        real = load?.();
      }
      if (real) return (Reflect.get(real, operation) as Operation)(...input);
    } catch (error) {
      logError(`${name} (${operation}):`, error);
    }
    if (operation.startsWith('on')) return () => {};
    return Promise.reject(new Error(`${name} is not available in this version of the app.`));
  }

  return new Proxy(operations, {
    get:
      (_, operation) =>
      (...input: unknown[]) =>
        ignoreRejection(call(String(operation), input)),
  });
}
