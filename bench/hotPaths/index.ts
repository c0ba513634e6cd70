import { measureNumbers } from '../../src/core/numbers/numberFormatter.bench';
import { measureLivePrices } from '../../src/data/live/livePrices.bench';
import { measureQueue } from '../../src/data/requests/queue.bench';
import { measureCharts } from '../../src/features/charts/series/graphPath.bench';
import { measureArticles } from '../../src/ui/html/engine/parser.bench';

measureNumbers();
measureLivePrices();
measureQueue();
measureCharts();
const finish = async () => {
  await measureArticles();
  document.title = 'done';
};
void finish();
