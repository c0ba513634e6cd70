import type { Locator, Page } from 'playwright-core';

import { en } from '../../src/core/language/en.ts';
import { fa } from '../../src/core/language/fa.ts';
import { journey, settled } from '../journey.ts';
import { sheet, signIn } from '../steps.ts';

const languages = { fa: { texts: fa, name: 'فارسی' }, en: { texts: en, name: 'English' } };

const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).locator('visible=true').last().click();

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true').last();

const openPush = (page: Page, data: Record<string, string>) =>
  page.evaluate((message) => window.qevloraPush?.open(message), { data });

for (const language of ['fa', 'en'] as const) {
  const { texts, name } = languages[language];

  journey(`a newcomer finds a coin, signs in to keep it, and finds it kept (${language})`, {}, async (page) => {
    await page.getByText(name, { exact: true }).click();
    await page.getByText(texts.skip, { exact: true }).click();
    await shown(page, 'SOL').click();
    await press(page, texts.add_bookmark);
    await press(sheet(page, 'Solana'), texts.add);
    await signIn(page, language, '۰۹۱۲۰۰۰۰۰۰۲');
    await press(page, texts.add_bookmark);
    await press(sheet(page, 'Solana'), texts.add);
    await shown(page, texts.bookmark_added).waitFor();
    await page.goBack();
    await press(page, texts.home_overview_watchlist);
    await shown(page, 'SOL').waitFor();
  });

  journey(
    `a buyer comes by a price alarm and records what was bought (${language})`,
    { stored: settled(language), at: '/?open=Login' },
    async (page) => {
      await signIn(page, language, '۰۹۱۲۰۰۰۰۰۰۲');
      await page.getByRole('tab', { name: texts.tab1 }).waitFor();
      await openPush(page, { page: 'coin', coin: '{"id":1}' });
      await page.getByRole('heading', { name: /\(BTC\)$/ }).waitFor();
      await press(page, texts.go_back);
      await page.getByRole('tab', { name: texts.tab2 }).click();
      await press(page, texts.addportfolio);
      const form = sheet(page, texts.addportfolio);
      await form.getByLabel(texts.name_portfo).fill('پس‌انداز');
      await press(form, texts.save);
      await press(page, texts.portfo_add_first_tx);
      await shown(page, 'BTC').click();
      await press(page, texts.unit);
      await page.getByLabel(`${texts.total} ${texts.buy}`).fill('۲٫۵');
      await page.getByLabel(texts.buy_price).fill('۷۰٬۰۰۰');
      await press(page, new RegExp(`^${texts.add_trans}`));
      await shown(page, '2.5 BTC').waitFor();
    },
  );
}

journey('the morning begins with a push and ends in a discussion', { stored: settled('fa') }, async (page) => {
  await page.getByRole('tab', { name: fa.tab1 }).waitFor();
  await openPush(page, { page: 'breaknews', id: '31000' });
  await press(page, /دیدگاه/);
  await page
    .frameLocator('iframe')
    .getByText(/گفت‌وگوی \d+/)
    .waitFor();
  await press(page, fa.go_back);
  await press(page, fa.go_back);
  await page.getByRole('tab', { name: fa.tab1 }).waitFor();
});
