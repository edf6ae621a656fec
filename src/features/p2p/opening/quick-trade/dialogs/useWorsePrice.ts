import { subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { usePriceAfterTax } from '../../../offers/offer-price';
import { isFarFromMarket, ratioToMarket } from '../../../offers/open-trade-form';
import type { OfferRecord } from '../../../offers/records';

const NO_OFFER = {} as OfferRecord;

/** By which part an offer is worse than the market; nothing while it is near enough that nobody has to be warned. */
export function useWorsePrice(offer = NO_OFFER) {
  const price = usePriceAfterTax(offer);
  const rates = useBidAskAdsRate(offer.country_code, offer.coin_currency);
  const ratio = ratioToMarket(offer.offer_type, price, rates);
  const isFar = isFarFromMarket(ratio, useServerEnv('escrow_acceptable_over_under_pricing_pertentage'));
  return isFar && ratio ? subtract(ratio, 1) : undefined;
}
