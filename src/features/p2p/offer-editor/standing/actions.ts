import { action } from '@/core/store/action';
import type { OfferRecord, OfferType } from '../../offers/records';

const type = (name: string) => `vantorix/OfferEdit/Standing/${name}`;

/** The part of the market in which an offer will stand. */
export interface MarketPart {
  offerType: OfferType;
  coin: string;
  countryCode: string;
}

/** Asks for the offers beside which one that is being written will stand. */
export const loadRivals = action<MarketPart>(type('LOAD_RIVALS'));
/** The best ones of `count`. */
export const loadRivalsSuccess = action<MarketPart & { offers: OfferRecord[]; count: number }>(
  type('LOAD_RIVALS_SUCCESS'),
);
