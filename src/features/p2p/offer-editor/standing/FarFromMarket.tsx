import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { useMarketRatesOf } from '../../offers/market-rates';
import { usePricePerCoin } from '../../offers/offer-price';
import type { OfferFormValues } from '../records';
import { distanceToMarket } from './distanceToMarket';

/** Asks about a price that looks like a slip, wherever it can be typed, and whoever would gain by it. */
export function FarFromMarket({ offer }: { offer: OfferFormValues }) {
  const distance = distanceToMarket(offer, usePricePerCoin(offer), useMarketRatesOf(offer)) ?? 0;
  const mostPercent = Number(useServerEnv('escrow_acceptable_over_under_pricing_pertentage', 10));
  if (Math.abs(distance) <= mostPercent) return null;
  return (
    <AlertSection
      hideCloseBtn
      type="warning"
      testID="price-far-from-market"
      content={translate(distance > 0 ? 'offer_price_far_above' : 'offer_price_far_below', {
        percent: Math.abs(distance),
      })}
    />
  );
}
