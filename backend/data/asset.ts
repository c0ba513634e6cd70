export type Asset = {
  id: number;
  slug: string;
  symbol: string;
  name: string;
  faName?: string;
  faSymbol?: string;
  type: 'coin' | 'commodity' | 'fiat';
  color: string;
  /** Dollars at the anchor of the price history. */
  price: number;
  /** Size of a usual day's move, 0.03 is 3 %. */
  volatility: number;
  launched: number;
  /** How often the price has multiplied since the launch, as a logarithm. */
  growth: number;
  supply?: number;
  maxSupply?: number;
  /** Daily volume as a share of the market value. */
  turnover: number;
  tags: string[];
  rank?: number;
  deprecated?: boolean;
  /** Follows the price of this asset in place of the crypto market. */
  follows?: string;
  noLogo?: boolean;
  noChat?: boolean;
  noTopicTag?: boolean;
  /** Its history is empty. */
  noChart?: boolean;
  /** Its detail fails. */
  broken?: boolean;
};
