import { defineSlice } from '@/core/store';
import { offerToolbox } from '@/features/p2p/offers/offer-toolbox';
import type { OfferRecord, OfferType, OwnOffer } from '@/features/p2p/offers/records';
import {
  loadUserBuyOffers,
  loadUserBuyOffersError,
  loadUserBuyOffersSuccess,
  loadUserSellOffers,
  loadUserSellOffersError,
  loadUserSellOffersSuccess,
} from './actions';

/** By id, so they stand in its order. */
type Offers = Record<string, OwnOffer>;

interface UserOfferListState {
  /** Until both lists have been answered: with one alone an agent may look like none. */
  loading: boolean;
  awaited: OfferType[];
  error: string | null;
  userSellOffers: Offers;
  userBuyOffers: Offers;
}

const byId = (offers: OfferRecord[]): Offers => Object.fromEntries(offers.map(offer => [offer.id, offer]));

const ask = (state: UserOfferListState, side: OfferType): UserOfferListState => ({
  ...state,
  loading: true,
  awaited: [...state.awaited.filter(one => one !== side), side],
  error: null,
});

function answer(state: UserOfferListState, side: OfferType): UserOfferListState {
  const awaited = state.awaited.filter(one => one !== side);
  return { ...state, awaited, loading: awaited.length > 0 };
}

/** The agent's offers in the country's token. */
export const userOfferList = defineSlice<UserOfferListState>({
  key: 'userOfferList',
  initial: { loading: true, awaited: [], error: null, userSellOffers: {}, userBuyOffers: {} },
  on: on => {
    on(loadUserSellOffers, state => ask(state, 'sell'));
    on(loadUserBuyOffers, state => ask(state, 'buy'));
    // What went wrong with one list stays known when the other one arrives.
    on(loadUserSellOffersSuccess, (state, { offers }) => ({ ...answer(state, 'sell'), userSellOffers: byId(offers) }));
    on(loadUserBuyOffersSuccess, (state, { offers }) => ({ ...answer(state, 'buy'), userBuyOffers: byId(offers) }));
    on(loadUserSellOffersError, (state, { message }) => ({ ...answer(state, 'sell'), error: message }));
    on(loadUserBuyOffersError, (state, { message }) => ({ ...answer(state, 'buy'), error: message }));
    offerToolbox(on);
  },
  resetAtLogout: true,
});
