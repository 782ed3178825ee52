import type { PartnerId } from '@/api/bullionRecords';
import { noteUnknownWord } from '@/platform/unknownWord';
import { DAY_MS, type Progress, type Restart } from '@/services/journal/createJournal';
import type { Message } from '@/services/journal/createTeller';
import { APPROVAL_MS } from '@/services/payments/payment';
import { isRefusedStatus, isUnfinishedStatus } from '../gatewayWords';
import type { Result } from '../orders/result';
import {
  approvedResult,
  notSetUpMessage,
  pendingResult,
  refusedResult,
  unconfirmedMessage,
} from './setupResults';
import type { SipName } from './sipName';

type Stage =
  /** The partner has been asked to create the SIP. */
  | 'creating'
  /** At the gateway's checkout, where the user approves the debits. */
  | 'approving'
  /** The checkout has closed or never opened. The partner will list the SIP if it was approved. */
  | 'checking'
  /** That is final. The partner's list may take a while to show it. */
  | 'approved'
  | 'ended';

/** All that is known of the set-up of a SIP. */
export interface SipSetup extends Progress, SipName {
  stage: Stage;
  productId: PartnerId;
  planId: PartnerId;
  /** Of the second instalment, "DD-MM-YYYY". A daily SIP has none. */
  startDate?: string;
  /** The SIPs that the user had before. */
  knownIds: readonly PartnerId[];
  /** Absent until the partner has created it, or if its response was lost. */
  subscriptionId?: PartnerId;
  /** Since when the checkout is over. */
  closedAt?: number;
  /**
   * How the checkout has ended: the user has left it, the bank has yet to approve the debits, or they
   * were refused. Absent if it was cut off.
   */
  checkout?: 'closed' | 'pending' | 'refused';
  /** What the gateway has said, in lower case. */
  gatewayStatus?: string;
  untold?: Message | Result;
}

export type SetupEvent =
  | { type: 'created'; subscriptionId: PartnerId }
  | { type: 'notCreated' }
  /** The partner's response is late or lost. */
  | { type: 'creationLost' }
  /** The page has gone, and the checkout with it. */
  | { type: 'left' }
  | { type: 'closed' }
  /** The gateway has returned, with its status in lower case. */
  | { type: 'returned'; status: string }
  /** What the partner's list says of the SIP, in lower case. Absent if it isn't listed. */
  | { type: 'listed'; status?: string }
  /** The user starts another SIP, and knows that both may run. */
  | { type: 'replace' };

/** The words that approve the debits. */
const APPROVED = /^(success(ful)?|active|approved|authori[sz]ed|completed?|processed|paid)$/;

/** No bank takes longer to approve the debits. */
const BANK_MS = 7 * DAY_MS;

/** What an event makes of a set-up. An approval counts whenever it comes. */
export function nextSetup(
  setup: SipSetup,
  event: SetupEvent | Restart,
  now = Date.now(),
): SipSetup | undefined {
  const { stage, subscriptionId } = setup;
  const isOpen = stage === 'creating' || stage === 'approving';
  const isLost = stage === 'checking' && subscriptionId === undefined;
  if (stage === 'ended') return setup;
  switch (event.type) {
    case 'created':
      if (stage === 'creating') {
        return { ...setup, stage: 'approving', subscriptionId: event.subscriptionId };
      }
      // Too late: nobody has seen its checkout.
      return isLost ? { ...setup, stage: 'ended', untold: notSetUpMessage(setup) } : setup;
    case 'notCreated':
      if (stage === 'creating') return undefined; // the page says why
      return isLost ? { ...setup, stage: 'ended', untold: refusedResult(setup) } : setup;
    case 'creationLost':
      if (stage !== 'creating') return setup;
      return { ...setup, stage: 'checking', closedAt: now, untold: unconfirmedMessage(setup) };
    case 'left':
    case 'restart':
      return isOpen ? { ...setup, stage: 'checking', closedAt: now } : setup;
    case 'closed':
      if (stage !== 'approving') return setup;
      return { ...setup, stage: 'checking', checkout: 'closed', closedAt: now };
    case 'returned':
      return stage === 'approved' ? setup : readGateway(setup, event.status, now);
    case 'listed':
      return readList(setup, event.status ?? '', now);
    case 'replace':
      if (stage !== 'checking') return setup;
      return isLost ? undefined : { ...setup, checkout: 'refused' };
  }
}

function readGateway(setup: SipSetup, status: string, now: number): SipSetup {
  const known = { ...setup, gatewayStatus: status, closedAt: now };
  if (isRefusedStatus(status)) {
    return { ...known, stage: 'checking', checkout: 'refused', untold: refusedResult(setup) };
  }
  if (APPROVED.test(status)) {
    return { ...known, stage: 'approved', untold: approvedResult(setup) };
  }
  if (status && !isUnfinishedStatus(status)) noteUnknownWord('SIP mandate', status);
  return { ...known, stage: 'checking', checkout: 'pending', untold: pendingResult(setup) };
}

function readList(setup: SipSetup, status: string, now: number): SipSetup {
  const { stage, checkout, closedAt = now, untold } = setup;
  const end = (news: SipSetup['untold']): SipSetup => ({ ...setup, stage: 'ended', untold: news });
  if (status === 'active' || status === 'paused') {
    return end(stage === 'approved' ? untold : approvedResult(setup));
  }
  const age = Math.abs(now - closedAt);
  if (stage === 'approved') {
    if (status === 'cancelled') return end(untold);
    if (age < APPROVAL_MS) return setup; // the list is late, or speaks of an earlier try
    if (isRefusedStatus(status)) return end(refusedResult(setup));
    // The bank has yet to approve the debits, or the gateway's word was no approval. The plan is free
    // again, after a question.
    const news = isUnfinishedStatus(status) ? pendingResult(setup) : unconfirmedMessage(setup);
    return { ...setup, stage: 'checking', checkout: 'pending', untold: news };
  }
  if (stage !== 'checking') return setup; // a refused try can be followed by another in the checkout
  if (checkout === 'pending') {
    return isRefusedStatus(status) || age >= BANK_MS ? end(refusedResult(setup)) : setup;
  }
  if (age < APPROVAL_MS) return setup;
  // Who has closed the checkout, or was refused there, knows already.
  return end(checkout ? untold : notSetUpMessage(setup));
}
