import { bondOrdersOf } from '../bonds/orders';
import { orderCheckpoints } from '../orders';
import type { Person } from '../people';
import { shareOrdersOf } from '../shares/orders';
import { kycOf } from './record';

/** Everything that somebody has ordered, oldest first. */
export const ordersOf = (person: Person) =>
  [...bondOrdersOf(person), ...shareOrdersOf(person)].sort(
    (one, other) => one.createdAt - other.createdAt,
  );

/** How far somebody has come with their KYC, and with the last order for a product. */
export function checkpointsOf(person: Person, product?: string): Record<string, boolean> {
  const { details, documents, submittedAt, rejectRemarks, isApproved } = kycOf(person);
  const isHandedIn = submittedAt !== undefined || rejectRemarks.length > 0;
  const isStarted = Boolean(details.pan);
  return {
    noThirdPartyDataAdded: !isStarted,
    partialThirdPartyDataAdded: isStarted && !isHandedIn,
    anyDocUploadedForThirdParty: documents.length > 0,
    noDocUploadedForThirdParty: documents.length === 0,
    // Before the KYC is handed in, pages would say that it is being verified.
    allDocUploadedForThirdParty: isHandedIn,
    productWiseAccountStatus: isApproved,
    obUserAdminResponseDone: isApproved || rejectRemarks.length > 0,
    obUserApproved: isApproved,
    ...orderCheckpoints(ordersOf(person), product),
  };
}
