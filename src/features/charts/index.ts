export { ChartDetail } from './components/ChartDetail';
export { ChartTypeListSheet } from './components/ChartTypeListSheet';
export { ChartView } from './components/ChartView';
export { PortfolioChartSkeleton } from './components/PortfolioChartSkeleton';
export { Ranges } from './components/Ranges';
export { frames } from './frames';
export { PortfoChartHeaderCard } from './headers/PortfoChartHeaderCard';
export {
  type BasePriceId,
  type ChartDescriptor,
  type ChartHistoryPoint,
  ChartPointHeaderDynamicModel,
  ChartPointHeaderStaticModel,
  type ChartSeries,
  type EmptyChartState,
  readChartHistory,
} from './models';
export { placeholderChartHistory } from './placeholderHistory';
export { usePrefetchCoinChart } from './queries';
