/** What a link from the wallet wants to swap into. */
export const DEFAULT_DESTINATION_COIN = 'usdt';

/** Nothing is swapped into itself: whoever has the usual coin already is offered another. */
export const regenerateDestinationCoinIfConflict = (sourceCoin: string, destinationCoin: string) => {
  if (sourceCoin !== destinationCoin) return destinationCoin;
  return sourceCoin === DEFAULT_DESTINATION_COIN ? 'btc' : DEFAULT_DESTINATION_COIN;
};

/** Pages that swaps, orders and positions lead back to. */
export const SWAP_BACK_PAGES = { wallet: 'wallet' } as const;
