import { journey } from '../journey.ts';

journey(
  'a form in a sheet keeps what is typed fast, also below a second sheet',
  { at: '/?develop=sheets&language=en' },
  async (page) => {
    await page.getByText('form', { exact: true }).click();
    const field = page.getByLabel('name', { exact: true });
    await field.pressSequentially('1234567890');
    await page.getByRole('button', { name: 'Selected date' }).click();
    const calendar = page.getByText('Gregorian', { exact: true });
    // until it stands still, the key would close the sheet below
    await calendar.click({ trial: true });
    // meanwhile nobody, screen readers included, reaches the sheet below
    await page.getByRole('textbox', { name: 'name', exact: true }).waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    await calendar.waitFor({ state: 'detached' });
    if ((await field.inputValue()) !== '1234567890') throw new Error(`The field holds ${await field.inputValue()}`);
  },
);

journey('a long article shows its first picture at once', { at: '/?develop=html&language=en' }, async (page) => {
  await page.getByText('500 KB', { exact: true }).click();
  // its beginning comes before the rest
  await page.waitForFunction(() => [...document.querySelectorAll('div')].some((box) => box.scrollHeight > 50_000));
  await page.locator('img').first().waitFor();
});
