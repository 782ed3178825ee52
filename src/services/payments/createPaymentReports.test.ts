import { watchSignOut } from '@/http/signOutWatch';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { wipeDevice } from '../session/endSession';
import { createPaymentReports } from './createPaymentReports';

const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

test('a payment outlasts a sign-out and a restart, and is sent only for its own user', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const post = jest.fn().mockRejectedValue(new Error('The session has expired'));
  const startApp = () =>
    createPaymentReports<object>({ storageKey: 'unreportedTestPayments', logText: '', post });
  store.dispatch(setSession({ userId: 'payer' }));
  await startApp().report(
    { userId: 'payer', orderId: 'O1', receipt },
    { hasSignedOut: watchSignOut(), onResult() {} },
  );
  await wipeDevice();

  post.mockClear();
  store.dispatch(setSession({ userId: 'another user' }));
  await startApp().resume();
  expect(post).not.toHaveBeenCalled();

  store.dispatch(setSession({ userId: 'payer' }));
  await startApp().resume();
  expect(post.mock.calls).toEqual([[expect.anything(), { platform: 'app', ...receipt }]]);
});
