import { HttpError } from '@/http/HttpError';
import { withMaxBlock } from '@/utils/maxBlock';

/**
 * Rejects when a request blocks the page for too long. The partner may carry it out all the same, so
 * use it only where that moves no money, or where the user is told that it may have.
 */
export const giveUpWhenSlow = <Data>(request: Promise<Data>, message?: string): Promise<Data> =>
  new Promise((resolve, reject) => {
    const giveUp = () => reject(new HttpError('timeout', undefined, message));
    withMaxBlock(request, giveUp).then(resolve, reject);
  });
