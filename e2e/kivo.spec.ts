import type { Page, Route } from '@playwright/test';
import { expect, test } from './app';

/** Has passed the sister platform's own KYC. */
const INVESTOR = '9000000003';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

test('a hand-over reaches the sister platform and pays there, once', async ({ page, app }) => {
  app.allowErrors(/500|RazorPay Payment \(error\): closed/);
  await app.start(INVESTOR);
  await button(page, /^Deccan Growth/).click();

  const sheet = page.getByRole('dialog', { name: 'Connecting to Kivo' });
  await sheet.getByRole('link', { name: 'Terms and Conditions' }).click();
  await expect(page.locator('iframe[title="Terms & Conditions"]')).toBeVisible();
  await expect(sheet).toBeHidden();
  await page.goBack();
  await button(page, 'Explore on Kivo').click();

  const kivo = page.frameLocator('iframe[title="KIVO"]');
  const pay = kivo.getByRole('button', { name: /^Pay ₹/ });
  await pay.click();
  await button(page, 'Close').click(); // the checkout
  await expect(kivo.getByText('Payment failed')).toBeVisible();

  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  await pay.click();
  await button(page, 'No, I did not').click(); // approve the closed one in another app
  await button(page, 'Pay').click();
  await expect(page.getByText('Please do not pay again.')).toBeVisible();
  await button(page, 'OK').click();

  await pay.click(); // reports again, and opens no checkout
  await expect(page.getByText('Your order has been placed successfully!')).toBeVisible();
  await expect(kivo.getByText('Paid', { exact: true })).toHaveCount(1);
});

test("a late confirmation reloads the sister platform's page", async ({ page, app }) => {
  app.allowErrors(/500/);
  await app.start(INVESTOR);
  const kivo = page.frameLocator('iframe[title="KIVO"]');
  const pay = kivo.getByRole('button', { name: /^Pay ₹/ });
  async function handOver() {
    await button(page, /^Deccan Growth/).click();
    await button(page, 'Explore on Kivo').click();
    await expect(pay).toBeVisible();
  }

  await handOver();
  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  await pay.click();
  await button(page, 'Pay').click();
  await button(page, 'OK').click();
  await page.goBack();

  const report = new Promise<Route>((resolve) => page.route(/pg\/callback/, resolve));
  await handOver();
  await (await report).continue();
  await expect(kivo.getByText('Paid', { exact: true })).toHaveCount(1);
});
