import type { Session } from '@/http/session';

type Verification =
  | { step: 'editing' }
  | { step: 'verifying' }
  | { step: 'wrongCode'; text: string }
  | { step: 'verified'; session?: Session };

type VerificationEvent =
  | { type: 'codeChanged' | 'requestStarted' | 'requestEnded' }
  | { type: 'rejected'; text: string }
  | { type: 'accepted'; session?: Session };

export function verificationReducer(state: Verification, event: VerificationEvent): Verification {
  // Terminal state: a late SMS or response must not close the success sheet, which navigates home.
  if (state.step === 'verified') return state;
  switch (event.type) {
    case 'codeChanged':
      return state.step === 'wrongCode' ? { step: 'editing' } : state;
    case 'requestStarted':
      return { step: 'verifying' };
    case 'requestEnded':
      return state.step === 'verifying' ? { step: 'editing' } : state;
    case 'rejected':
      return { step: 'wrongCode', text: event.text };
    case 'accepted':
      return { step: 'verified', session: event.session };
  }
}
