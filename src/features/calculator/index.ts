export { useCalculatorCoinChartQuery, useNewestCoinQuery } from './queries';
