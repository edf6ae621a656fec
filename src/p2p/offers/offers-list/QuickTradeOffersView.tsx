import { useServerEnv } from '@/core/env';
import { useLocationQuery, useLocationStateParams } from '@/navigation';
import { OffersList } from './OffersList';
import type { OffersListProps } from './viewProps';

interface QuickTradeOffersViewProps extends Omit<OffersListProps, 'filters' | 'offerScope'> {
  /** What the reader wants to do. */
  mode?: string;
  coin: string;
}

const everywhere = ['buy-via-usd', 'sell-via-usd'];

/** The market for a coin, at the place that the address names: who wants to buy sees those who sell. */
export function QuickTradeOffersView({ coin, ...display }: QuickTradeOffersViewProps) {
  const { type, country } = useLocationStateParams() as Record<string, string | undefined>;
  const asked = useLocationQuery().country_code as string | undefined;
  const current = useServerEnv('current_country');
  const countryCode = everywhere.includes(type ?? '') ? 'global' : (asked ?? country ?? current);
  const offerType = display.mode === 'buy' ? 'sell' : 'buy';
  return <OffersList {...display} offerScope="public" filters={{ offerType, countryCode, coin }} />;
}
