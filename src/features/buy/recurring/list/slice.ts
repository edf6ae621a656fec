/*
 * Holds the listed page of schedules, the scope it was loaded for and the state of loading. Loads
 * replace the list, while a live update changes just the schedule concerned. Whether that schedule
 * stays, leaves or joins depends on comparing its scope with `lastFetchedScope`.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { RecurringBuySchedule, ScheduleScope } from '../records';
import { loadSchedules, loadSchedulesError, loadSchedulesSuccess, onUpdateSchedule } from './actions';

interface SchedulesState {
  loading: boolean;
  error: string | null;
  /** Of what is listed. */
  lastFetchedScope?: ScheduleScope;
  recurring_buy_schedules: RecurringBuySchedule[];
  meta?: PagingMeta;
}

export const recurringBuySchedulesList = defineSlice({
  key: 'recurringBuySchedulesList',
  initial: { loading: true, error: null, recurring_buy_schedules: [] } as SchedulesState,
  on: on => {
    // The old schedules stay while new ones load.
    on(loadSchedules, state => ({ ...state, loading: true, error: null }));
    // Builds the state from the answer alone, so schedules, scope and paging change together.
    on(loadSchedulesSuccess, (_, answer) => ({ ...answer, loading: false, error: null }));
    on(loadSchedulesError, (state, { message = '' }) => ({
      ...state,
      loading: false,
      error: message,
      recurring_buy_schedules: [],
    }));
    on(onUpdateSchedule, (state, changed) => ({
      ...state,
      recurring_buy_schedules: listWith(state, changed),
    }));
  },
  resetAtLogout: true,
});

/** A schedule that was paused leaves the list of those that run, and comes on top of the paused ones. */
function listWith(
  { recurring_buy_schedules: listed, lastFetchedScope, meta }: SchedulesState,
  changed: RecurringBuySchedule,
) {
  // With the ongoing list loaded, schedule 7 arriving as paused is removed here; if it was not
  // listed, nothing changes.
  if (changed.scope !== lastFetchedScope) return listed.filter(({ id }) => id !== changed.id);
  // A listed schedule is replaced where it stands, so the order is kept.
  if (listed.some(({ id }) => id === changed.id)) return listed.map(one => (one.id === changed.id ? changed : one));
  // A newcomer goes on top of page 1 only, which is also assumed without `meta`; on later pages
  // the top is not the start of the whole list.
  return (meta?.current_page ?? 1) === 1 ? [changed, ...listed] : listed;
}

export const selectRecurringBuySchedulesState = recurringBuySchedulesList.select;
