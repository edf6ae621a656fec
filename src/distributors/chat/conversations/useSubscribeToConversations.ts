import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { subscribeToConversations, unsubscribeFromConversations } from './actions';

/** Follows the user's conversations live as long as the screen that lists them is in front. */
export function useSubscribeToConversations() {
  const dispatch = useDispatch();
  const userId = useSelector(selectUserId);
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront || userId === undefined) return;
    dispatch(subscribeToConversations({ userId }));
    return () => void dispatch(unsubscribeFromConversations());
  }, [dispatch, userId, isInFront]);
}
