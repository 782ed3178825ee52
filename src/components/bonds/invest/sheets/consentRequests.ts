import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import { productHeader } from '@/http/productHost';

/** A demat number begins with the id of its depository participant. */
const DP_ID_LENGTH = 8;

/** Resolves with whether the server stored the consent. A failure goes to `onError` only. */
export function storeConsent(product: string, onError?: (error: unknown) => void) {
  return UserService.setConsent({
    headers: productHeader(product),
    data: { consent: true, type: 'obTransaction' },
  }).then(
    ({ data }) => data.successs === true,
    (error) => {
      onError?.(error);
      return false;
    },
  );
}

interface Confirmation {
  product: string;
  demat: string;
  isStillOpen(): boolean;
  /** Called between the demat check and the consent. */
  onDematChecked?(): void;
}

/**
 * Checks the demat account and stores the consent again. Resolves with whether the order may be
 * placed. The check only has to respond: a refusal doesn't stop the order.
 */
export async function confirmOrder({ product, demat, isStillOpen, onDematChecked }: Confirmation) {
  try {
    await BondsService.validateDematNumber({
      headers: productHeader(product),
      dpId: demat.slice(0, DP_ID_LENGTH),
    });
  } catch {
    return false;
  }
  if (!isStillOpen()) return false;
  onDematChecked?.();
  return (await storeConsent(product)) && isStillOpen();
}
