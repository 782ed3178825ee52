import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, test } from './app';

const NEW_USER = '9000000001';

const PHOTO = {
  name: 'card.png',
  mimeType: 'image/png',
  buffer: readFileSync('src/assets/images/icon.png'),
};

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function select(page: Page, label: string, option: string) {
  await button(page, `${label}, Select`).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

async function upload(page: Page, name: string, source: 'Files' | 'Gallery') {
  await button(page, name).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, `Choose from ${source}`).click();
  await (await chooser).setFiles(PHOTO);
  await expect(button(page, name.replace('Upload', 'Reupload'))).toBeVisible();
}

test('a new user fills in all four documents, and the profile shows them', async ({
  page,
  app,
}) => {
  test.slow();
  await app.start(NEW_USER);
  await button(page, 'Profile').waitFor();

  const edit = async (docType: string) => {
    await app.device('openScreen', 'BondOnboardingScreen', { docType });
    await button(page, 'Edit').click();
  };

  await edit('pan');
  await field(page, 'PAN').fill('BQRPI7301K');
  await expect(page.getByText('Ananya Iyer')).toBeVisible();
  await button(page, 'DOB, Select').click();
  await button(page, /choose another/).click();
  await button(page, '1990').click();
  await button(page, 'May').click();
  await button(page, '9 May 1990').click();
  await button(page, 'Confirm').click();
  await select(page, 'Income', '1-5 lakhs');
  await select(page, 'Gender', 'Female');
  await button(page, 'Next').click();
  await expect(page.getByText('PAN has been validated successfully')).toBeVisible();

  await edit('address');
  await button(page, 'Upload Documents Manually').click();
  await field(page, 'Enter Address').fill('14, Lake View Road');
  await field(page, 'Enter Locality or Post Office').fill('Adyar');
  await field(page, 'Enter City').fill('Chennai');
  await select(page, 'Enter Country', 'India');
  await select(page, 'Enter State', 'Tamil Nadu');
  await field(page, 'Enter Pin Code').fill('600020');
  await upload(page, 'Upload PAN', 'Gallery');
  await upload(page, 'Upload Address Front', 'Files');
  await button(page, 'Next').click();
  await expect(page.getByText('Address details saved successfully!')).toBeVisible();

  await edit('bank');
  await field(page, 'Enter Your Name').fill('Ananya Iyer');
  await field(page, 'Enter Bank Account Number').fill('50100212345678');
  await field(page, 'Confirm Bank Account Number').fill('50100212345678');
  await field(page, 'Enter IFSC Code').fill('SAHB0000123');
  await select(page, 'Account Type', 'Current Bank');
  await button(page, 'Verify').click();
  await expect(page.getByText('Bank details saved successfully!')).toBeVisible({ timeout: 20_000 });

  await edit('demat');
  await field(page, 'Enter DEMAT').fill('in30021412345678');
  await field(page, 'Confirm DEMAT').fill('IN300214 12345678');
  await button(page, 'Link your DEMAT').click();
  await expect(page.getByText('Your DEMAT details are linked successfully!')).toBeVisible();

  await app.device('openScreen', 'Profile');
  await expect(page.getByText('BQRPI7301K')).toBeVisible();
});
