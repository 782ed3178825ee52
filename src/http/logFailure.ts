import { logError } from '@/utils/logError';
import { isCancelled } from './HttpError';

/** Logs a failed request, unless we cancelled it. */
export function logFailure(text: string, error: unknown): void {
  if (!isCancelled(error)) logError(text, error);
}

/** For `catch`: logs the failure and passes it on. */
export const logAndRethrow =
  (text: string) =>
  (error: unknown): never => {
    logFailure(text, error);
    throw error;
  };
