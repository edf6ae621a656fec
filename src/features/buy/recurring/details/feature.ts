/*
 * Fetches the schedule for the details page and brings the slice that keeps it.
 */
import { takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { type Feature, untilLogout } from '@/core/store';
import { handleFetchScheduleDetail } from '../handleFetchScheduleDetail';
import { fetchScheduleDetail } from './actions';
import { recurringBuyScheduleDetails } from './slice';

export const watchRecurringBuyScheduleDetails = untilLogout(function* () {
  // A newer request cancels the one before, so a late answer cannot replace the schedule asked for
  // last.
  yield* takeLatest(fetchScheduleDetail, endsRefresh(handleFetchScheduleDetail));
});

export const scheduleDetailsFeature: Feature = {
  slices: [recurringBuyScheduleDetails],
  routines: { watchRecurringBuyScheduleDetails },
};
