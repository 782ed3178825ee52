import { expect, test } from './app';

test('every component renders', async ({ page, app }) => {
  app.allowErrors(/404|Error fetching SVG/); // one case shows an icon that doesn't exist
  await page.goto('/components');
  const sections = page.getByRole('group', { name: 'Sections' }).getByRole('button');
  await expect(sections.first()).toBeVisible();
  for (const section of await sections.all()) {
    await section.click();
    await expect(page.getByTestId('cases')).not.toBeEmpty();
  }
});

test('a masked field takes a pasted code whole and keeps the caret in place', async ({ page }) => {
  await page.goto('/components#Inputs');
  const ifsc = page.getByRole('textbox', { name: 'IFSC Code' }).last();
  await ifsc.focus();
  await page.keyboard.insertText(' sahb 0000123');
  await expect(ifsc).toHaveValue('SAHB0000123');

  await ifsc.fill('0000123');
  await ifsc.press('Home');
  await ifsc.pressSequentially('sa-hb');
  await expect(ifsc).toHaveValue('SAHB0000123');
});
