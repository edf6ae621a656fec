import { action } from '@/core/store/action';
import type { OffersAnswer, OffersRequest } from '../records';

const type = (name: string) => `vantorix/OffersList/${name}`;

export const loadOffers = action<OffersRequest>(type('LOAD_OFFERS'));
// Both carry the request that they answer: an older one no longer counts.
export const loadOffersSuccess = action<OffersAnswer & { request: OffersRequest }>(type('LOAD_OFFERS_SUCCESS'));
export const loadOffersError = action<{ request: OffersRequest; message: string }>(type('LOAD_OFFERS_ERROR'));
/** The first page of a list of which a later one is shown. */
export const offersFrontLoaded = action<OffersAnswer & { request: OffersRequest }>(type('OFFERS_FRONT_LOADED'));

/** Whom the reader sees has changed: the market is asked again. */
export const reloadMarket = action(type('RELOAD_MARKET'));

// What people look for in the market; every list is asked with it.
export const setPaymentMethods = action<{ paymentMethods: string[]; giftCardType?: string[] }>(
  type('SET_PAYMENT_METHODS'),
);
export const setFiatCountryCode = action<{ fiatCountryCode: string }>(type('SET_FIAT_COUNTRY_CODE'));
export const setGiftCardTypes = action<string[]>(type('SET_GIFT_CARD_TYPES'));

export const toggleOffers = action(type('TOGGLE_OFFERS'));
export const toggleOffersSuccess = action(type('TOGGLE_OFFERS_SUCCESS'));
export const toggleOffersError = action(type('TOGGLE_OFFERS_ERROR'));
