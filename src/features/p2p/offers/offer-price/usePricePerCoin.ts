import { useExchangeRateByExchange } from '@/core/market';
import { OfferPriceCalculator } from './OfferPriceCalculator';
import type { PricedOffer } from './offerPrice';

/** What one coin costs or brings whoever takes the offer. It follows the live rate; no number while there is no price. */
export const usePricePerCoin = (offer: PricedOffer) =>
  new OfferPriceCalculator(offer, useExchangeRateByExchange(offer.reference_exchange ?? '')).pricePerCoin;

/** The same when a tax is withheld from who sells: what really arrives. */
export const usePriceAfterTax = (offer: PricedOffer) =>
  new OfferPriceCalculator(offer, useExchangeRateByExchange(offer.reference_exchange ?? '')).pricePerCoinWithTax;
