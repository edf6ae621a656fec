/*
 * Keeps the details page's schedule, wholly by the reducers shared with editing.
 */
import { defineSlice } from '@/core/store';
import { notFetched, onFetched } from '../fetched';

export const recurringBuyScheduleDetails = defineSlice({
  key: 'recurringBuyScheduleDetails',
  initial: notFetched,
  on: onFetched,
  resetAtLogout: true,
});
