/*
 * Checks the user state record through the app's own service against a running sandbox. Each case
 * signs in as a seeded user whose KYC and orders lead to a different next step or card, so the
 * expectations depend on that seed data.
 */
import { UserService } from '@/api/UserService';
import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';

const sandbox = startSandbox();

async function fetchStateAs(phone: string, currentAction?: string) {
  const session = await sandbox.control('sign-in', { phone });
  // The service call names no user, so the stored session decides whose record comes back. It must
  // be written before the request.
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
  return (await UserService.getCurrentUserState({ currentAction })).data.data ?? {};
}

test.each([
  ['has just signed up', '9000000001', 'signup', 'Profile', /^Complete your KYC\n/],
  ['has given a PAN', '9000000002', 'panTxt', 'Profile', /^Continue your KYC\n.*address/],
  ['has to correct a document', '9000000007', 'demat', 'Profile', /\nThe bank statement is older/],
  ['may invest', '9000000005', 'kyc', 'HomeScreen', /ready to invest\n/],
  ['has not paid an order yet', '9000000003', 'kyc', undefined, undefined],
  ['has invested', '9000000004', 'kyc', undefined, undefined],
])('the next step for a user who %s', async (_, phone, state, screen, message) => {
  const record = await fetchStateAs(phone);
  expect(record.state).toBe(state);
  expect(record.action?.app?.screen).toBe(screen);
  // Without an expected pattern, the message must be absent, not just different.
  if (message) expect(record.msg).toMatch(message);
  else expect(record.msg).toBeUndefined();
});

test('after a first purchase, other available shares are suggested', async () => {
  const { nextAction, stockData } = await fetchStateAs('9000000005', 'paymentSuccess');
  expect(nextAction?.showCard).toBe('productCard');
  // The card takes at most three shares. `stockData` is the first share that the user doesn't own
  // yet, so it must be among them.
  expect(nextAction?.txnData).toHaveLength(3);
  expect(nextAction?.txnData).toContainEqual(stockData);
  // This user already has one settled purchase, which moves the card on to referrals.
  expect((await fetchStateAs('9000000004', 'paymentSuccess')).nextAction?.showCard).toBe(
    'referralCard',
  );
});

test('a typed address is followed by its documents, not yet by the bank account', async () => {
  await fetchStateAs('9000000002');
  await UserService.updateThirdPartyData({
    addressDetails: { address: '4 Hill Road', pincode: '400050' },
  });
  // Signing in again keeps the saved address. The message names the first missing item, so the PAN
  // copy comes up although the address was given later.
  expect((await fetchStateAs('9000000002')).msg).toMatch(/Next: your PAN card copy$/);
});
