import { backend, journey, settled } from '../journey.ts';
import { coinRow, scrollTo } from '../steps.ts';

journey('from the overview to all winners, past a part that fails', { stored: settled('fa') }, async (page) => {
  await backend('answers', { path: '/app/api/v1/pub/market/network-fee', status: 400 });
  await page.getByRole('button', { name: 'نمای بازار', exact: true }).click();
  await page.getByText('دامیننس بیت‌کوین').last().waitFor();
  await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
  await page.getByText('sat/vB').waitFor();

  await page.getByRole('tab', { name: 'شاخص‌ها' }).click();
  await page.getByText('سایر ارزها').waitFor();

  await page.getByRole('tab', { name: 'ارزها', exact: true }).click();
  await page.getByRole('button', { name: 'بیشترین رشد' }).click();
  await page.getByRole('button', { name: 'مشاهده همه', exact: true }).click();
  await page.getByRole('heading', { name: 'برندگان بازار' }).last().waitFor();
  // the preview shows five: the sixth coin is on the full list only
  await page.getByText('%', { exact: false }).locator('visible=true').nth(6).waitFor();
});

const categories = { stored: settled('en'), at: '/?open=HomeCategoriesList' };

journey('through the categories to the last one, and into one of them', categories, async (page) => {
  await page.getByRole('button', { name: 'Layer 1' }).waitFor();
  const last = page.getByRole('button', { name: 'Coming Soon' });
  await scrollTo(page, last);
  await last.click();
  await page.getByText('There are no items to display!').waitFor();
  await page.goBack();

  await page.getByRole('button', { name: 'Retired Coins' }).waitFor();
  await page.mouse.wheel(0, -9000);
  await page.getByRole('button', { name: 'Layer 1' }).click();
  await coinRow(page, 'Bitcoin').waitFor();
  await page.getByRole('button', { name: '#', exact: true }).click();
  // the last one comes first; until then there is nothing to scroll
  await page.getByText('LMOC', { exact: true }).waitFor();
  await page.mouse.wheel(0, 1500);
  // when the figures have scrolled away, a second row of column titles stays
  await page.getByRole('button', { name: '#', exact: true }).nth(1).click();
  await scrollTo(page, coinRow(page, 'Bitcoin'), -600);
});
