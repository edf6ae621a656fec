/*
 * Connects the market's coin and side with the quick list, and gives the answered search to
 * useOpenOffer, which makes the handler for a taken offer.
 */
import { useGeneration } from '../offer-row/generation';
import { QuickTrade } from '../quick-trade/QuickTrade';
import { useOffersFound } from '../quick-trade/useOffersFound';
import { useMarket } from './useMarket';
import { useOpenOffer } from './useOpenOffer';

/** The offers of the market that the page's address opens. */
export function OfferQuickList() {
  const { coin, side } = useMarket();
  const { search } = useOffersFound({ coin, side });
  // Two hooks are called inside this JSX, so no early return may come before it.
  return (
    <QuickTrade
      mode={side}
      coinCurrency={coin}
      isV2Point1={useGeneration() === 'v2.1'}
      hideOfferHeader
      onTake={useOpenOffer(search?.answered)}
    />
  );
}
