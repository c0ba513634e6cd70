import { backend, journey, settled } from '../journey.ts';

journey(
  'finds a coin by two letters, keeps it for the next time, and says when nothing could be searched',
  { stored: settled('fa'), at: '/?open=Search' },
  async (page) => {
    const box = page.getByRole('textbox');
    await box.fill('بی');
    await page
      .getByRole('button', { name: /^Bitcoin/ })
      .first()
      .click();
    await page.getByText('بازارهای بیت‌کوین').waitFor();
    await page.goBack();
    await page.getByText('جستجوهای اخیر').waitFor();

    await page.getByRole('button', { name: /^همه اخبار/ }).click();
    await page
      .getByRole('button', { name: /بیت‌کوین/ })
      .first()
      .waitFor();
    const search = { method: 'GET', path: '/collections/news/documents/search', times: 1, status: 500 };
    await backend('answers', search);
    await box.fill('طلا');
    await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
    await page.getByRole('button', { name: /طلا/ }).first().waitFor();
  },
);
