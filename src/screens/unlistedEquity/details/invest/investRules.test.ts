import { amountRows, investBoxContent, lowestRate, settlementText } from './investRules';

test.each([
  ['live', true, '', 'form'],
  ['live', false, 'USER_ONBOARDED', 'comingSoon'],
  ['upcoming', false, 'NEW', 'form'],
  ['historical', undefined, 'PENDING', 'form'],
  ['live', undefined, 'ORDER_PENDING', undefined],
  ['', true, 'NEW', undefined],
] as const)('a "%s" share, available: %s, shows a "%s" user: %s', (category, open, user, box) => {
  expect(investBoxContent(category, open, user)).toBe(box);
});

test.each([
  [{ estimatedSettlementDate: '01/05/2027', settlementDays: { value: 2 } }, '05 Jan 2027'],
  [{ estimatedSettlementDate: 'soon', settlementDays: { value: 2 } }, 'T+2'],
  [{ settlementDays: {} }, '--'],
])('%j settles on %s', (asset, text) => {
  expect(settlementText(asset)).toBe(text);
});

test('the lowest rate may be in any row of the ladder, and rows without one are skipped', () => {
  const priceLadder = [
    [1, 9, 0, 840],
    [10, 49, 0.03, 815],
    [50, 99, 0.05],
    [100, 199, 0.02, 823],
  ];
  expect(lowestRate({ benefits: { staggeredPrice: { priceLadder } } })).toBe(815);
  expect(lowestRate({ benefits: { staggeredPrice: { priceLadder: [] } } })).toBeUndefined();
});

test('benefits get a row only when they are worth something', () => {
  const texts = (discountAmount: number, cashBackToReferralOnFirstTxn: number) =>
    amountRows({
      amount: 100000,
      benefits: {
        total: { discountPerc: 0.25, discountAmount, withBenefitAmount: 100000 - discountAmount },
        referralBenefits: { cashBackToReferralOnFirstTxn },
      },
    }).map(({ label, value }) => `${label}: ${value}`);

  expect(texts(0, 0)).toEqual([
    'Investment Amount: ₹1,00,000',
    'Total Investment Amount: ₹1,00,000',
  ]);
  expect(texts(250, 200)).toEqual([
    'Investment Amount: ₹1,00,000',
    'Offer Benefit (0.25%): - ₹250',
    'Total Investment Amount: ₹99,750',
    'Cash Back: ₹200',
  ]);
});
