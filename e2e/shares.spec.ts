import type { Page, Route } from '@playwright/test';
import { expect, test } from './app';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

async function sign(page: Page) {
  await button(page, 'Proceed to Digio').click();
  const signing = page.frameLocator('iframe[title="Documents to sign"]');
  await signing.getByRole('button', { name: 'Sign', exact: true }).click();
}

test('a share is bought, signed and paid by UPI, and shows among its orders', async ({
  page,
  app,
}) => {
  await app.start('9000000003');
  await page.getByRole('tab', { name: 'Shares' }).click();
  await button(page, 'View details of Kelvara Commodity Exchange').click();

  await page.getByLabel('Units', { exact: true }).fill('20');
  await expect(page.getByText('₹23,600')).toHaveCount(2);
  await button(page, 'Invest now').click();
  await button(page, 'Cancel all').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Invest now' }).click();
  await sign(page);

  await expect(page.getByRole('radio', { name: 'UPI' })).toBeChecked();
  await button(page, 'Pay Now').click();
  const failureReport = page.waitForResponse(/pg\/callback/);
  await button(page, 'Close').click(); // the checkout; the order can still be paid
  await failureReport;
  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  app.allowErrors(/500|RazorPay Payment \(error\): closed/);
  await button(page, 'Pay Now').click();
  await button(page, 'Pay').click();
  await button(page, 'OK').click();
  await expect(page.getByRole('alert').getByText('Your payment has been made')).toBeVisible();
  await button(page, 'Confirm payment').click();

  await page.getByRole('dialog', { name: 'Order placed' }).getByLabel('Close').click();
  await expect(button(page, /^Status: (Payment Received|Order Processed)$/)).toBeAttached();
  await expect(page.getByText('₹23,600')).toHaveCount(3);
});

test('a risky share is bought by bank transfer, after consent and a second thought', async ({
  page,
  app,
}) => {
  await page.clock.install();
  await app.start('9000000004');
  await button(page, /Tarvika/).click();

  await expect(button(page, 'Invest now')).toBeEnabled();
  await page.goBack();
  await button(page, 'No').click();
  await button(page, 'Invest now').click();
  await button(page, 'Continue').click();
  await sign(page);

  await page.getByRole('radio', { name: 'NEFT/RTGS' }).click();
  await button(page, 'Pay Now').click();
  await expect(page.getByText('SAHB0000777')).toBeVisible();
  await expect(async () => {
    await page.clock.fastForward(2500);
    await expect(button(page, 'Initiate Order')).toBeEnabled({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await button(page, 'Initiate Order').click();

  await expect(page.getByText('Invite friend via')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Your order awaits your transfer')).toBeVisible();

  await page.reload(); // the account is shown again until the money has arrived
  await button(page, /Tarvika/).click();
  await button(page, 'Bank transfer details').click();
  await expect(page.getByRole('dialog').getByText('SAHB0000777')).toBeVisible();
});

test('an app that is closed during the checkout tells later how the payment ended', async ({
  page,
  app,
}) => {
  await app.start('9000000004');
  await button(page, /Kelvara/).click();
  await button(page, 'Invest now').click();
  await sign(page);
  await page.getByRole('radio', { name: 'Net Banking' }).click();
  await button(page, 'Pay Now').click();
  await app.sandbox('next', { path: 'razorpay/payments', delay: 1000 });
  const payment = page.waitForRequest(/razorpay\/payments/);
  await button(page, 'Pay').click();
  await payment;

  await page.reload();
  await button(page, /Kelvara/).click();
  await expect(button(page, 'I did not pay')).toBeVisible();
  await expect(page.getByText(/your order is not placed/)).toBeHidden();
  await button(page, 'Invest now').click();
  await button(page, 'Yes, I did').click();
  await button(page, 'Not now').click();
  await expect(page.getByText('Your payment is confirmed.')).toBeVisible({ timeout: 60_000 });
  await expect(button(page, 'I did not pay')).toBeHidden();
});

test('a payment whose report was lost is reported after a restart', async ({ page, app }) => {
  app.allowErrors(/500/);
  await app.start('9000000004');
  await button(page, /Kelvara/).click();
  await button(page, 'Invest now').click();
  await sign(page);

  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  await page.getByRole('radio', { name: 'Net Banking' }).click();
  await button(page, 'Pay Now').click();
  await button(page, 'Pay').click();
  await button(page, 'OK').click();
  await expect.poll(() => app.device('readStorage', 'journal')).not.toBeNull();

  // The report is held back until the share's page is open, which must then follow it.
  const held: Route[] = [];
  await page.route(/pg\/callback/, (route) => void held.push(route));
  await page.reload();
  await button(page, /Kelvara/).click();
  await expect(button(page, /^Status: /)).toBeAttached();
  await held[0]?.continue();
  await expect(page.getByText('Your payment is confirmed.')).toBeVisible();
  await expect(button(page, /^Status: (Payment Received|Order Processed)$/)).toBeAttached();
});
