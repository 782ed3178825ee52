import type { Page } from '@playwright/test';
import { expect } from './app';

// For the tests of bonds, debentures and public issues.

/** Approved, with a Bonds tab. */
export const INVESTOR = '9000000009';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

export async function openOffer(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Bonds' }).click();
  await button(page, new RegExp(`Explore on Kivo: ${name}`)).click();
}

export async function orderAndSign(page: Page) {
  await button(page, 'Invest Now').click();
  await button(page, 'Invest').click();
  await button(page, 'Confirm').dblclick();
  const signing = page.frameLocator('iframe[title="Documents to sign"]');
  await signing.getByRole('button', { name: 'Sign', exact: true }).click();
  await expect(page.getByText('Document signed successfully!')).toBeVisible();
}

/** Pays with the mode that is preselected, and then in the checkout. */
export async function pay(page: Page, mode: string) {
  await expect(page.getByRole('radio', { name: mode })).toBeChecked();
  await button(page, 'Pay').click();
  await expect(page.getByRole('radio', { name: mode })).toBeHidden();
  await button(page, 'Pay').click();
}
