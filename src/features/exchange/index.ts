export { formatFees } from './cardTexts';
export { HomeExchanges } from './components/HomeExchanges';
export { ProviderCard } from './components/ProviderCard';
export { ProviderList } from './components/ProviderList';
export { ProviderSection } from './components/ProviderSection';
export { useHomeExchanges } from './queries';
