import { isSandbox } from '@/settings/build';

/**
 * Stands in for a third-party SDK that this build doesn't include. It works in the sandbox. In
 * other builds every call rejects, as with an unconfigured SDK, and `on…` listeners never fire.
 */
export function standIn<Sdk extends object>(name: string, operations: Sdk): Sdk {
  if (isSandbox) return operations;
  const reject = () => {
    const rejection = Promise.reject(
      new Error(`${name} is not available in this version of the app.`),
    );
    rejection.catch(() => {}); // many callers don't await the result
    return rejection;
  };
  return new Proxy(operations, {
    get: (_, operation) => (String(operation).startsWith('on') ? () => () => {} : reject),
  });
}
