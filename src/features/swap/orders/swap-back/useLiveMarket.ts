import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { useInFront, useLiveQuotes } from '../../live-market';

/** Follows what orders are worth, and what their owner has, for as long as the page is in front. */
export function useLiveMarket() {
  useLiveQuotes();
  useInFront([fetchAllCoinAccounts]);
}
