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
