import assert from 'node:assert/strict';

import { backend, journey, settled } from '../journey.ts';

const opened = ['AAA', 'BBB', 'CCC', 'DDD', 'EEE', 'FFF', 'GGG'].map((symbol, index) => ({ id: 101 + index, symbol }));

journey(
  'finds a coin by two letters, keeps it for the next time, and says when nothing could be searched',
  { stored: { ...settled('fa'), recents: JSON.stringify(opened) }, at: '/?open=Search' },
  async (page) => {
    const box = page.getByRole('textbox');
    await box.fill('بی');
    await page
      .getByRole('button', { name: /^Bitcoin/ })
      .first()
      .click();
    await page.getByText('بازارهای بیت‌کوین').waitFor();
    await page.goBack();
    // the newest one stands where reading begins
    const newest = page.getByRole('button', { name: 'BTC', exact: true });
    await newest.waitFor();
    const { x = 0, width = 0 } = (await newest.boundingBox()) ?? {};
    assert.equal(Math.round(x + width), 370);

    await page.getByRole('button', { name: /^همه اخبار/ }).click();
    await page
      .getByRole('button', { name: /بیت‌کوین/ })
      .first()
      .waitFor();
    const search = { method: 'GET', path: '/collections/news/documents/search', times: 1, status: 400 };
    await backend('answers', search);
    await box.fill('طلا');
    await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
    await page.getByRole('button', { name: /طلا/ }).first().waitFor();
  },
);
