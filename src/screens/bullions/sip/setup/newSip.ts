import { BullionsService } from '@/api/BullionsService';
import type { BullionSubscriptionSession, PartnerId } from '@/api/bullionRecords';
import { errorMessage, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { formatRupees } from '@/utils/money';
import { takesTooLong } from '@/utils/takesTooLong';
import { capitalize } from '@/utils/text';
import type { BreakupHeader } from '../../parts/PaymentBreakupBottomSheet';
import type { BreakupRow } from '../../parts/PriceBreakUpTable';
import type { SipMode } from '../sipMode';
import type { SipName } from '../sipName';

/** What the user has entered, as the confirmation sheet shows it and the partner receives it. */
export interface NewSip extends SipName {
  productId: PartnerId;
  productCode: string;
  planId: PartnerId;
  mode: SipMode;
  amount: number;
  /** Of the second instalment, "DD-MM-YYYY". A daily SIP has none. */
  startDate?: string;
}

/** The gateway session in which the user approves the debits. */
export type MandateSession = NonNullable<BullionSubscriptionSession['subscription_context']>;

type Creation =
  | { kind: 'created'; session: MandateSession }
  | { kind: 'refused' | 'failed'; message: string }
  /** The partner may have created the SIP without our hearing of it. */
  | { kind: 'unknown' };

/** An event about this SIP, named after its product. */
export function sipEvent(event: 'Confirm' | 'done', { mode, startDate, ...sip }: NewSip) {
  return { eventName: sip.productName && `${sip.productName}_Sip_${event}`, eventData: sip };
}

export function getBottomSheetContent({ productName, mode, amount }: NewSip): {
  header: BreakupHeader;
  tables: BreakupRow[][];
} {
  const sipAmount = formatRupees(amount, { style: 'plain' });
  const frequency = capitalize(mode);
  return {
    header: {
      title: `${capitalize(productName)} SIP Details`,
      subTitle2: `${sipAmount} . ${frequency}`,
      isEditable: true,
    },
    tables: [
      [
        { label: 'SIP Amount', value: sipAmount },
        { label: 'Frequency', value: frequency },
      ],
    ],
  };
}

function readCreationError(error: unknown): Creation {
  if (!isTurnedDown(error)) return { kind: 'unknown' };
  const fallback = 'Something went wrong, unable to create the subscription';
  return { kind: 'failed', message: errorMessage(error, fallback) };
}

/** Never rejects. */
export async function createSip({ planId, amount, startDate }: NewSip): Promise<Creation> {
  try {
    const request = BullionsService.createSubscription({
      planId,
      amount: String(amount),
      startDate,
    });
    if (await takesTooLong(request)) return { kind: 'unknown' };
    const { data: body } = await request;
    return body.subscription_context
      ? { kind: 'created', session: body.subscription_context }
      : { kind: 'refused', message: body.message || 'Unable to create the subscription' };
  } catch (error) {
    logFailure('Create Subscription Error:', error);
    return readCreationError(error);
  }
}
