import type { Message } from '@/services/journal/createTeller';
import { createResult, FAILED, type Result } from '../orders/result';
import { type SipName, sipNameOf } from './sipName';

export const approvedResult = (sip: SipName): Result =>
  createResult(`Your ${sipNameOf(sip)} has been set up.`, {
    status: 'success',
    title: 'All done!',
    description: 'Your SIP has been set up.',
  });

export const pendingResult = (sip: SipName): Result =>
  createResult(`Your ${sipNameOf(sip)} starts once your bank has approved the auto-debit.`, {
    status: 'pending',
    title: 'Almost done',
    description: 'Your SIP starts once your bank has approved the auto-debit.',
  });

export const refusedResult = (sip: SipName): Result =>
  createResult(`Your ${sipNameOf(sip)} could not be set up.`, {
    ...FAILED,
    description: 'Your SIP could not be set up.',
  });

/** The partner may have created the SIP without our hearing of it. */
export const unconfirmedMessage = (sip: SipName): Message => ({
  type: 'error',
  text: `We could not confirm your ${sipNameOf(sip)}, but it may have been set up. We keep checking, and will tell you.`,
});

export const notSetUpMessage = (sip: SipName): Message => ({
  type: 'error',
  text: `Your ${sipNameOf(sip)} has not been set up, since its auto-debit was not approved.`,
});
