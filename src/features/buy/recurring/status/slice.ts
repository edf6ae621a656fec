import { defineSlice } from '@/core/store';
import { onUpdateSchedule } from '../list/actions';
import type { RecurringBuySchedule, ScheduleChange } from '../records';
import { confirmUpdateStatus, onUpdateStatusCompleted, updateStatus, updateStatusFailed } from './actions';

interface StatusState {
  schedule: RecurringBuySchedule | null;
  action: ScheduleChange | null;
  /** The server is doing it. */
  updating: boolean;
}

const nothing: StatusState = { schedule: null, action: null, updating: false };

/** The change of a schedule that its user is asked about. */
export const recurringBuyScheduleStatusUpdating = defineSlice({
  key: 'recurringBuyScheduleStatusUpdating',
  initial: nothing,
  on: on => {
    on(confirmUpdateStatus, (_, { schedule, action }) => ({ schedule, action, updating: false }));
    on(updateStatus, state => ({ ...state, updating: true }));
    on(updateStatusFailed, state => ({ ...state, updating: false }));
    on(onUpdateStatusCompleted, () => nothing);
    // Changed in another window meanwhile, or stopped for lack of money: the question no longer fits.
    on(onUpdateSchedule, (state, { id, scope }) =>
      !state.updating && state.schedule?.id === id && state.schedule.scope !== scope ? nothing : state,
    );
  },
  resetAtLogout: true,
});
