export { ChartDetail } from './components/ChartDetail';
export { ChartTypeListSheet } from './components/ChartTypeListSheet';
export { ChartView } from './components/ChartView';
export { PortfolioChartSkeleton } from './components/PortfolioChartSkeleton';
export { Ranges } from './components/Ranges';
export { frames } from './frames';
export { PortfoChartHeaderCard } from './headers/PortfoChartHeaderCard';
export { type ChartHistoryPoint, ChartPointHeaderStaticModel, type ChartSeries, readChartHistory } from './models';
export { usePrefetchCoinChart } from './queries';
