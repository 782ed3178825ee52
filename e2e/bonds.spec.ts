import { expect, test } from './app';
import { button, INVESTOR, openOffer, orderAndSign, pay } from './offers';

test.beforeEach(async ({ app }) => {
  await app.start(INVESTOR);
});

test('a bond is bought, signed and paid by UPI, and its page shows the order', async ({ page }) => {
  await openOffer(page, 'Deccan');
  await page.getByLabel('Units', { exact: true }).fill('3');
  await orderAndSign(page);

  await pay(page, 'UPI');
  await expect(page.getByText('Your order has been placed successfully!')).toBeVisible();
  await button(page, 'OK').click();

  await expect(page.getByText(/Your order is placed successfully/)).toBeVisible();
  await button(page, /Click here to view details/).click();
  await expect(page.getByText('Payment received')).toBeInViewport();
  await expect(page.getByText('Transaction Id')).toHaveCount(1);
});

test("a bond's payment whose report was lost is reported after a restart", async ({
  page,
  app,
}) => {
  app.allowErrors(/500/);
  await openOffer(page, 'Deccan');
  await orderAndSign(page);
  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  await pay(page, 'UPI');
  await button(page, 'OK').click();
  await expect(button(page, 'Confirm payment')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Your payment is confirmed.')).toBeVisible();
});

test('an app that is ended during a payment invites no second one, and hears of it later', async ({
  page,
  app,
  request,
}) => {
  await openOffer(page, 'Deccan');
  await orderAndSign(page);
  await button(page, 'Pay').click();
  await expect(button(page, 'Let the payment fail')).toBeVisible();
  const [signed] = JSON.parse(await app.device('readStorage', 'journal'));
  const { orderId: order_id, amount } = signed.order;
  await request.post('/partner/razorpay/payments', { data: { order_id, amount } });
  await page.reload();

  await openOffer(page, 'Deccan');
  await expect(page.getByText('Your payment may be on its way')).toBeVisible();
  await expect(page.getByText(/your order is not placed/)).toBeHidden();
  await button(page, 'Invest Now').click();
  await button(page, 'Yes, I did').click();
  await button(page, 'Not now').click();
  await expect(button(page, 'Invest')).toBeHidden();

  await expect(page.getByText('Your payment is confirmed.')).toBeVisible({ timeout: 60_000 });
  await expect(page.getByText(/Your order is placed successfully/)).toBeVisible();
});

test('an order by bank transfer shows where to send the amount, also after a restart', async ({
  page,
}) => {
  await openOffer(page, 'Deccan');
  await orderAndSign(page);
  await page.getByRole('radio', { name: 'NEFT/RTGS' }).click();
  await button(page, 'Pay').click();
  await expect(page.getByText('000405012345')).toBeVisible();
  await page.reload();

  await openOffer(page, 'Deccan');
  await button(page, 'Bank transfer details').click();
  await expect(page.getByText('000405012345')).toBeVisible();
  await button(page, 'Done').click();
  await button(page, /Your order is placed successfully/).click();
  await expect(page.getByText('Transaction Id')).toBeInViewport();
});
