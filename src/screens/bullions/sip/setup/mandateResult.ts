import type { Result } from '@/components/bullions/useResult';

/** The gateway has more statuses than it documents, so only these tell that there is no mandate. */
const NOT_APPROVED = /fail|cancel|reject|declin|expire|drop|error/;

/** How the set-up of a SIP has ended. `status` is the gateway's, in lower case. */
export const mandateResult = (status: string): Result =>
  NOT_APPROVED.test(status)
    ? {
        status: 'failed',
        title: 'Something went wrong...',
        description: 'Your SIP could not be set up.',
        cta: 'Got it',
      }
    : {
        status: 'success',
        title: 'All done!',
        description: 'Your SIP has been set up.',
        cta: 'Got it',
      };
