import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';

const at = '/?open=HomeMarketList&kind=crypto';
const stored = settled('en');

/** Scrolls on until the text stands on the page. */
const scrollTo = async (page: Page, text: string) => {
  const row = page.getByText(text, { exact: true });
  await page.mouse.move(195, 500);
  while (!(await row.count())) {
    await page.mouse.wheel(0, 1500);
    // the next frame: the list draws and asks for more as it moves
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await row.first().waitFor();
};

journey('a market list is filtered, sorted and read to its end', { stored, at }, async (page) => {
  await page.getByRole('button', { name: 'BTC', exact: true }).waitFor();
  await scrollTo(page, '440');

  await page.getByRole('button', { name: 'Memecoins' }).click();
  await page.getByRole('button', { name: 'DOGE', exact: true }).waitFor();
  await page.getByRole('button', { name: 'BTC', exact: true }).waitFor({ state: 'detached' });

  await page.getByTestId('market-list-advanced').click();
  await page.getByTestId('market-filter-Rank-min').fill('20');
  await page.getByTestId('market-filter-Rank-max').fill('10');
  await page.getByTestId('market-filters-apply').click();
  await page.getByText('In Rank, the minimum cannot exceed the maximum.').waitFor();
  await page.getByTestId('market-filter-Rank-max').fill('۳۰');
  await page.getByTestId('market-filters-apply').click();
  await page.getByRole('button', { name: 'PEPE', exact: true }).waitFor();
  await page.getByRole('button', { name: 'DOGE', exact: true }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Filters (2)' }).waitFor();

  await page.getByRole('button', { name: 'Sort by: Market rank' }).click();
  await page.getByRole('radio', { name: 'Lowest price' }).click();
  await page.getByRole('button', { name: 'Sort by: Lowest price' }).waitFor();

  // the choices are there again after a restart
  await page.reload();
  await page.getByRole('button', { name: 'Sort by: Lowest price' }).waitFor();
  await page.getByRole('button', { name: 'PEPE', exact: true }).waitFor();
});

journey('a market list survives a page that fails', { stored, at }, async (page) => {
  const path = '/app/api/v1/pub/market/advanced';
  await page.getByRole('button', { name: 'BTC', exact: true }).waitFor();
  await backend('answers', { path, query: { page: 2 }, status: 500 });
  await scrollTo(page, 'Unable to refresh market list. · Try again');
  await page.getByText('Unable to refresh market list. · Try again').click();
  await scrollTo(page, '60');
});
