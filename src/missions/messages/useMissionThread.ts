/*
 * Connects a page to its mission's thread: it loads what is not known yet, subscribes while the
 * page is in front, and unsubscribes when it leaves.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadMissionMessages, subscribeToMissionMessages, unsubscribeFromMissionMessages } from './actions';
import { selectMissionThread } from './slice';

/** What was written in a mission, followed live as long as its page is in front. */
export function useMissionThread(missionId: number) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const thread = useSelector(selectMissionThread(missionId));
  // A thread whose last fetch failed counts as unknown, even if it has messages. This is read only
  // when the effect runs, so a failure does not set off another load at once.
  const isKnown = Boolean(thread.messages && !thread.fetchError);
  const onLoad = () => void dispatch(loadMissionMessages({ missionId }));
  useEffect(() => {
    if (!isInFront) return;
    if (!isKnown) onLoad();
    dispatch(subscribeToMissionMessages({ missionId }));
    return () => void dispatch(unsubscribeFromMissionMessages({ missionId }));
  }, [dispatch, missionId, isInFront]);
  return { ...thread, onLoad };
}
