import { bondOrdersOf } from '../bonds/orders';
import { orderCheckpoints } from '../orders';
import type { Person } from '../people';
import { shareOrdersOf } from '../shares/orders';
import { kycOf } from './record';

/** A user's bond and share orders, oldest first. */
export const ordersOf = (person: Person) =>
  [...bondOrdersOf(person), ...shareOrdersOf(person)].sort((a, b) => a.createdAt - b.createdAt);

/** Progress flags for the user's KYC and their latest order for a product. */
export function checkpointsOf(person: Person, product?: string): Record<string, boolean> {
  const { details, documents, submittedAt, rejectRemarks, isApproved } = kycOf(person);
  const isSubmitted = submittedAt !== undefined || rejectRemarks.length > 0;
  const isStarted = Boolean(details.pan);
  return {
    noThirdPartyDataAdded: !isStarted,
    partialThirdPartyDataAdded: isStarted && !isSubmitted,
    anyDocUploadedForThirdParty: documents.length > 0,
    noDocUploadedForThirdParty: documents.length === 0,
    // Not before submission, or screens would say that the KYC is being verified.
    allDocUploadedForThirdParty: isSubmitted,
    productWiseAccountStatus: isApproved,
    obUserAdminResponseDone: isApproved || rejectRemarks.length > 0,
    obUserApproved: isApproved,
    ...orderCheckpoints(ordersOf(person), product),
  };
}
