import { identifyCurrentUserState, type UserFacts } from './identifyCurrentUserState';

const known = { userProfile: { pan: 'BKLPK4821M', email: 'rohit@mail.example' } };
const remarks = [{ type: 'bank', remarks: 'Too old' }];
const approved = { obUserApproved: true };
const paid = { ...approved, obOrderAttempted: true, obPaymentDone: true };

test.each<[string, UserFacts]>([
  ['NEW', { userProfile: { pan: ' ', email: 'rohit@mail.example' }, transactionState: paid }],
  ['NEW', { ...known, onboardingState: { obUserApproved: true }, transactionState: paid }],
  ['', { userProfile: { pan: 'BKLPK4821M' }, userKycData: { email: 'rohit@mail.example' } }],
  ['PENDING', { ...known, onboardingState: {}, transactionState: { obUserApproved: false } }],
  [
    'DOC_ERROR',
    { ...known, transactionState: { obOrderApproved: true }, adminRejectRemarks: remarks },
  ],
  [
    'ORDER_REJECTED',
    { ...known, transactionState: { ...paid, obOrderApproved: true, obOrderRejected: true } },
  ],
  ['ORDER_APPROVED', { ...known, transactionState: { ...paid, obOrderApproved: true } }],
  ['ORDER_PENDING', { ...known, transactionState: paid, adminRejectRemarks: remarks }],
  ['ORDER_ATTEMPT', { ...known, transactionState: { ...paid, obPaymentDone: false } }],
  ['USER_ONBOARDED', { ...known, transactionState: { ...approved, obUserNotInvested: true } }],
  ['', { ...known, transactionState: approved }],
])('"%s" is the state for %j', (state, facts) => {
  expect(identifyCurrentUserState(facts)).toBe(state);
});
