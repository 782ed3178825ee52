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

/**
 * For what a user may not have yet, such as details, orders or an account. Most hosts send an empty list then,
 * but some a 204, a 404, or a refusal that says so. A gateway's error page says nothing of the user.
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
    const { status, data } = (error instanceof HttpError && error.response) || {};
    if (status === 404 && (data === '' || isObject(data))) return none;
    if (isTurnedDown(error) && !isTemporary(error) && saysNone(data)) return none;
    throw error;
  }
}
