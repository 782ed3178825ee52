import { expect, test } from './app';
import { button, INVESTOR, openOffer, orderAndSign, pay } from './offers';

test.beforeEach(async ({ page, app }) => {
  await page.goto('/');
  await app.signIn(INVESTOR);
  await page.reload();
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
