import { logError } from '@/utils/logError';
import { isCancelled, isRefusal } from './HttpError';

/** Logs a failed request, unless we cancelled it. */
export function logFailure(text: string, error: unknown): void {
  if (!isCancelled(error)) logError(text, error);
}

/** A refusal is an answer like any other, such as "The price has changed". */
export function logUnlessRefused(text: string, error: unknown): void {
  if (!isRefusal(error)) logFailure(text, error);
}

/** For `catch`: logs the failure and passes it on. */
export const logAndRethrow =
  (text: string) =>
  (error: unknown): never => {
    logFailure(text, error);
    throw error;
  };
