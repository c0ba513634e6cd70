import assert from 'node:assert/strict';

import { backend, journey, settled } from '../journey.ts';
import { coinRow, scrollTo, sheet } from '../steps.ts';

const at = '/?open=HomeMarketList&kind=crypto';
const stored = settled('en');

journey('a market list is filtered, sorted and read to its end', { stored, at }, async (page) => {
  await coinRow(page, 'BTC').waitFor();
  await scrollTo(page, page.getByText('440', { exact: true }));

  await page.getByRole('button', { name: 'Memecoins' }).click();
  await coinRow(page, 'DOGE').waitFor();
  await coinRow(page, 'BTC').waitFor({ state: 'detached' });

  await page.getByTestId('market-list-advanced').click();
  await page.getByTestId('market-filter-Rank-min').fill('20');
  await page.getByTestId('market-filter-Rank-max').fill('10');
  await page.getByTestId('market-filters-apply').click();
  await page.getByText('In Rank, the minimum cannot exceed the maximum.').waitFor();
  await page.getByTestId('market-filter-Rank-max').fill('۳۰');
  await page.getByTestId('market-filters-apply').click();
  await coinRow(page, 'PEPE').waitFor();
  await coinRow(page, 'DOGE').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Filters (2)' }).waitFor();

  await page.getByRole('button', { name: 'Sort by: Market rank' }).click();
  await sheet(page, 'Sort by').getByRole('radio', { name: 'Lowest price' }).click();
  await page.getByRole('button', { name: 'Sort by: Lowest price' }).waitFor();

  // the choices are there again after a restart
  await page.reload();
  await page.getByRole('button', { name: 'Sort by: Lowest price' }).waitFor();
  await coinRow(page, 'PEPE').waitFor();
});

journey('a market list survives a page that fails', { stored, at }, async (page) => {
  const path = '/app/api/v1/pub/market/advanced';
  await coinRow(page, 'BTC').waitFor();
  await backend('answers', { path, query: { page: 2 }, status: 500 });
  const tryAgain = page.getByRole('button', { name: 'Unable to refresh market list. · Try again' });
  await scrollTo(page, tryAgain);
  await tryAgain.click();
  await scrollTo(page, page.getByText('440', { exact: true }));
});

journey('a sheet that only just closes can be opened again', { stored, at, moves: true }, async (page) => {
  const order = page.getByRole('button', { name: 'Sort by: Market rank' });
  const choice = sheet(page, 'Sort by').getByRole('radio', { name: 'Lowest price' });
  const box = await order.boundingBox();
  assert.ok(box);
  await order.click();
  // until the sheet stands still, then while it moves
  await choice.click({ trial: true });
  for (let time = 0; time < 3; time++) {
    await page.keyboard.press('Escape');
    await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  }
  await choice.click();
  await page.getByRole('button', { name: 'Sort by: Lowest price' }).waitFor();
});
