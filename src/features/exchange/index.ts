export { formatFees } from './cardTexts';
export { HomeExchanges } from './components/HomeExchanges';
export { ProviderCard } from './components/ProviderCard';
export { ProviderIdentity } from './components/ProviderIdentity';
export { ProviderList } from './components/ProviderList';
export { ProviderSection } from './components/ProviderSection';
export { TextChips } from './components/TextChips';
export { useHomeExchanges } from './queries';
