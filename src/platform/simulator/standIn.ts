import { isSandbox } from '@/settings/build';

/**
 * An outside service whose SDK this build doesn't hold. In the sandbox its stand-in works.
 * Elsewhere whatever is asked of it fails, as with an SDK that isn't set up, and its events
 * (`on…`) never come.
 */
export function standIn<Sdk extends object>(name: string, operations: Sdk): Sdk {
  if (isSandbox) return operations;
  const refuse = () => {
    const refused = Promise.reject(
      new Error(`${name} is not available in this version of the app.`),
    );
    refused.catch(() => {}); // many callers only tell it something and don't wait
    return refused;
  };
  return new Proxy(operations, {
    get: (_, operation) => (String(operation).startsWith('on') ? () => () => {} : refuse),
  });
}
