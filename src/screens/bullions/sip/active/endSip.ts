import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, PartnerResponse } from '@/api/bullionRecords';
import { isDone } from '@/components/bullions/isDone';
import type { Result } from '@/components/bullions/useResult';
import { isCancelled } from '@/http/HttpError';
import { logError } from '@/utils/logError';

interface EndingSip {
  subscriptionId: PartnerId;
  planName: string;
  productName: string;
}

/** Resolves with an empty response if the request failed. Rejects only after a sign-out. */
async function cancel(subscriptionId: PartnerId): Promise<PartnerResponse> {
  try {
    return (await BullionsService.updateSubscription({ action: 'cancel', subscriptionId })).data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    logError('Cancel Subscription Error:', error);
    return {};
  }
}

export async function endSip({
  subscriptionId,
  planName,
  productName,
}: EndingSip): Promise<Result> {
  const response = await cancel(subscriptionId);
  return isDone(response)
    ? {
        status: 'success',
        title: `Your ${planName} SIP has been stopped`,
        description: `You will no longer be auto-investing in ${productName}.`,
        cta: 'Got it',
      }
    : {
        status: 'failed',
        title: 'Something went wrong...',
        description: response.message || `Unable to cancel your ${planName} SIP`,
        cta: 'Got it',
      };
}
