import { useContext, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { Mission } from '../records';
import { loadMission, subscribeMissionStatusChange, unsubscribeMissionStatusChange } from './actions';
import { mission as slice } from './slice';

/** The mission that the page's address names, live as long as the page is in front. */
export function useLoadMission(missionId: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { data, fetchLoading, error } = useSelector(slice.select);
  const load = () => void dispatch(loadMission({ id: missionId }));
  useEffect(() => {
    if (!isInFront) return;
    load();
    dispatch(subscribeMissionStatusChange({ missionId }));
    return () => void dispatch(unsubscribeMissionStatusChange({ missionId }));
  }, [dispatch, missionId, isInFront]);

  // On the phone another mission can lie above this one. What is written here waits below it.
  const held = useRef<Mission>(undefined);
  if (String(data.id) === missionId) held.current = data as Mission;
  const mission = held.current;
  // What failed without a connection comes by itself once there is one again.
  useMissedMessages(() => {
    if (isInFront && !mission) load();
  });
  return { mission, isInFront, load, loading: !mission && fetchLoading, error: mission ? null : error };
}
