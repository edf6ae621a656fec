/*
 * Follows each report from submission to success or failure, one entry per trade, so that a screen
 * can show progress and the error text. The report's own content is not kept.
 */
import { defineSlice, type RootState } from '@/core/store';
import { submitTradeReport, submitTradeReportError, submitTradeReportSuccess } from '../actions';

interface ReportEntry {
  submitting?: boolean;
  submitError?: boolean;
  errorMessage?: string | null;
}

type Reports = Record<string, ReportEntry | undefined>;

const change = (state: Reports, ref: string, next: ReportEntry) => ({ ...state, [ref]: { ...state[ref], ...next } });
/**
 * Spelled out because change merges: leaving these fields out would carry the last failure into
 * the next attempt.
 */
const clear = { submitError: false, errorMessage: null };

/** Reports of a partner to the exchange, by the trade's ref. */
export const tradeReportSlice = defineSlice({
  key: 'tradeReport',
  initial: {} as Reports,
  on: on => {
    on(submitTradeReport, (state, { ref }) => change(state, ref, { submitting: true, ...clear }));
    on(submitTradeReportSuccess, (state, { ref }) => change(state, ref, { submitting: false, ...clear }));
    on(submitTradeReportError, (state, { ref, error }) =>
      change(state, ref, { submitting: false, submitError: true, errorMessage: error.message }),
    );
  },
  resetAtLogout: true,
});

/**
 * Shared by all trades without an entry, which keeps the selector's result stable between calls.
 */
const none: ReportEntry = {};
export const selectTradeReport = (ref?: string) => (state: RootState) =>
  tradeReportSlice.select(state)[ref ?? ''] ?? none;
