import type { Amount } from '@/core/amounts';

/** What a link from the wallet wants to swap into. */
export const DEFAULT_DESTINATION_COIN = 'usdt';

/** Nothing is swapped into itself: whoever has the usual coin already is offered another. */
export const regenerateDestinationCoinIfConflict = (sourceCoin: string, destinationCoin: string) => {
  if (sourceCoin !== destinationCoin) return destinationCoin;
  return sourceCoin === DEFAULT_DESTINATION_COIN ? 'btc' : DEFAULT_DESTINATION_COIN;
};

/** Pages that swaps, orders and positions lead back to. */
export const SWAP_BACK_PAGES = { wallet: 'wallet' } as const;

interface SwapLink {
  sourceCoin?: string | null;
  destinationCoin?: string | null;
  orderType?: string;
  sourceAmount?: Amount;
  limitPrice?: Amount;
  backPage?: string;
}

/** The query of a link to the swap form: all that it does not begin with anyway. */
export function generateSwapUrlQuery(link: SwapLink): Record<string, Amount> {
  const { sourceCoin, destinationCoin, orderType, sourceAmount, limitPrice, backPage } = link;
  const query = {
    currency: sourceCoin !== 'btc' && sourceCoin,
    orderType: orderType !== 'market' && orderType,
    destinationCurrency: destinationCoin !== DEFAULT_DESTINATION_COIN && destinationCoin,
    sourceAmount,
    limitPrice,
    backPage,
  };
  return Object.fromEntries(Object.entries(query).filter((entry): entry is [string, Amount] => Boolean(entry[1])));
}
