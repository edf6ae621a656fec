import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { useIsSeen } from '@/navigation/location/useIsSeen';
import { subscribeToConversations, unsubscribeFromConversations } from './actions';

/** Follows the user's conversations live as long as the screen that lists them is in front. */
export function useSubscribeToConversations() {
  const dispatch = useDispatch();
  const userId = useSelector(selectUserId);
  const isSeen = useIsSeen();
  useEffect(() => {
    if (!isSeen || userId === undefined) return;
    dispatch(subscribeToConversations({ userId }));
    return () => void dispatch(unsubscribeFromConversations());
  }, [dispatch, userId, isSeen]);
}
