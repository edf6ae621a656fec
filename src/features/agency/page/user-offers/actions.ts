import { action } from '@/core/store/action';
import type { OfferRecord } from '@/features/p2p/offers/records';
import type { AgencyOverview, EarningSummary } from '../records';

const type = (name: string) => `vantorix/fiat-agency/user-offers/${name}`;

/** Whose money it is about: "ngnk". */
interface InToken {
  coinCurrency: string;
}
interface Failure {
  message: string;
}

/** The agent's offers to sell the token: whoever buys it deposits money. */
export const loadUserSellOffers = action<InToken>(type('LOAD_USER_SELL_OFFERS'));
export const loadUserSellOffersSuccess = action<{ offers: OfferRecord[] }>(type('LOAD_USER_SELL_OFFERS_SUCCESS'));
export const loadUserSellOffersError = action<Failure>(type('LOAD_USER_SELL_OFFERS_ERROR'));

/** The agent's offers to buy the token: whoever sells it withdraws money. */
export const loadUserBuyOffers = action<InToken>(type('LOAD_USER_BUY_OFFERS'));
export const loadUserBuyOffersSuccess = action<{ offers: OfferRecord[] }>(type('LOAD_USER_BUY_OFFERS_SUCCESS'));
export const loadUserBuyOffersError = action<Failure>(type('LOAD_USER_BUY_OFFERS_ERROR'));

export const loadUserEarning = action<InToken>(type('LOAD_USER_EARNING'));
export const loadUserEarningSuccess = action<{ data: EarningSummary }>(type('LOAD_USER_EARNING_SUCCESS'));
export const loadUserEarningError = action<Failure>(type('LOAD_USER_EARNING_ERROR'));

export const loadOverview = action(type('LOAD_OVERVIEW'));
export const loadOverviewSuccess = action<{ data: AgencyOverview }>(type('LOAD_OVERVIEW_SUCCESS'));
export const loadOverviewError = action<Failure>(type('LOAD_OVERVIEW_ERROR'));
