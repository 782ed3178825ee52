import type { ApiResponse } from './apiClient';
import { HttpError } from './HttpError';

interface Options {
  /** The message for a refusal that brings none. */
  fallback?: string;
  /** For endpoints that send `success` only when they refuse. */
  allowMissingFlag?: boolean;
}

/** Resolves with the body, or rejects with an `HttpError` of code "refused" unless `success` is true. */
export async function requireSuccess<Body extends Omit<ApiResponse, 'data'>>(
  request: Promise<{ data: Body }>,
  { fallback, allowMissingFlag = false }: Options = {},
): Promise<Body> {
  const { data: body } = await request;
  if (body.success ?? allowMissingFlag) return body;
  throw new HttpError('refused', { status: 200, headers: {}, data: body }, fallback);
}
