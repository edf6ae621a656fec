import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadMessage, subscribeMessageChange, unsubscribeMessageChange } from './actions';
import { selectUserThread } from './slice';

/** What the user and another one have written, followed live as long as the screen that shows it is in front. */
export function useUserThread(receiverUsername: string, loadMessageEndpoint?: string) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const thread = useSelector(selectUserThread(receiverUsername));
  const isKnown = Boolean(thread.messages && !thread.fetchError);
  const onLoad = () => void dispatch(loadMessage({ receiverUsername, page: 1, perPage: 100, loadMessageEndpoint }));
  useEffect(() => {
    if (!isFocused) return;
    if (!isKnown) onLoad();
    dispatch(subscribeMessageChange({ receiverUsername }));
    return () => void dispatch(unsubscribeMessageChange({ receiverUsername }));
  }, [dispatch, receiverUsername, isFocused]);
  return { ...thread, onLoad };
}
