import { fetchOrderBooks } from '@/core/market/actions';
import { useFreshBalances, useInFront, useLiveQuotes } from '../../../live-market';

/** Follows the market that swaps are quoted in, as long as the screen is in front, and loads what the user can swap. */
export function useSwapMarket() {
  useInFront([fetchOrderBooks]); // first: its answer names the books that are followed
  useLiveQuotes();
  useFreshBalances();
}
