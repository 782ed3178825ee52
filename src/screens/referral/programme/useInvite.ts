import { useRef, useState } from 'react';
import { EMAIL_REGEX } from '@/constants/patterns';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { text } from '@/utils/schema';
import { logReferralEvent } from './logReferralEvent';
import type { Programme } from './programmes';

export const INVITE_FAILED = 'Somthing went wrong';

export interface InviteAnswer {
  isInvited: boolean;
  /** The server's reason for a refusal. */
  message?: string;
}

/** A failed request shows a toast and resolves with nothing. */
async function sendInvite(
  { refer, inviteEvent }: Programme,
  invitation: { refCode: string; friendEmail: string },
): Promise<InviteAnswer | undefined> {
  try {
    const { success = false, message } = (await refer(invitation)).data;
    if (success) logReferralEvent(inviteEvent, invitation);
    return { isInvited: success, message: text(message) };
  } catch (error) {
    if (isCancelled(error)) return undefined;
    logError('POST Refer (Error):', error);
    showToast('error', errorMessage(error, INVITE_FAILED));
    return undefined;
  }
}

interface Options {
  refCode: string;
  /** Also called for an invitation that outlives the form. */
  onInvited(): void;
  /** `answer` is absent after a failed request. */
  onAnswer(answer: InviteAnswer | undefined, friendEmail: string): void;
}

/** The address of a friend, and its invitation. Without a referral code nothing is sent. */
export function useInvite(programme: Programme, { refCode, onInvited, onAnswer }: Options) {
  const [email, setEmail] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const sending = useRef('');

  async function invite() {
    const isValid = EMAIL_REGEX.test(email);
    setIsInvalid(!isValid);
    // The second press of a double tap would be refused, as the friend is already invited.
    if (!isValid || refCode === '' || email === sending.current) return;
    sending.current = email;
    const answer = await sendInvite(programme, { refCode, friendEmail: email });
    if (email === sending.current) sending.current = '';
    if (answer?.isInvited) {
      onInvited();
      // Another address may have been typed meanwhile.
      setEmail((current) => (current === email ? '' : current));
    }
    onAnswer(answer, email);
  }

  return { email, setEmail, isInvalid, setIsInvalid, invite };
}
