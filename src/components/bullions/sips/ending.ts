import type { PartnerId } from '@/api/bullionRecords';
import type { Progress, Restart } from '@/services/journal/createJournal';
import { createResult, FAILED, type Result } from '../orders/result';
import { type SipName, sipNameOf } from './sipName';

type Stage =
  /** Its request is running. */
  | 'ending'
  /** The response is late or lost, so the partner's list has to say whether the SIP has ended. */
  | 'checking'
  /** That is final. The partner's list may take a while to show it. */
  | 'stopped'
  | 'ended';

/** The end of a SIP, as its user has asked for it. */
export interface SipEnding extends Progress, SipName {
  stage: Stage;
  subscriptionId: PartnerId;
  /** The user has other SIPs in the same metal. */
  hasOthers: boolean;
  /** One of them may have ended, or another may start. */
  areOthersUncertain?: boolean;
  /** An earlier request may have ended it, and a second one would be refused. */
  isRepeated?: boolean;
  untold?: Result;
}

export type EndingEvent =
  | { type: 'stopped' }
  | { type: 'refused'; reason?: string }
  /** The response takes long, or is lost. */
  | { type: 'late' }
  /** The user has signed out. */
  | { type: 'left' }
  /** What the partner's list says. By the time it is overdue, the list would show the end. */
  | { type: 'listed'; hasStopped: boolean; isOverdue: boolean }
  /** The user asks for it again. */
  | { type: 'repeat' };

function describeEnd(sip: SipEnding): string {
  const { productName, hasOthers, areOthersUncertain } = sip;
  const text = `Your ${sipNameOf(sip)} has ended.`;
  if (areOthersUncertain) return text;
  return hasOthers
    ? `${text} No other ${productName.toLowerCase()} SIP is affected.`
    : `You will no longer be auto-investing in ${productName}.`;
}

const stoppedResult = (sip: SipEnding): Result =>
  createResult(`Your ${sipNameOf(sip)} has been stopped.`, {
    status: 'success',
    title: `Your ${sip.planName} SIP has been stopped`,
    description: describeEnd(sip),
  });

const refusedResult = (sip: SipEnding, reason?: string): Result =>
  createResult(`Unable to cancel your ${sipNameOf(sip)}`, {
    ...FAILED,
    description: reason || `Unable to cancel your ${sip.planName} SIP`,
  });

function unconfirmedResult(sip: SipEnding): Result {
  const description = `We could not confirm the end of your ${sipNameOf(sip)} yet. We keep checking, and will tell you.`;
  return createResult(description, {
    status: 'pending',
    title: `Your ${sip.planName} SIP may have been stopped`,
    description,
  });
}

function stillActiveResult(sip: SipEnding): Result {
  const description = `Your ${sipNameOf(sip)} is still active. Please end it again.`;
  return createResult(description, { ...FAILED, description });
}

/** What an event makes of it. One that comes too late changes nothing. */
export function nextEnding(ending: SipEnding, event: EndingEvent | Restart): SipEnding | undefined {
  const { stage } = ending;
  const isOpen = stage === 'ending' || stage === 'checking';
  switch (event.type) {
    case 'stopped':
      return isOpen ? { ...ending, stage: 'stopped', untold: stoppedResult(ending) } : ending;
    case 'refused':
      if (!isOpen) return ending;
      if (ending.isRepeated) {
        return { ...ending, stage: 'checking', untold: unconfirmedResult(ending) };
      }
      return { ...ending, stage: 'ended', untold: refusedResult(ending, event.reason) };
    case 'late':
      if (stage !== 'ending') return ending;
      return { ...ending, stage: 'checking', untold: unconfirmedResult(ending) };
    case 'left':
    case 'restart':
      return stage === 'ending' ? { ...ending, stage: 'checking' } : ending;
    case 'listed':
      if (event.hasStopped) {
        return {
          ...ending,
          stage: 'ended',
          untold: isOpen ? stoppedResult(ending) : ending.untold,
        };
      }
      if (stage !== 'checking' || !event.isOverdue) return ending;
      return { ...ending, stage: 'ended', untold: stillActiveResult(ending) };
    case 'repeat':
      return stage === 'checking' ? undefined : ending;
  }
}
