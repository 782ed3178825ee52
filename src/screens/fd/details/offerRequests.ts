/*
 * Fetches what an offer's page needs, checking each answer for success and unwrapping its data.
 */
import { FdService } from '@/api/FdService';
import { logAndRethrow } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';

/** Undefined for an unknown code. Without a code the server would list every offer. */
export async function getOffer(product: string) {
  const request = requireSuccess(FdService.getFd({ product }));
  const { data } = await request.catch(logAndRethrow('GET FD Details (Error):'));
  // The answer is a list, so the offer is picked by its exact code; no match gives undefined, not
  // an error.
  return data?.find((offer) => offer.product === product);
}

/**
 * Unlike the other two, this request adds no log entry of its own when it fails.
 */
export const getFaqs = async (product: string) =>
  (await requireSuccess(FdService.getProductFaq(undefined, product))).data?.questions;

export async function getTransactions(product: string) {
  const request = requireSuccess(FdService.getFdTimeLine({ product }));
  return (await request.catch(logAndRethrow('GET Transactions (Error):'))).data;
}
