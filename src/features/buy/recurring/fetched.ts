import type { On } from '@/core/store';
import {
  fetchScheduleDetail,
  fetchScheduleDetailError,
  fetchScheduleDetailSuccess,
  onUpdateScheduleDetail,
} from './details/actions';
import type { RecurringBuySchedule } from './records';

/** One schedule, as its page and the page that changes it keep it. */
export interface FetchedSchedule {
  schedule: RecurringBuySchedule | null;
  loading: boolean;
  error: string | null;
}

export const notFetched: FetchedSchedule = { schedule: null, loading: true, error: null };

export function onFetched<State extends FetchedSchedule>(on: On<State>) {
  on(fetchScheduleDetail, (state, { id }) => {
    // What is asked for anew stays in sight meanwhile; another one does not.
    const isSame = String(state.schedule?.id) === String(id);
    return { ...state, schedule: isSame ? state.schedule : null, loading: true, error: null };
  });
  on(fetchScheduleDetailSuccess, (state, { schedule }) => ({ ...state, schedule, loading: false }));
  on(fetchScheduleDetailError, (state, { error }) => ({ ...state, schedule: null, loading: false, error }));
  on(onUpdateScheduleDetail, (state, facts) => {
    const isOther = state.schedule && facts.id !== undefined && facts.id !== state.schedule.id;
    return isOther ? state : { ...state, schedule: { ...state.schedule, ...facts } as RecurringBuySchedule };
  });
}
