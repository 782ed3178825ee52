import type { AxiosResponse } from 'axios';
import { HttpError, isTemporary, isTurnedDown, serverMessage } from '@/http/HttpError';

/** "No data found", "Customer not found", "User doesn't exist", "You have no orders yet", "Portfolio is empty". */
const SAYS_NONE = [
  /\bno \w+( \w+)? (found|exists?)\b/i,
  /(\bnot?|n['’]t) (found|exist|registered|onboarded|invested|data|records?)\b/i,
  /\bno (\w+ )?(orders|transactions|holdings|investments|subscriptions|documents|checkpoints|portfolio)\b/i,
  /\b(portfolio|list|history) is empty\b/i,
];

const saysNone = (body: unknown) =>
  SAYS_NONE.some((words) => words.test(serverMessage(body) ?? ''));

const isObject = (body: unknown) => typeof body === 'object' && body !== null;

/** Whether the host itself has turned a request down for good. A gateway's error page says nothing of the user. */
function isAnswer(error: unknown): error is HttpError {
  const data = error instanceof HttpError ? error.response?.data : undefined;
  return isTurnedDown(error) && !isTemporary(error) && (data === '' || isObject(data));
}

/**
 * For what a user may not have yet, such as details, orders or an account. Most hosts send an empty list then,
 * but some a 204, a 404, or a refusal that says so.
 */
export async function orNone<Body>(
  request: Promise<AxiosResponse<Body>>,
): Promise<AxiosResponse<Body>> {
  const none = { data: { success: true } } as AxiosResponse;
  try {
    const response = await request;
    const { success } = response.data as { success?: unknown };
    const isNone = response.status === 204 || (success === false && saysNone(response.data));
    return isNone ? none : response;
  } catch (error) {
    const { status, data } = (isAnswer(error) && error.response) || {};
    if (status === 404 || saysNone(data)) return none;
    throw error;
  }
}

/** For callers that know what a refusal means: one with a status of its own comes back like any other. */
export async function orRefused<Body>(
  request: Promise<AxiosResponse<Body>>,
): Promise<AxiosResponse<Body>> {
  try {
    return await request;
  } catch (error) {
    if (isAnswer(error)) return { data: { success: false } } as AxiosResponse;
    throw error;
  }
}
