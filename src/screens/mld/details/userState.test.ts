import type { UserFacts } from '@/api/identifyCurrentUserState';
import { getCurrentUserState } from './userState';

const known = { userKycData: { pan: 'ABCPD1234E', email: 'a@mail.example' } };
const remarks = { adminRejectRemarks: [{ remarks: 'Blurred' }] };
const approved = (passed: object) => ({
  ...known,
  transactionState: { obUserApproved: true, ...passed },
});
const paid = (passed: object) =>
  approved({ obOrderAttempted: true, obPaymentDone: true, ...passed });

test.each<[string, UserFacts, string]>([
  ['nothing stored', {}, 'NEW'],
  ['a blank e-mail address', { userKycData: { pan: 'ABCPD1234E', email: ' ' } }, 'NEW'],
  [
    'the PAN and the e-mail address in different records',
    { userProfile: { pan: 'ABCPD1234E' }, userKycData: { email: 'a@mail.example' } },
    'PENDING',
  ],
  ['missing documents, even if approved', { ...approved({}), onboardingState: {} }, 'NEW'],
  ['no checkpoints', known, 'PENDING'],
  ['no checkpoints, but remarks', { ...known, ...remarks }, 'DOC_ERROR'],
  ['an approval after remarks', { ...approved({}), ...remarks }, 'USER_ONBOARDED'],
  ['an unpaid order', approved({ obOrderAttempted: true, obOrderRejected: true }), 'ORDER_ATTEMPT'],
  ['a paid order', paid({}), 'ORDER_PENDING'],
  ['an approved order', paid({ obOrderApproved: true }), 'ORDER_APPROVED'],
  ['both verdicts', paid({ obOrderApproved: true, obOrderRejected: true }), 'ORDER_REJECTED'],
])('the state with %s', (_, facts, state) => {
  expect(getCurrentUserState(facts)).toBe(state);
});
