import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentUserDetails } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { analyseKovra } from './actions';

/** Others mine all the time, and rooms pay by themselves. */
const EVERY = 30_000;

/** Keeps the figures fresh, while the page is in front. Another user has others. */
export function useMiningFigures() {
  const dispatch = useDispatch();
  const { currentUserId } = useCurrentUserDetails();
  const isInFront = useContext(FocusedContext);
  const load = () => void dispatch(analyseKovra());
  useEffect(() => {
    if (!isInFront) return;
    load();
    const timer = setInterval(load, EVERY);
    return () => clearInterval(timer);
  }, [currentUserId, isInFront]);
  useMissedMessages(() => {
    if (isInFront) load();
  });
}
