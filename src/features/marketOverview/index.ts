export { FearGreedProgress } from './components/FearGreedProgress';
export { getFearGreedColor } from './fearGreed';
export { getMarketSummary } from './marketSummary';
export { useHomeMarketSummary } from './queries';
export { formatSignedPercent, getChangeColor, getSummaryTexts } from './summaryTexts';
