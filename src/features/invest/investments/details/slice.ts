/*
 * Holds the investment that was asked for last, with its loading flag and error. A request sets
 * the ref first; fetched records and live news then pass through one shared handler, which takes
 * in only those with that ref.
 */
import { defineSlice } from '@/core/store';
import {
  abortInvestmentSuccess,
  loadInvestment,
  loadInvestmentError,
  loadInvestmentSuccess,
  stopInvestmentSuccess,
  updateInvestments,
} from '../actions';
import type { InvestmentRecord } from '../records';
import { latest } from '../standing';

interface InvestmentDetailsState {
  /** Of the investment that was asked for last. */
  ref: string | null;
  investment: InvestmentRecord | null;
  loading: boolean;
  /** In words. */
  error: string | null;
}

export const investmentDetails = defineSlice({
  key: 'investmentDetails',
  initial: { ref: null, investment: null, loading: false, error: null } as InvestmentDetailsState,
  on: on => {
    // The former record stays in place while the new one loads, so readers must compare its ref
    // with the one asked for.
    on(loadInvestment, (state, { ref }) => ({ ...state, ref, loading: true, error: null }));
    on(loadInvestmentError, (state, { message }) => ({ ...state, loading: false, error: message }));
    for (const told of [loadInvestmentSuccess, updateInvestments, stopInvestmentSuccess, abortInvestmentSuccess])
      on(told, (state, investment) => {
        // News come of all investments, and answers late.
        if (state.ref !== String(investment.ref)) return { ...state, loading: false };
        // A record left over from another ref is not passed to latest as the one already known.
        const known = state.investment?.ref === investment.ref ? state.investment : null;
        return { ...state, investment: latest(known, investment), loading: false };
      });
  },
  resetAtLogout: true,
});
