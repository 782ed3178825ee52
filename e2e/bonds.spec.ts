import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** Approved, with a Bonds tab. */
const INVESTOR = '9000000009';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

async function openBond(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Bonds' }).click();
  await button(page, new RegExp(`Explore on Kivo: ${name}`)).click();
}

async function orderAndSign(page: Page) {
  await button(page, 'Invest Now').click();
  await button(page, 'Invest').click();
  await button(page, 'Confirm').dblclick();
  const signing = page.frameLocator('iframe[title="Documents to sign"]');
  await signing.getByRole('button', { name: 'Sign', exact: true }).click();
  await expect(page.getByText('Document signed successfully!')).toBeVisible();
}

test.beforeEach(async ({ page, app }) => {
  await page.goto('/');
  await app.signIn(INVESTOR);
  await page.reload();
});

test('a bond is bought, signed and paid by UPI, and its page shows the order', async ({ page }) => {
  await openBond(page, 'Deccan');
  await page.getByLabel('Units', { exact: true }).fill('3');
  await orderAndSign(page);

  await expect(page.getByRole('radio', { name: 'UPI' })).toBeChecked();
  await button(page, 'Pay').click();
  await expect(page.getByRole('radio', { name: 'UPI' })).toBeHidden();
  await button(page, 'Pay').click(); // the checkout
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
  await openBond(page, 'Deccan');
  await orderAndSign(page);
  await app.sandbox('next', { path: 'pg/callback', status: 500 });
  await button(page, 'Pay').click();
  await expect(page.getByRole('radio', { name: 'UPI' })).toBeHidden();
  await button(page, 'Pay').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Confirm payment')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Your payment is confirmed.')).toBeVisible();
});
