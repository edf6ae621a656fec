import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { fetchScheduleDetail } from './details/actions';
import type { FetchedSchedule } from './fetched';

/** The schedule that the address names, loaded each time its page comes to the front. Without one it leads to the list. */
export function useRouteSchedule(id: string | undefined, { schedule, loading, error }: FetchedSchedule) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const isInFront = useContext(FocusedContext);
  const onReload = () => void dispatch(fetchScheduleDetail({ id }));
  useEffect(() => {
    if (!isInFront) return;
    if (id) onReload();
    else stateGo({ type: 'root.recurringBuy' });
  }, [id, isInFront]);
  return { schedule: String(schedule?.id) === String(id) ? schedule : null, loading, error, onReload };
}
