import { getCurrentCoin } from '@/core/amounts';

/** The page on which one is written; most people have coins to sell. */
export const newOffer = () => ({
  type: 'root.offerCreate',
  payload: { mode: getCurrentCoin() || 'btc' },
  query: { type: 'sell' },
});
