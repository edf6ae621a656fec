/*
 * Keeps one page of one group of investments, with the ids in the order of the list and the
 * records by id. Loading replaces the page as a whole, while single records from commands, fetches
 * and the channel all go through follow, which decides whether they belong on it. Commands mark
 * their ref as ending when they begin, and only a failure takes the mark away.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  abortInvestment,
  abortInvestmentSuccess,
  hideDownloadNotice,
  investmentCommandError,
  loadInvestments,
  loadInvestmentsError,
  loadInvestmentsSuccess,
  requestDownloadInvestmentsSuccess,
  stopInvestment,
  stopInvestmentSuccess,
  updateInvestments,
} from './actions';
import type { InvestmentGroup, InvestmentRecord } from './records';
import { isUnderWay, latest } from './standing';

interface InvestmentsListState {
  /** Whose investments these are. */
  group?: InvestmentGroup;
  investmentIds: number[];
  investments: Record<number, InvestmentRecord | undefined>;
  loading: boolean;
  errorLoading: ApiError | null;
  meta: PagingMeta | null;
  /** The list that is on its way by mail, until the user has read so. */
  downloadNoticeType: InvestmentGroup | null;
  /** The refs of those that are being closed or cancelled. Their status tells when it is done. */
  ending: string[];
}

/**
 * What is dropped when the other group is opened, so that its tab does not show the wrong
 * investments meanwhile.
 */
const nothing = { investmentIds: [], investments: {}, meta: null };

export const investmentsList = defineSlice({
  key: 'investmentsList',
  initial: {
    ...nothing,
    loading: true,
    errorLoading: null,
    downloadNoticeType: null,
    ending: [],
  } as InvestmentsListState,
  on: on => {
    // Another page or a reload of the same group keeps the old records on view until the answer
    // comes: spreading false adds nothing.
    on(loadInvestments, (state, { status }) => ({
      ...state,
      ...(state.group !== status && nothing),
      group: status,
      loading: true,
      errorLoading: null,
    }));
    on(loadInvestmentsSuccess, (state, { investments, meta }) => ({
      ...state,
      investmentIds: investments.map(({ id }) => id),
      investments: Object.fromEntries(investments.map(one => [one.id, one])),
      meta,
      loading: false,
    }));
    on(loadInvestmentsError, (state, errorLoading) => ({ ...state, loading: false, errorLoading }));
    // All three actions carry a whole record, so one reducer serves them.
    for (const changed of [updateInvestments, stopInvestmentSuccess, abortInvestmentSuccess]) on(changed, follow);

    for (const begun of [stopInvestment, abortInvestment])
      on(begun, (state, { ref }) => ({ ...state, ending: [...state.ending, ref] }));
    // The filter removes the ref however often it was added.
    on(investmentCommandError, (state, { ref }) => ({ ...state, ending: state.ending.filter(one => one !== ref) }));

    on(requestDownloadInvestmentsSuccess, (state, downloadNoticeType) => ({ ...state, downloadNoticeType }));
    on(hideDownloadNotice, state => ({ ...state, downloadNoticeType: null }));
  },
  resetAtLogout: true,
});

/** A new one comes on top of the first page. One that has just ended stays where its owner saw it. */
function follow(state: InvestmentsListState, investment: InvestmentRecord): InvestmentsListState {
  const { investmentIds: ids, investments, meta, group } = state;
  const isKnown = ids.includes(investment.id);
  // Higher ids count as newer. With 12 and 9 on the first page, 13 is new and 10 is not; in an
  // empty list any id above 0 is.
  const isNew = meta?.current_page === 1 && group === 'open' && investment.id > (ids[0] ?? 0);
  // Handing back the same state leaves the list untouched by records that it does not show.
  if (!isKnown && !(isNew && isUnderWay(investment))) return state;
  // With 10 to a page, an eleventh id falls off the end, though its record stays in the map.
  // latest keeps a finished record from being replaced by an older, open one.
  return {
    ...state,
    investmentIds: isKnown ? ids : [investment.id, ...ids].slice(0, meta?.per_page),
    investments: { ...investments, [investment.id]: latest(investments[investment.id], investment) },
  };
}

/**
 * Undefined for an investment that has not been on a loaded page or come in since.
 */
export const selectInvestment = (state: RootState, id: number) => investmentsList.select(state).investments[id];
/** It is being closed or cancelled. */
export const selectIsEnding = (state: RootState, ref?: string) =>
  investmentsList.select(state).ending.includes(String(ref));
