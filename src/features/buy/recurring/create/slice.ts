/*
 * Keeps whether a schedule is being created and the id of the one just created. A success sets the
 * id, and a failure or a new start leaves none.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  clearRecurringBuyScheduleCreatedId,
  createRecurringBuySchedule,
  createRecurringBuyScheduleError,
  createRecurringBuyScheduleSuccess,
} from './actions';

interface CreateState {
  creating: boolean;
  /** Just set up, until the page has moved on. */
  createdId: number | null;
}

const idle: CreateState = { creating: false, createdId: null };

export const recurringBuyScheduleCreate = defineSlice({
  key: 'recurringBuyScheduleCreate',
  initial: idle,
  on: on => {
    // An id left from an earlier creation goes at once, so it is not taken for the result of this
    // one.
    on(createRecurringBuySchedule, () => ({ creating: true, createdId: null }));
    on(createRecurringBuyScheduleSuccess, (_, { id }) => ({ creating: false, createdId: id }));
    on(createRecurringBuyScheduleError, () => idle);
    // Leaves creating as it stands.
    on(clearRecurringBuyScheduleCreatedId, state => ({ ...state, createdId: null }));
  },
  resetAtLogout: true,
});

export const selectRecurringBuyScheduleCreateCreating = (state: RootState) =>
  recurringBuyScheduleCreate.select(state).creating;
export const selectRecurringBuyScheduleCreateCreatedId = (state: RootState) =>
  recurringBuyScheduleCreate.select(state).createdId;
