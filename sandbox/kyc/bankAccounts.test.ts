/*
 * Exercises the two ways to get a bank account accepted, the immediate penny drop and the delayed
 * verification by the exchange, and their effect on the KYC record. Each test fetches its user
 * from a new sandbox, then compares the returned results with what `kycOf` holds afterwards.
 */
import { newSandbox } from '../state';
import {
  addAccount,
  type BankAccount,
  pennyDrop,
  startVerification,
  verificationStatus,
} from './bankAccounts';
import { kycOf } from './record';
import { submitForReview } from './review';

/**
 * The holder check needs just one word in common, whatever its case, so an initial with a surname
 * can pass.
 */
const ACCOUNT = {
  ...{ accountNumber: '123456789012', ifscCode: 'HDFC0001234', nameInBank: 'S QURESHI' },
  accountType: 'Savings Account',
};

const IN_REVIEW = 'verification under process';

/** The seeded user whose bank statement was rejected. */
function findSana() {
  const person = newSandbox().people.find(({ name }) => name === 'Sana Qureshi');
  if (!person) throw new Error('Sana is gone');
  return person;
}

// Columns: title, changes to `ACCOUNT`, result of the penny drop, and the status stored
// afterwards. A failed account is still linked, with a failed status; an NRE account isn't, so the
// earlier status stays.
test.each<[string, Partial<BankAccount>, string, string]>([
  ['is hers', {}, 'verified', 'verified'],
  ['is unknown', { accountNumber: '123456780404' }, 'unknown', 'verification failed'],
  ['is too short', { accountNumber: '12345678' }, 'unknown', 'verification failed'],
  ['has another holder', { nameInBank: 'Sara Khan' }, 'unknown', 'verification failed'],
  ['is an NRE account, which is not linked', { accountNumber: '123456780303' }, 'nre', IN_REVIEW],
])('penny drop to an account that %s', (_, changes, result, status) => {
  const sana = findSana();
  expect(pennyDrop(sana, { ...ACCOUNT, ...changes })).toBe(result);
  expect(kycOf(sana).details.bankVerified).toEqual({ status });
});

test('a verified account replaces the rejected statement', () => {
  const sana = findSana();
  expect(submitForReview(kycOf(sana))).toContain('rejected');
  // Linking a verified account discards the `bank` document and its remarks, which lifts the
  // refusal.
  pennyDrop(sana, ACCOUNT);
  expect(submitForReview(kycOf(sana))).toBeUndefined();
});

test('an account is added once the exchange has verified it', () => {
  const sana = findSana();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const id = startVerification(sana, ACCOUNT);
  const unknown = startVerification(sana, { ...ACCOUNT, accountNumber: '123456780404' });
  expect(verificationStatus(sana, id)).toBe('pending');
  expect(addAccount(sana, ACCOUNT)).toContain('not been verified');
  // Both requests were made at 0, so 10,000 ms is past the 6,000 ms that verification takes.
  now.mockReturnValue(10_000);
  expect([id, unknown].map((requestId) => verificationStatus(sana, requestId))).toEqual([
    'active',
    'failed',
  ]);
  expect(addAccount(sana, ACCOUNT)).toBeUndefined();
  now.mockRestore();
  expect(kycOf(sana).details).toMatchObject(ACCOUNT);
});
