import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button, INVESTOR } from './offers';

async function choose(page: Page, field: string, option: string) {
  await page.getByLabel(field).click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

/** Fills in the forms and sends them. */
async function apply(page: Page) {
  await page.getByRole('tab', { name: 'US Stocks' }).click();
  await button(page, /^Set up global access/).click();

  await choose(page, 'Employment type', 'Information');
  await choose(page, 'Employment status', 'Self Employed');
  await button(page, 'Next').click();
  for (const [question, answer] of [
    ['Net worth - Liquid', '$0 - $4999'],
    ['Net worth - Annual', '$5000 - $99,999'],
    ['Investment Experience', 'None'],
    ['Annual income', '$5000 - $99,999'],
  ] as const) {
    await page.getByRole('group', { name: question }).getByText(answer).click();
  }
  await button(page, 'Next').dblclick();

  const agree = button(page, 'Agree & continue');
  await expect(agree).toBeDisabled();
  await page.getByText('Rule 14 (b)').hover();
  await page.mouse.wheel(0, 2000);
  await agree.click();
  await expect(page.getByText('Setting up your account')).toBeVisible();
}

test('a verified user opens an account, and arrives at the partner', async ({ page, app }) => {
  const logged: string[] = [];
  page.on('console', (line) => logged.push(line.text()));
  await page.setViewportSize({ width: 320, height: 568 });
  await app.start(INVESTOR);
  await apply(page);

  const partner = page.frameLocator('iframe[title="US Stocks"]');
  await expect(partner.getByText(/^Your account US/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText(/^Set up global access/)).toBeHidden();

  await button(page, /PRIX/).click();
  await expect(partner.getByText('Buy for $100')).toBeVisible();
  const link = await page.locator('iframe[title="US Stocks"]').getAttribute('src');
  const events = JSON.stringify(await app.device('events'));
  expect(link).toBeTruthy();
  expect(logged.join() + events).not.toContain(link);
});

test('after a restart the user waits for the application that is under way', async ({
  page,
  app,
}) => {
  await app.start(INVESTOR);
  await app.sandbox('next', { path: 'user/initialize', delay: 12_000 });
  await apply(page);
  await page.reload();

  await page.getByRole('tab', { name: 'US Stocks' }).click();
  await button(page, /^Your account for US stocks is being set up/).click();
  await expect(page.getByText(/still waiting for your account/)).toBeVisible();
  await expect(page.getByText('Your account for US stocks is ready.')).toBeVisible({
    timeout: 20_000,
  });
});
