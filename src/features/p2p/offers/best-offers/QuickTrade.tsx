import { getCurrentCoin } from '@/core/amounts';
import { FiatDepositQuickTradeLoader } from '../../opening/quick-trade';
import { type OffersListProps, QuickTradeOffersView } from '../offers-list';
import type { OfferType } from '../records';
import type { BestOffersCriteria } from './records';
import { useOffersFound } from './useOffersFound';

interface QuickTradeProps
  extends Pick<OffersListProps, 'readonly' | 'hidePagination' | 'hideOfferHeader' | 'showInBestOffer' | 'isV2Point1'> {
  /** What the reader wants to do. */
  mode: OfferType;
  /** The coin of the open market when absent. */
  coinCurrency?: string;
}

/** The best offers for the amount that somebody looks for; while they look for none, the whole market. */
export function QuickTrade({ mode, coinCurrency: coin = getCurrentCoin(), ...display }: QuickTradeProps) {
  const { search } = useOffersFound({ coin, side: mode });
  if (!search) return <QuickTradeOffersView {...display} mode={mode} coin={coin} />;
  return <FiatDepositQuickTradeLoader type={mode} mode={coin} {...soughtIn(search.answered)} />;
}

const soughtIn = ({ amount, currency, coinCurrency }: BestOffersCriteria) =>
  currency ? { fiatAmount: amount, amountCurrency: currency } : { coinAmount: amount, amountCurrency: coinCurrency };
