/*
 * Keeps the loaded rivals apart by side, coin and country, so a late answer for one part of the
 * market can't replace those of another. A newer answer for the same part replaces the older one
 * whole.
 */
import { defineSlice, type RootState } from '@/core/store';
import type { OfferRecord } from '../../offers/records';
import { loadRivalsSuccess, type MarketPart } from './actions';

interface Rivals {
  offers: OfferRecord[];
  count: number;
}

const keyOf = ({ offerType, coin, countryCode }: MarketPart) => `${offerType} ${coin} ${countryCode}`;

export const offerStandingSlice = defineSlice({
  key: 'offerStanding',
  /** By the part of the market. */
  initial: {} as Record<string, Rivals | undefined>,
  on: on => {
    on(loadRivalsSuccess, (state, { offers, count, ...part }) => ({ ...state, [keyOf(part)]: { offers, count } }));
  },
  resetAtLogout: true,
});

/**
 * Gives undefined until an answer for this part has arrived.
 */
export const selectRivals = (part: MarketPart) => (state: RootState) => offerStandingSlice.select(state)[keyOf(part)];
