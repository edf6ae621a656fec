import { useBidAskAdsRate } from '@/core/market';
import type { OfferFormValues } from '../records';

/** The market's price for the same side of an offer that is being written. */
export function useMarketPrice({ offer_type, coin_currency, country_code }: OfferFormValues) {
  const { bid, ask } = useBidAskAdsRate(country_code, coin_currency);
  return offer_type === 'buy' ? bid : ask;
}
