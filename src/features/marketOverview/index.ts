export { FearGreedProgress } from './components/FearGreedProgress';
export { getFearGreedColor } from './fearGreed';
export { buildIndexSeries } from './indices';
export { getMarketSummary } from './marketSummary';
export { useHomeMarketSummary } from './queries';
export { formatSignedPercent, getChangeColor, getSummaryTexts } from './summaryTexts';
