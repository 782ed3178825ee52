import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import { errorMessage, isCancelled, serverMessage } from '@/http/HttpError';
import { productHeader } from '@/http/productHost';
import { showToast } from '@/platform/toast';

/** A demat number begins with the id of its depository participant. */
const DP_ID_LENGTH = 8;

const NOT_STORED = 'Something went wrong, unable to store the consent.';

interface Consent {
  product: string;
  /** False once the sheet has closed, even if it has been opened again since. */
  isStillOpen(): boolean;
  onError?(error: unknown): void;
}

/** Resolves with whether the flow may go on. Tells a user who is still waiting why it can't. */
export async function storeConsent({ product, isStillOpen, onError }: Consent): Promise<boolean> {
  const request = {
    headers: productHeader(product),
    data: { consent: true, type: 'obTransaction' },
  };
  try {
    const { data } = await UserService.setConsent(request);
    if (!isStillOpen()) return false;
    if (data.successs !== true) showToast('error', serverMessage(data) ?? NOT_STORED);
    return data.successs === true;
  } catch (error) {
    onError?.(error);
    return showFailure(error, isStillOpen);
  }
}

function showFailure(error: unknown, isStillOpen: () => boolean): false {
  if (isStillOpen() && !isCancelled(error)) showToast('error', errorMessage(error));
  return false;
}

interface Confirmation extends Consent {
  demat: string;
  /** Called between the demat check and the consent. */
  onDematChecked?(): void;
}

/**
 * Checks the demat account and stores the consent again. Resolves with whether the order may be
 * placed. The check only has to respond: a refusal doesn't stop the order.
 */
export async function confirmOrder({ demat, onDematChecked, ...consent }: Confirmation) {
  const { product, isStillOpen } = consent;
  try {
    await BondsService.validateDematNumber({
      headers: productHeader(product),
      dpId: demat.slice(0, DP_ID_LENGTH),
    });
  } catch (error) {
    return showFailure(error, isStillOpen);
  }
  if (!isStillOpen()) return false;
  onDematChecked?.();
  return storeConsent(consent);
}
