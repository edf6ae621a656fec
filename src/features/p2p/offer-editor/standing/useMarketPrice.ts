import { useMarketRatesOf } from '../../offers/market-rates';
import type { OfferFormValues } from '../records';

/** The market's price for the same side of an offer that is being written. */
export function useMarketPrice(offer: OfferFormValues) {
  const { bid, ask } = useMarketRatesOf(offer);
  return offer.offer_type === 'buy' ? bid : ask;
}
