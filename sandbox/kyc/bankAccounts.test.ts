import { newSandbox } from '../state';
import {
  addAccount,
  askExchange,
  type BankAccount,
  dropPenny,
  exchangeAnswer,
} from './bankAccounts';
import { kycOf } from './record';
import { handIn } from './review';

const ACCOUNT = {
  ...{ accountNumber: '123456789012', ifscCode: 'HDFC0001234', nameInBank: 'S QURESHI' },
  accountType: 'Savings Account',
};

/** The seeded user whose bank statement was rejected. */
function findSana() {
  const person = newSandbox().people.find(({ name }) => name === 'Sana Qureshi');
  if (!person) throw new Error('Sana is gone');
  return person;
}

test.each<[string, Partial<BankAccount>, string, string]>([
  ['is hers', {}, 'verified', 'verified'],
  ['is unknown', { accountNumber: '123456780404' }, 'unknown', 'verification failed'],
  ['is too short', { accountNumber: '12345678' }, 'unknown', 'verification failed'],
  ['has another holder', { nameInBank: 'Sara Khan' }, 'unknown', 'verification failed'],
  ['is an NRE account, which is not linked', { accountNumber: '123456780303' }, 'nre', 'verified'],
])('penny drop to an account that %s', (_, changes, result, status) => {
  const sana = findSana();
  expect(dropPenny(sana, { ...ACCOUNT, ...changes })).toBe(result);
  expect(kycOf(sana).details.bankVerified).toEqual({ status });
});

test('a verified account replaces the rejected statement', () => {
  const sana = findSana();
  expect(handIn(kycOf(sana))).toContain('rejected');
  dropPenny(sana, ACCOUNT);
  expect(handIn(kycOf(sana))).toBeUndefined();
});

test('an account is added once the exchange has verified it', () => {
  const sana = findSana();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const id = askExchange(sana, ACCOUNT);
  const unknown = askExchange(sana, { ...ACCOUNT, accountNumber: '123456780404' });
  expect(exchangeAnswer(sana, id)).toBe('pending');
  expect(addAccount(sana, ACCOUNT)).toContain('not been verified');
  now.mockReturnValue(10_000);
  expect([id, unknown].map((requestId) => exchangeAnswer(sana, requestId))).toEqual([
    'active',
    'failed',
  ]);
  expect(addAccount(sana, ACCOUNT)).toBeUndefined();
  now.mockRestore();
  expect(kycOf(sana).details).toMatchObject(ACCOUNT);
});
