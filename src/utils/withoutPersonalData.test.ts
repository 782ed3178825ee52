import { withoutPersonalData } from './withoutPersonalData';

test('fields that identify a user, or let somebody act for them, are removed at every depth', () => {
  const user = {
    name: 'Asha Rao',
    email: 'asha@mail.example',
    phone: 919876543210,
    pan: 'ABCPE1234F',
    accountNumber: '123456789',
    addressDetails: { state: 'Goa' },
    accessToken: 'secret',
    verified: true,
  };
  expect(
    withoutPersonalData({
      ...user,
      phoneVerified: true,
      productName: 'Gold',
      issuer: 'Deccan Finance Ltd',
      userKycData: { bankName: 'A bank' },
      request: {
        order_id: 'order_1',
        customerName: 'Asha Rao',
        customerContactNumber: 9876543210,
        users: [user],
      },
    }),
  ).toEqual({
    verified: true,
    phoneVerified: true,
    productName: 'Gold',
    issuer: 'Deccan Finance Ltd',
    request: { order_id: 'order_1', users: [{ verified: true }] },
  });
});

test.each([
  ['Sent to asha.rao+1@mail.example.', 'Sent to (removed)'],
  ['https://site.example/?to=asha%40mail.example&id=7', 'https://site.example/?to=(removed)&id=7'],
  ['app://bonds?kivo_token=a.b&name=Asha%20R', 'app://bonds?kivo_token=(removed)&name=(removed)'],
  ['Paid by 9876543210@okbank', 'Paid by (removed)'],
  ['Call +91 98765 43210 or 919876543210', 'Call (removed) or (removed)'],
  ['ABCPE1234F has 50100123456789', '(removed) has (removed)'],
  ['No demat IN30051312345678, no card 1234 5678 9012', 'No demat (removed), no card (removed)'],
  ['INE721I01024, IN0020210012, ABCFE2027A, order_9876543210', undefined],
  ['1735689600, 1735689600000, ₹7,00,00,00,000, 0.98765432101234, logo@2x.png', undefined],
])('%s', (text, result = text) => {
  expect(withoutPersonalData(text)).toBe(result);
});
