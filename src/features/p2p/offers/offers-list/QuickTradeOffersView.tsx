import { useMarketCountry } from '../filters/useMarketCountry';
import { OffersList } from './OffersList';
import type { OffersListProps } from './viewProps';

interface QuickTradeOffersViewProps extends Omit<OffersListProps, 'filters' | 'offerScope'> {
  /** What the reader wants to do. */
  mode?: string;
  coin: string;
}

/** The market for a coin, at the place that the address names: who wants to buy sees those who sell. */
export function QuickTradeOffersView({ coin, ...display }: QuickTradeOffersViewProps) {
  const countryCode = useMarketCountry();
  const offerType = display.mode === 'buy' ? 'sell' : 'buy';
  return <OffersList {...display} offerScope="public" filters={{ offerType, countryCode, coin }} />;
}
