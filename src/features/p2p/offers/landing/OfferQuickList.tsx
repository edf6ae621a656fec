import { QuickTrade } from '../best-offers/QuickTrade';
import { useGeneration } from '../offer-row/generation';
import { useMarket } from './useMarket';

/** The offers of the market that the page's address opens. */
export function OfferQuickList() {
  const { coin, side } = useMarket();
  return <QuickTrade mode={side} coinCurrency={coin} isV2Point1={useGeneration() === 'v2.1'} hideOfferHeader />;
}
