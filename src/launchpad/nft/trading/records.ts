import type { Amount } from '@/core/amounts';

/** So many pieces stand on offer at this price. */
export interface NftPriceLevel {
  /** USDT for one piece. */
  price: Amount;
  /** In whole pieces. */
  amount: Amount;
}

/** Who buys a project's pieces and who sells them, the best price first on either side. */
export interface NftOrderBook {
  buy: NftPriceLevel[];
  sell: NftPriceLevel[];
}

/** What was bought in a presale. */
export interface PresalePurchase {
  quantity: Amount;
  /** In USDT. */
  total_price: Amount;
}
