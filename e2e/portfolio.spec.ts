import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button } from './offers';

/** Meera, who has invested in everything. */
const INVESTOR = '9000000003';
const NEW_USER = '9000000001';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The amounts below these labels, in paise. */
async function amounts(page: Page, label: RegExp): Promise<number[]> {
  const texts = await page.getByText(label).locator('xpath=..').allInnerTexts();
  return texts.map((text) => {
    const [, rupees = ''] = /₹([\d,.]+)/.exec(text) ?? [];
    return Math.round(Number(rupees.replaceAll(',', '')) * 100);
  });
}

test('a purchase of gold moves the total by its value', async ({ page, app }) => {
  await app.start(INVESTOR);
  await tab(page, 'Portfolio').click();
  await expect(page.getByText('View gold & silver portfolio')).toBeVisible();
  const [investedBefore = 0] = await amounts(page, /^Invested$/);

  await tab(page, 'Gold').click();
  await button(page, 'Buy more').first().click();
  await page.getByLabel('Amount in rupees').fill('2500');
  await expect(page.getByText(/^Gold worth ₹/)).toBeVisible();
  await button(page, 'Buy one-time').click();
  await button(page, 'Continue').click();
  await button(page, 'Pay').click();
  await button(page, 'Got it').click();

  await tab(page, 'Portfolio').click();
  // Without the GST of 3%.
  await expect.poll(() => amounts(page, /^Invested$/)).toEqual([investedBefore + 242_718]);
  const [total, ...products] = await amounts(page, /^Current value$/i);
  expect(products).toHaveLength(3);
  expect(products.reduce((sum, value) => sum + value, 0)).toBe(total);
});

test('a report opens, and nothing of it is left for the next user', async ({ page, app }) => {
  await app.start(INVESTOR);
  await tab(page, 'Portfolio').click();
  await expect(page.getByText('Kelvara Commodity Exchange', { exact: true })).toBeVisible();
  await tab(page, 'More').click();
  await button(page, 'Reports').click();
  const report = page.waitForEvent('popup');
  await button(page, /tax computation/).click();
  await expect((await report).getByText('Kelvara Commodity Exchange').first()).toBeVisible();

  await page.goBack();
  await button(page, 'Logout').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Logout')).toBeHidden();
  await app.signIn(NEW_USER);
  await page.reload();
  await tab(page, 'Portfolio').click();
  // Not even for a moment, while the new user's data is loading.
  const formerData = page.getByText(/View (FD|shares|gold & silver) portfolio/).waitFor();
  const ownData = page.getByText('Buy your first unlisted share!').waitFor();
  await Promise.race([ownData, formerData.then(() => Promise.reject(new Error('Former data')))]);
});
