import { hasScreen } from '@/ui/navigation/screens';

/** Rows end in a buy button only while there is a page to buy on; else the names have its room. */
export const hasBuyColumn = () => hasScreen('BestPriceBuyCoins');
