import { BullionsService } from '@/api/BullionsService';
import type { BullionSubscriptionSession, PartnerId } from '@/api/bullionRecords';
import type { SetupEvent } from '@/components/bullions/sips/setup';
import { setups } from '@/components/bullions/sips/setups';
import type { SipName } from '@/components/bullions/sips/sipName';
import { errorMessage, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import { formatRupees } from '@/utils/money';
import { takesTooLong } from '@/utils/takesTooLong';
import { capitalize } from '@/utils/text';
import type { BreakupHeader } from '../../parts/PaymentBreakupBottomSheet';
import type { BreakupRow } from '../../parts/PriceBreakUpTable';
import type { SipMode } from '../sipMode';

/** What the user has entered, as the confirmation sheet shows it and the partner receives it. */
export interface NewSip extends SipName {
  productId: PartnerId;
  productCode: string;
  planId: PartnerId;
  mode: SipMode;
  /** Of the second instalment, "DD-MM-YYYY". A daily SIP has none. */
  startDate?: string;
}

/** The gateway session in which the user approves the debits. */
export type MandateSession = NonNullable<BullionSubscriptionSession['subscription_context']>;

export type Creation =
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

async function send({ planId, amount, startDate }: NewSip): Promise<Creation> {
  try {
    const { data: body } = await BullionsService.createSubscription({
      planId,
      amount: String(amount),
      startDate,
    });
    return body.subscription_context
      ? { kind: 'created', session: body.subscription_context }
      : { kind: 'refused', message: body.message || 'Unable to create the subscription' };
  } catch (error) {
    logFailure('Create Subscription Error:', error);
    return readCreationError(error);
  }
}

function toEvent(creation: Creation): SetupEvent {
  switch (creation.kind) {
    case 'created':
      return { type: 'created', subscriptionId: creation.session.subscription_id };
    case 'unknown':
      return { type: 'creationLost' };
    default:
      return { type: 'notCreated' };
  }
}

/** Has the partner create a SIP, and writes down what has become of it. Never rejects. */
export async function createSip(setupId: string, sip: NewSip): Promise<Creation> {
  const hasSignedOut = watchSignOut();
  const response = send(sip).then(async (creation) => {
    await setups.receive(setupId, hasSignedOut() ? { type: 'left' } : toEvent(creation));
    return creation;
  });
  if (!(await takesTooLong(response))) return response;
  await setups.receive(setupId, { type: 'creationLost' });
  return { kind: 'unknown' };
}
