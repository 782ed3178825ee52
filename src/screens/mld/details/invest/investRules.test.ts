import type { AssetRecord } from '@/api/bondRecords';
import type { UserStateName } from '@/constants/userStates';
import { isInvestButtonDisabled, offerOf } from './investRules';

const live = { product: 'm', category: 'live', isTxnAllowed: true, enableInvestButton: true };

test.each<[string, UserStateName | '', Partial<AssetRecord>, number, boolean]>([
  ['a valid order', 'ORDER_PENDING', {}, 1, false],
  ['no units', 'USER_ONBOARDED', {}, 0, true],
  ['a closed debenture', 'USER_ONBOARDED', { isTxnAllowed: false }, 1, true],
  ['a hidden button', 'USER_ONBOARDED', { enableInvestButton: undefined }, 1, true],
  ['a KYC under review', 'PENDING', {}, 1, true],
  ['a KYC to redo, whatever the order', 'DOC_ERROR', { isTxnAllowed: false }, 0, false],
  ['an upcoming debenture, even for the KYC', 'NEW', { category: 'upcoming' }, 1, true],
])('the invest button for %s', (_, state, changes, units, isDisabled) => {
  expect(isInvestButtonDisabled(state, { ...live, ...changes }, units)).toBe(isDisabled);
});

const benefits = {
  discountForReferal: 350,
  perTxnRefereralBenefitLimit: 0.0035,
  perTxnRefereralSpecialBenefitLimit: 0.007,
};

test.each([
  [{}, '0.35% returns', undefined],
  [{ isSpecialBenefitUser: true, specialBenefitExpiringInDays: 0 }, '0.7% returns', 'today'],
  [{ specialBenefitExpiringInDays: 3 }, '0.35% returns', 'in 3 days'],
])('the offer with %j', (changes, info, expiry) => {
  expect(offerOf('NEW', { ...benefits, ...changes })).toEqual({
    value: '₹ 350',
    info: expect.stringContaining(info),
    expiry: expiry && `Benefit expiring ${expiry}`,
  });
});

test('without a discount, only a new user is shown an offer', () => {
  expect(offerOf('NEW', { discountForReferal: 0 })).toEqual({ value: 'up to 0.5 %' });
  expect(offerOf('USER_ONBOARDED', undefined)).toBeUndefined();
});
