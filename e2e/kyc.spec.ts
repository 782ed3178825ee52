import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import { pdf } from '../sandbox/assetHost/pdf';
import { expect, pauseClock, test } from './app';

const NEW_USER = '9000000001';
const AT_ADDRESS = '9000000002';
const REJECTED = '9000000007';

const WIZARD_LINK = 'dazodazizaz://platform/#/duradovodur-erarovov';

/** The sandbox reviews a KYC half a minute after its submission. */
const REVIEW_MS = 30_000;

const PHOTO = {
  name: 'photo.png',
  mimeType: 'image/png',
  buffer: readFileSync('src/assets/images/icon.png'),
};
const STATEMENT = {
  name: 'statement.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from(pdf({ title: 'Account Statement', paragraphs: ['December'] })),
};

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const expectStep = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

async function upload(page: Page, buttonName: string, file: typeof PHOTO) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, buttonName).click();
  await (await chooser).setFiles(file);
}

/** Stops the clock meanwhile, as the confirmation closes by itself. */
async function submitKyc(page: Page, submit: Locator) {
  await expect(submit).toBeEnabled();
  await pauseClock(page);
  await submit.click();
  await expect(page.getByText('KYC Submitted')).toBeVisible();
  await page.clock.resume();
}

test('a new user completes the KYC, across a restart, and is approved', async ({ page, app }) => {
  test.slow();
  await page.clock.install();
  await app.start(NEW_USER);
  await button(page, 'Profile').click();
  await button(page, 'Start KYC').click();

  await field(page, 'Full name (as on your PAN card)').fill('Ananya Iyer');
  await field(page, 'PAN number').fill('agtpn6037q');
  await button(page, 'Date of Birth').click();
  await button(page, /Select Year/).click();
  await choose(page, '1990');
  await button(page, /Select Month/).click();
  await choose(page, 'May');
  await button(page, '9 May 1990').click();
  await button(page, 'Confirm').click();
  await button(page, 'Verify').click();
  await expect(page.getByText('PAN is already linked to another account')).toBeVisible();
  await field(page, 'PAN number').fill('BQRPI7301K');
  await button(page, 'Verify').click();

  for (const answer of ['Female', '₹5L - 10L', 'Indian resident']) await choose(page, answer);
  await button(page, 'Next').click();

  await button(page, /Upload via DigiLocker/).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Share', exact: true }).click();
  await expectStep(page, 'Link your bank account');

  // Started by a link, the wizard is open before home has loaded the KYC.
  await app.device('writeStorage', 'deep-link-url', WIZARD_LINK);
  const lastOfStartUp = page.waitForResponse(/cug\/products/);
  await page.reload();
  await field(page, 'Full Name (as on your PAN Card)').fill('Ananya Iyer');
  await lastOfStartUp;
  await field(page, 'Bank account number').fill('50100212345678');
  await field(page, 'Confirm bank account number').fill('50100212345678');
  await field(page, 'IFSC Code').fill('sahb0000123');
  await choose(page, 'Savings');
  await button(page, 'Next').click();

  await field(page, 'Demat account number').fill('IN30021412345678');
  await field(page, 'Confirm demat account number').fill('IN30021412345678');
  await button(page, 'Verify').click();

  await button(page, 'Click here to preview your KYC details').click();
  const review = page.getByRole('dialog', { name: 'Review your KYC' });
  await expect(review.getByText('09/05/1990')).toBeVisible();
  await submitKyc(page, review.getByRole('button', { name: 'Submit KYC' }));
  await expect(button(page, 'Close KYC')).toBeHidden();

  await page.waitForTimeout(REVIEW_MS);
  await button(page, 'Profile').click();
  await expect(button(page, 'Start Investing')).toBeVisible();
  await button(page, 'Preview Demat details').click();
  await expect(field(page, 'Demat account number')).toHaveValue('IN30021412345678');
});

test('an address is typed and proved with files, and a sign-out gets past the guard', async ({
  page,
  app,
}) => {
  app.allowErrors(/401/);
  await app.start(AT_ADDRESS);
  await button(page, 'Profile').click();
  await button(page, 'Complete KYC').click();
  await button(page, /Or, upload manually/).click();
  await field(page, 'Address line 1').fill('14, Prabhat Road');
  await field(page, 'Pin Code').fill('411004');
  await field(page, 'District').fill('Pune');
  await button(page, /^State/).click();
  await choose(page, 'Maharashtra');

  await app.device('pressBack');
  await button(page, 'No').click();
  await button(page, 'Next').click();

  await upload(page, 'Browse Front', { ...STATEMENT, buffer: Buffer.from('not a PDF') });
  await expect(page.getByText(/^Unable to read the PDF file/)).toBeVisible();
  await upload(page, 'Browse Front', PHOTO);
  await upload(page, 'Browse PAN card', STATEMENT);
  await button(page, 'Preview Front').click();
  await expect(page.getByRole('img', { name: 'Address-Front.png' })).toBeVisible();
  await button(page, 'Close preview').click();
  await button(page, 'Next').click();
  await expectStep(page, 'Link your bank account');

  await app.sandbox('expire', {});
  await field(page, 'IFSC Code').fill('SAHB0000123');
  await expect(page.getByRole('textbox', { name: /mobile/i })).toBeVisible();
  await expect(page.getByText(/miss\s+the benefit/)).toBeHidden();
});

test('a rejected bank statement is uploaded again', async ({ page, app }) => {
  await page.clock.install();
  await app.start(REJECTED);
  await button(page, 'Profile').click();
  await expect(page.getByText('Bank verification is rejected')).toBeVisible();
  await button(page, 'Re-initiate KYC').click();

  await field(page, 'IFSC Code').clear();
  await field(page, 'IFSC Code').fill('SAHB0000123');
  await button(page, 'Next').click();
  await button(page, 'Upload manually').click();
  await expect(page.getByRole('alert')).toContainText('older than three months');
  await upload(page, 'Replace', STATEMENT);
  await expect(page.getByText('Bank proof uploaded successfully!')).toBeVisible();

  await button(page, 'Preview').click();
  await expect(page.getByRole('dialog').getByRole('img', { name: 'Page 1' })).toBeVisible();
  await button(page, 'Close preview').click();
  await button(page, 'Next').click();
  await submitKyc(page, button(page, 'Submit'));
  await expect(page.getByText('Bank verification under process')).toBeVisible();
});
