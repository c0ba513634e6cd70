export { useCalculatorCoinChartQuery } from './queries';
