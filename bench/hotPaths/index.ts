/*
 * Runs the measurements one after another as the page loads.
 */
import { measureArticles } from './articles';
import { measureCharts } from './charts';
import { measureCoinRows } from './coinRows';
import { measureLivePrices } from './livePrices';
import { measureNumbers } from './numbers';
import { measureQueue } from './queue';

measureNumbers();
measureLivePrices();
measureCoinRows();
measureQueue();
measureCharts();
const finish = async () => {
  await measureArticles();
  // Must come last: bench/hotPaths.ts closes the browser once it sees this title.
  document.title = 'done';
};
void finish();
