import type { Result } from '@/components/bullions/orders/tellResult';

/** The gateway has more statuses than it documents, so only these tell that there is no mandate. */
const NOT_APPROVED = /fail|cancel|reject|declin|expire|drop|error/;

const IN_PROGRESS = /pend|init|process|await/;

/** How the set-up of a SIP has ended. `status` is the gateway's, in lower case. */
export function mandateResult(status: string): Result {
  if (NOT_APPROVED.test(status)) {
    return {
      status: 'failed',
      title: 'Something went wrong...',
      description: 'Your SIP could not be set up.',
      cta: 'Got it',
    };
  }
  if (IN_PROGRESS.test(status)) {
    return {
      status: 'pending',
      title: 'Almost done',
      description: 'Your SIP starts once your bank has approved the auto-debit.',
      cta: 'Got it',
    };
  }
  return {
    status: 'success',
    title: 'All done!',
    description: 'Your SIP has been set up.',
    cta: 'Got it',
  };
}
