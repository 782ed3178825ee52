import { withoutPersonalData } from './withoutPersonalData';

test('fields that identify a user are removed at every depth', () => {
  const user = {
    name: 'Asha Rao',
    email: 'asha@mail.example',
    phone: 919876543210,
    verified: true,
  };
  expect(
    withoutPersonalData({
      ...user,
      phoneVerified: true,
      productName: 'Gold',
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
    request: { order_id: 'order_1', users: [{ verified: true }] },
  });
});

test.each([
  ['Sent to asha.rao+1@mail.example.', 'Sent to (removed)'],
  ['https://site.example/?to=asha%40mail.example&id=7', 'https://site.example/?to=(removed)&id=7'],
  ['Paid by 9876543210@okbank', 'Paid by (removed)'],
  ['Call +91 98765 43210 or 919876543210', 'Call (removed) or (removed)'],
  ['INE721I01024, order_9876543210, 1735689600, ₹7,00,00,00,000', undefined],
])('%s', (text, result = text) => {
  expect(withoutPersonalData(text)).toBe(result);
});
