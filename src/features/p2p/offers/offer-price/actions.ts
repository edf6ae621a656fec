import { action } from '@/core/store/action';
import type { OfferRecord } from '../records';

const type = (name: string) => `vantorix/Shared/price-reloader/${name}`;

/** The offer page shows this offer: its prices are worked out from the live rate. Only for the offer just loaded. */
export const addOffer = action<OfferRecord>(type('ADD_OFFER'));
/** Asks for the exchange rates once a minute from now on. Once for the life of the store. */
export const initPriceReloader = action(type('INIT_PRICE_RELOADER'));
export const reloadOfferPrices = action(type('RELOAD_OFFER_PRICES'));
