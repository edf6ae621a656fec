import { defineSlice, type RootState } from '@/core/store';
import type { OfferRecord } from '../records';
import {
  clearOffers,
  createQuickTradeAmmSwap,
  createQuickTradeFiatDeposit,
  doneFindOffers,
  findOffersError,
  findOffersSuccess,
  findTargetOffers,
  foundAmmSwapForQuickTrade,
  quickTradeOrdered,
  setChangeCoinInputAfterFailed,
  setLoading,
  setQuickTradeFailed,
  setSourceTracking,
} from './actions';
import type { BestOffersCriteria } from './records';

export interface QuickTradeState {
  /** What is looked for, or was last. */
  criteria?: BestOffersCriteria;
  /** For what the offers here were found: while a search is running, those of the one before are still there. */
  answered?: BestOffersCriteria;
  loading: boolean;
  /** By id, as text. */
  offers: Record<string, OfferRecord>;
  /** The best offer first. */
  offersIds: string[];
  /** Grows with every search and when its offers are forgotten: an answer to an earlier one comes too late. */
  findingCount: number;
  /** Which of the offers is the one to take. */
  focusIndex: number;
  error?: string;
  failed: boolean;
  changedInputAfterFailed: boolean;
  /** What the liquidity pools would give instead. */
  ammSwap?: unknown;
  sourceTracking?: string;
  /** An order or a deposit is on its way to the server: the button for another one waits. */
  ordering: boolean;
}

const nothingFound = { offers: {}, offersIds: [], focusIndex: 0, error: undefined, ammSwap: undefined };
const initial: QuickTradeState = {
  ...nothingFound,
  loading: false,
  findingCount: 0,
  failed: false,
  changedInputAfterFailed: false,
  ordering: false,
};

/** The best offers for an amount. */
export const quickTradeSlice = defineSlice({
  key: 'quickTrade',
  initial,
  on: on => {
    on(findTargetOffers, (state, criteria) => ({
      ...state,
      criteria,
      loading: true,
      findingCount: state.findingCount + 1,
    }));
    on(findOffersSuccess, (state, offers) => ({
      ...state,
      ...nothingFound,
      answered: state.criteria,
      offers: Object.fromEntries(offers.map(offer => [offer.id, offer])),
      offersIds: offers.map(offer => String(offer.id)),
    }));
    on(findOffersError, (state, error) => ({ ...state, ...nothingFound, answered: state.criteria, error }));
    on(doneFindOffers, state => ({ ...state, loading: false }));
    on(clearOffers, state => ({
      ...state,
      ...nothingFound,
      criteria: undefined,
      answered: undefined,
      loading: false,
      failed: false,
      findingCount: state.findingCount + 1,
    }));
    on(setLoading, (state, loading) => ({ ...state, loading }));
    on(setQuickTradeFailed, (state, failed) => ({ ...state, failed }));
    on(setChangeCoinInputAfterFailed, (state, changedInputAfterFailed) => ({ ...state, changedInputAfterFailed }));
    on(foundAmmSwapForQuickTrade, (state, ammSwap) => ({ ...state, ammSwap }));
    on(setSourceTracking, (state, sourceTracking) => ({ ...state, sourceTracking }));

    on(createQuickTradeAmmSwap, state => ({ ...state, ordering: true }));
    on(createQuickTradeFiatDeposit, state => ({ ...state, ordering: true }));
    on(quickTradeOrdered, state => ({ ...state, ordering: false }));
  },
  resetAtLogout: true,
});

export const selectQuickTrade = (state: RootState) => quickTradeSlice.select(state);
