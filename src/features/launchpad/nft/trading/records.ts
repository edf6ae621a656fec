import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { SwapOrder } from '@/features/swap/orders/records';

/** So many NFTs stand on offer at this price. */
export interface NftPriceLevel {
  /** USDT for one. */
  price: Amount;
  /** Whole ones. */
  amount: Amount;
}

/** Who buys a project's NFTs and who sells them, the best price first on either side. */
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

export type NftOrderType = 'buy' | 'sell';
export type NftOrderTab = 'opening' | 'closed';

/** Which of their own orders somebody looks at. */
export interface UserOrderSelection {
  type: NftOrderType;
  tabStatus: NftOrderTab;
  /** The first when absent. */
  page?: number;
}

export interface UserOrderPage {
  meta?: Partial<PagingMeta>;
  data: SwapOrder[];
}
