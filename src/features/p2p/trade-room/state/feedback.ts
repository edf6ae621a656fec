/*
 * Records how loading and sending feedback goes for each trade, and holds one flag, shared by all
 * trades, for asking for an app review. Actions name their trade by trade_ref, change merges the
 * news into that trade's entry, and the selectors read it back. No request is made here.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  askForAppReview,
  loadFeedback,
  loadFeedbackError,
  loadFeedbackSuccess,
  reviewed,
  submitFeedback,
  submitFeedbackError,
  submitFeedbackSuccess,
} from '../actions';
import type { TradeFeedback } from '../records';

export interface FeedbackEntry {
  fetchLoading?: boolean;
  fetchError?: boolean;
  /**
   * Undefined until a load or a submission succeeds; a later failure leaves the last value in
   * place.
   */
  feedback?: TradeFeedback | null;
  submitting?: boolean;
  submitError?: boolean;
  errorMessage?: string;
}

interface FeedbackState {
  /** By the trade's ref. */
  trades: Record<string, FeedbackEntry | undefined>;
  askForAppReview: boolean;
}

/**
 * Merges, so fields that next leaves out survive: a submission after a failed load keeps
 * fetchError true. A field given as undefined does overwrite, which is how submitFeedback wipes
 * the old errorMessage.
 */
const change = (state: FeedbackState, ref: string, next: FeedbackEntry): FeedbackState => ({
  ...state,
  trades: { ...state.trades, [ref]: { ...state.trades[ref], ...next } },
});

/** What the reader says about the partner of each trade. */
export const tradeFeedbackSlice = defineSlice({
  key: 'tradeFeedback',
  initial: { trades: {}, askForAppReview: false } as FeedbackState,
  on: on => {
    on(loadFeedback, (state, { trade_ref }) => change(state, trade_ref, { fetchLoading: true, fetchError: false }));
    on(loadFeedbackSuccess, (state, { trade_ref, feedback }) =>
      change(state, trade_ref, { fetchLoading: false, feedback }),
    );
    on(loadFeedbackError, (state, { trade_ref }) =>
      change(state, trade_ref, { fetchLoading: false, fetchError: true }),
    );
    on(submitFeedback, (state, { trade_ref }) =>
      change(state, trade_ref, { submitting: true, submitError: false, errorMessage: undefined }),
    );
    // submitError needs no reset here, as submitFeedback cleared it at the start.
    on(submitFeedbackSuccess, (state, { trade_ref, feedback }) =>
      change(state, trade_ref, { submitting: false, feedback }),
    );
    on(submitFeedbackError, (state, { trade_ref, error }) =>
      change(state, trade_ref, { submitting: false, submitError: true, errorMessage: error.message }),
    );
    on(askForAppReview, state => ({ ...state, askForAppReview: true }));
    on(reviewed, state => ({ ...state, askForAppReview: false }));
  },
  resetAtLogout: true,
});

/**
 * One shared object, so a trade without an entry yields the same reference each time and
 * useSelector sees no change.
 */
const none: FeedbackEntry = {};
export const selectTradeFeedback = (ref?: string) => (state: RootState) =>
  tradeFeedbackSlice.select(state).trades[ref ?? ''] ?? none;
export const selectAskForAppReview = (state: RootState) => tradeFeedbackSlice.select(state).askForAppReview;
