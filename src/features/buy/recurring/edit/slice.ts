/*
 * Keeps the schedule being edited together with how its saving stands. The shared reducers look
 * after the fetch; those added here touch only editing and edittedId, so the schedule stays in
 * place under the form during a save.
 */
import { defineSlice } from '@/core/store';
import { type FetchedSchedule, notFetched, onFetched } from '../fetched';
import {
  clearRecurringBuyScheduleEdittedId,
  editRecurringBuySchedule,
  editRecurringBuyScheduleError,
  editRecurringBuyScheduleSuccess,
} from './actions';

interface EditState extends FetchedSchedule {
  editing: boolean;
  /** Just saved, until the page has moved on. */
  edittedId: number | null;
}

export const recurringBuyScheduleEdit = defineSlice({
  key: 'recurringBuyScheduleEdit',
  initial: { ...notFetched, editing: false, edittedId: null } as EditState,
  on: on => {
    onFetched(on);
    on(editRecurringBuySchedule, state => ({ ...state, editing: true, edittedId: null }));
    // Only the id is taken from the answer; the schedule held here waits for a fetch or an update
    // action.
    on(editRecurringBuyScheduleSuccess, (state, { id }) => ({ ...state, editing: false, edittedId: id }));
    on(editRecurringBuyScheduleError, state => ({ ...state, editing: false, edittedId: null }));
    on(clearRecurringBuyScheduleEdittedId, state => ({ ...state, edittedId: null }));
  },
  resetAtLogout: true,
});
