import { getCurrentCoin } from '@/core/amounts';
import { type OffersListProps, QuickTradeOffersView } from '../offers-list';
import type { OfferRecord, OfferType } from '../records';
import { BestOffers } from './BestOffers';
import { useOffersFound } from './useOffersFound';

interface QuickTradeProps
  extends Pick<OffersListProps, 'readonly' | 'hidePagination' | 'hideOfferHeader' | 'showInBestOffer' | 'isV2Point1'> {
  /** What the reader wants to do. */
  mode: OfferType;
  /** The coin of the open market when absent. */
  coinCurrency?: string;
  /** Takes an offer that was found for an amount. */
  onTake?(offer: OfferRecord): void;
}

/** The best offers for the amount that somebody looks for; while they look for none, the whole market. */
export function QuickTrade({ mode, coinCurrency: coin = getCurrentCoin(), onTake, ...display }: QuickTradeProps) {
  const { search } = useOffersFound({ coin, side: mode });
  if (!search) return <QuickTradeOffersView {...display} mode={mode} coin={coin} />;
  return <BestOffers search={search} mode={mode} onTake={display.readonly ? undefined : onTake} />;
}
