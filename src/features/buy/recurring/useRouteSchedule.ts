/*
 * Loads the schedule whose id is in the route and returns it with its loading state and a reload
 * callback; a missing id redirects to the list.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { fetchScheduleDetail } from './details/actions';
import type { FetchedSchedule } from './fetched';

/** The schedule that the address names. Without one it leads to the list. */
export function useRouteSchedule(id: string | undefined, { schedule, loading, error }: FetchedSchedule) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const onReload = () => void dispatch(fetchScheduleDetail({ id }));
  useEffect(() => {
    if (id) onReload();
    else stateGo({ type: 'root.recurringBuy', payload: { redirect: true } });
  }, [id]);
  // Hides a previously loaded schedule, say 7, once the route says "8".
  return { schedule: String(schedule?.id) === String(id) ? schedule : null, loading, error, onReload };
}
