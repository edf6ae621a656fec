import {
  fetchOrderBookPriceLevelStateChange,
  fetchOrderBooks,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
} from '@/core/market/actions';
import { useFreshBalances, useInFront, useLiveQuotes } from '../../../live-market';

const books = [fetchOrderBooks, subscribeOrderBookPriceLevelStateChanges, fetchOrderBookPriceLevelStateChange];

/** Follows the market that swaps are quoted in, as long as the screen is in front, and loads what the user can swap. */
export function useSwapMarket() {
  useLiveQuotes();
  useInFront(books, [unsubscribeOrderBookPriceLevelStateChanges]);
  useFreshBalances();
}
