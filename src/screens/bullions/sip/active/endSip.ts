import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, PartnerResponse } from '@/api/bullionRecords';
import { isDone } from '@/components/bullions/isDone';
import type { Result } from '@/components/bullions/orders/tellResult';
import { isCancelled, isTurnedDown } from '@/http/HttpError';
import { giveUpWhenSlow } from '@/store/bullions/giveUpWhenSlow';
import { logError } from '@/utils/logError';

interface EndingSip {
  subscriptionId: PartnerId;
  planName: string;
  productName: string;
}

/** Resolves with nothing if the SIP may or may not have ended. Rejects only after a sign-out. */
async function cancel(subscriptionId: PartnerId): Promise<PartnerResponse | undefined> {
  const request = BullionsService.updateSubscription({ action: 'cancel', subscriptionId });
  try {
    return (await giveUpWhenSlow(request)).data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    logError('Cancel Subscription Error:', error);
    return isTurnedDown(error) ? {} : undefined;
  }
}

export async function endSip({
  subscriptionId,
  planName,
  productName,
}: EndingSip): Promise<Result> {
  const response = await cancel(subscriptionId);
  if (!response) {
    return {
      status: 'pending',
      title: `Your ${planName} SIP may have been stopped`,
      description: 'We could not confirm it. Please check your SIPs before you try again.',
      cta: 'Got it',
    };
  }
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
