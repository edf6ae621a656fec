/*
 * Translates between an offer and the flat values of the form, in both directions. valuesOf fills
 * gaps with empty texts or defaults, so that each field has something to show. offerOf lays the
 * values over the opened offer. A field added to one direction usually needs its counterpart in
 * the other, or what is typed does not reach the offer.
 */
import type { Amount } from '@/core/market/records';
import { ofCoin } from '../../editing';
import type { OfferFormValues } from '../../records';
import { countryOfMoney } from './countryOfMoney';
import { chosenPaymentOf, paymentOf } from './payment';
import type { CreateAdsValues } from './records';

/**
 * Only null and undefined become an empty text; an amount of 0 stays "0".
 */
const textOf = (amount?: Amount | null) => String(amount ?? '');

/** What the form shows of an offer. */
export function valuesOf(offer: OfferFormValues): Omit<CreateAdsValues, 'touched'> {
  // The stated price type decides. Without one, an offer counts as fixed when it has a fixed
  // price.
  const isFixed = offer.coin_price_type ? offer.coin_price_type === 'fixed' : Boolean(offer.fixed_coin_price);
  return {
    offerType: offer.offer_type,
    assetValue: offer.coin_currency ?? '',
    withFiatValue: offer.currency ?? '',
    priceType: isFixed ? 'fixed' : 'dynamic',
    unitPrice: textOf(offer.fixed_coin_price),
    margin: Number(offer.margin) ? textOf(offer.margin) : '1',
    price: textOf(offer.price),
    quantity: textOf(offer.total_amount),
    orderLimitMin: textOf(offer.min_amount),
    orderLimitMax: textOf(offer.max_amount),
    paymentMethod: chosenPaymentOf(offer),
    paymentAccount: offer.payment_details ?? {},
    paymentTime: offer.payment_time ?? 15,
    selectedOfferTags: offer.tags ?? [],
    terms: offer.terms_of_trade ?? '',
    autoReplyMessage: offer.auto_reply_message ?? '',
  };
}

/** The offer that the form makes of the one it was opened with: what it does not show stays. */
export function offerOf(values: CreateAdsValues, opened: OfferFormValues): OfferFormValues {
  const { assetValue, withFiatValue, price, margin } = values;
  // The order matters, as later keys replace those of opened. The reference exchange changes only
  // when the coin differs from the opened one, so choosing the first coin again brings its
  // exchange back. Price and margin exclude each other: a price of "25000" sends margin as null,
  // an empty price sends null and the margin.
  return {
    ...opened,
    ...(assetValue !== opened.coin_currency && { reference_exchange: ofCoin(assetValue).reference_exchange }),
    offer_type: values.offerType,
    coin_currency: assetValue,
    currency: withFiatValue,
    country_code: countryOfMoney(withFiatValue, opened.country_code),
    coin_price_type: values.priceType,
    fixed_coin_price: values.unitPrice,
    price: price || null,
    margin: price ? null : margin,
    total_amount: values.quantity,
    min_amount: values.orderLimitMin,
    max_amount: values.orderLimitMax,
    ...paymentOf(values),
    payment_time: values.paymentTime,
    tags: values.selectedOfferTags,
    terms_of_trade: values.terms,
    auto_reply_message: values.autoReplyMessage,
  };
}
