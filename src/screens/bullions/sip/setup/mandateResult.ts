import { createResult, FAILED, type Result } from '@/components/bullions/orders/result';
import { type SipName, sipNameOf } from '../sipName';

/** The gateway has more statuses than it documents, so only these tell that there is no mandate. */
const NOT_APPROVED = /fail|cancel|reject|declin|expire|drop|error/;

const IN_PROGRESS = /pend|init|process|await/;

/** How the set-up of a SIP has ended. `status` is the gateway's, in lower case. */
export function mandateResult(status: string, sip: SipName): Result {
  const name = sipNameOf(sip);
  if (NOT_APPROVED.test(status)) {
    return createResult(`Your ${name} could not be set up.`, {
      ...FAILED,
      description: 'Your SIP could not be set up.',
    });
  }
  if (IN_PROGRESS.test(status)) {
    return createResult(`Your ${name} starts once your bank has approved the auto-debit.`, {
      status: 'pending',
      title: 'Almost done',
      description: 'Your SIP starts once your bank has approved the auto-debit.',
    });
  }
  return createResult(`Your ${name} has been set up.`, {
    status: 'success',
    title: 'All done!',
    description: 'Your SIP has been set up.',
  });
}
