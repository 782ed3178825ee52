import { HttpError } from '@/http/HttpError';

/**
 * `request.catch(acceptAnyBody)`, where a 2xx status alone means success: a body that isn't a JSON
 * object then counts as an empty one.
 */
export function acceptAnyBody(error: unknown): { data: { success?: undefined } } {
  if (error instanceof HttpError && error.code === 'badResponse') return { data: {} };
  throw error;
}
