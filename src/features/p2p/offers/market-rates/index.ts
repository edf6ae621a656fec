import { isFiatToken } from '@/core/amounts';
import { selectAdsRate, useBidAskAdsRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import { worseBy } from '@/core/market/worseBy';
import { type PricedOffer, priceWithFee } from '../offer-price/offerPrice';

interface MarketRates {
  /** What the market pays for one coin, and what it asks. */
  bid?: Amount;
  ask?: Amount;
}

/** Nobody quotes the tokens of a country's money: one of them is worth one of it. */
const PAR: MarketRates = { bid: 1, ask: 1 };
/** In per cent. Their prices lie so close together that a zero too few is a slip. */
const USUAL_FOR_TOKENS = 2;

/** The prices to which an offer is compared. */
export function useMarketRatesOf({ country_code, coin_currency }: PricedOffer): MarketRates {
  const rates = useBidAskAdsRate(country_code, coin_currency);
  return isFiatToken(coin_currency) ? PAR : rates;
}

/** By how many per cent its owner would do better at the market; nothing while the price is as good. */
export function lossToMarket(offer: PricedOffer, exchangeRate: Amount | null | undefined) {
  const { offer_type: side, coin_currency: coin, country_code: country } = offer;
  if (!side) return undefined;
  const isToken = isFiatToken(coin);
  const market = isToken ? 1 : selectAdsRate(country, coin, side === 'buy' ? 'ask' : 'bid');
  const loss = worseBy(side, priceWithFee(offer, exchangeRate), market);
  return isToken && loss !== undefined && loss < USUAL_FOR_TOKENS ? undefined : loss;
}
