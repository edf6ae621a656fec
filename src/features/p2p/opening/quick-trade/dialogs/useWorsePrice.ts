import { divide } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { worseBy } from '@/core/market/worseBy';
import { usePriceAfterTax } from '../../../offers/offer-price';
import { isFarFromMarket, ratioToMarket } from '../../../offers/open-trade-form';
import type { OfferRecord } from '../../../offers/records';

const NO_OFFER = {} as OfferRecord;

/** Which part of the market's price an offer is worse; nothing while it is near enough that nobody has to be warned. */
export function useWorsePrice(offer = NO_OFFER) {
  const price = usePriceAfterTax(offer);
  const rates = useBidAskAdsRate(offer.country_code, offer.coin_currency);
  const ratio = ratioToMarket(offer.offer_type, price, rates);
  const isFar = isFarFromMarket(ratio, useServerEnv('escrow_acceptable_over_under_pricing_pertentage'));
  const percent = offer.offer_type === 'sell' ? worseBy('buy', price, rates.ask) : worseBy('sell', price, rates.bid);
  return isFar && percent ? divide(percent, 100) : undefined;
}
