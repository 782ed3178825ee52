import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, PartnerResponse } from '@/api/bullionRecords';
import { isDone } from '@/components/bullions/isDone';
import { createResult, FAILED, type Result } from '@/components/bullions/orders/result';
import { isCancelled, isTurnedDown } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { type SipName, sipNameOf } from '../sipName';
import { refreshSips } from '../useSips';

interface EndingSip extends SipName {
  subscriptionId: PartnerId;
}

/** Resolves with nothing if the SIP may or may not have ended. Rejects only after a sign-out. */
async function cancel(subscriptionId: PartnerId): Promise<PartnerResponse | undefined> {
  try {
    return (await BullionsService.updateSubscription({ action: 'cancel', subscriptionId })).data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    logError('Cancel Subscription Error:', error);
    return isTurnedDown(error) ? {} : undefined;
  }
}

function resultOf(response: PartnerResponse | undefined, sip: SipName): Result {
  const { planName, productName } = sip;
  const name = sipNameOf(sip);
  if (!response) {
    return createResult(
      `Your ${name} may have been stopped. Please check your SIPs before you try again.`,
      {
        status: 'pending',
        title: `Your ${planName} SIP may have been stopped`,
        description: `We could not confirm the end of your ${name}. Please check your SIPs before you try again.`,
      },
    );
  }
  if (isDone(response)) {
    return createResult(`Your ${name} has been stopped.`, {
      status: 'success',
      title: `Your ${planName} SIP has been stopped`,
      description: `You will no longer be auto-investing in ${productName}.`,
    });
  }
  return createResult(`Unable to cancel your ${name}`, {
    ...FAILED,
    description: response.message || `Unable to cancel your ${planName} SIP`,
  });
}

/** Ends a SIP. If that takes long, the user hears of it twice. Rejects only after a sign-out. */
export async function endSip(
  { subscriptionId, ...sip }: EndingSip,
  tell: (result: Result) => unknown,
): Promise<void> {
  const hasSignedOut = watchSignOut();
  const request = cancel(subscriptionId);
  const isLate = await takesTooLong(request);
  if (isLate && !hasSignedOut()) tell(resultOf(undefined, sip));
  const response = await request;
  if (response || !isLate) tell(resultOf(response, sip));
  refreshSips();
}
