import { add, divide, invalidAmount, multiply, parseFloatAmount, subtract } from '@/core/amounts';
import { selectAdsRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import type { OfferRecord } from '../records';
import { tradingFeeOf } from './tradingFee';

/** An offer as the server sent it, or the values of the form in which one is written. */
export type PricedOffer = Partial<OfferRecord> & { coin_price_type?: 'fixed' | 'dynamic' };

/** The owner pays the fee: who buys from them pays more than their price, who sells to them gets less. */
const withFee = ({ offer_type, coin_currency }: PricedOffer) => {
  const fee = tradingFeeOf(coin_currency);
  return offer_type === 'buy' ? subtract(1, fee) : add(1, fee);
};

/** A price, as it came or was typed. There is no price of 0: a field that holds one is as good as empty. */
const priceIn = (value: Amount | null | undefined) => {
  const price = invalidAmount(value) ? 0 : parseFloatAmount(value);
  return price > 0 ? price : undefined;
};

/** A form may still hold the fixed price of somebody who then chose the other kind. */
export const isFixedPrice = ({ coin_price_type, fixed_coin_price }: PricedOffer) =>
  coin_price_type ? coin_price_type === 'fixed' : priceIn(fixed_coin_price) !== undefined;

function marketPrice(offer: PricedOffer, exchangeRate: Amount | null | undefined) {
  const price = priceIn(offer.price);
  const rate = priceIn(exchangeRate);
  if (price) return rate && multiply(price, rate);

  const margin = priceIn(offer.margin);
  const side = offer.offer_type === 'buy' ? 'bid' : 'ask';
  const adsRate = priceIn(selectAdsRate(offer.country_code, offer.coin_currency, side));
  return margin && adsRate && divide(multiply(margin, adsRate), withFee(offer));
}

function withinLimit(price: number, offer: PricedOffer) {
  const limit = priceIn(offer.offer_type === 'buy' ? offer.max_coin_price : offer.min_coin_price);
  if (!limit) return price;
  return offer.offer_type === 'buy' ? Math.min(price, limit) : Math.max(price, limit);
}

/**
 * What the owner pays or gets for one coin, in the offer's money. Until the rates are known an offer has the price that
 * the server worked out; one that is still being written has none, which is no number.
 */
export function priceBeforeFee(offer: PricedOffer, exchangeRate: Amount | null | undefined): number {
  if (isFixedPrice(offer)) return priceIn(offer.fixed_coin_price) ?? Number.NaN;
  const price = marketPrice(offer, exchangeRate);
  if (price) return withinLimit(price, offer);
  return (offer.coin_price_type ? undefined : priceIn(offer.price_per_coin_before_fee)) ?? Number.NaN;
}

/** The same for whoever takes the offer. */
export const priceWithFee = (offer: PricedOffer, exchangeRate: Amount | null | undefined) =>
  multiply(priceBeforeFee(offer, exchangeRate), withFee(offer));
