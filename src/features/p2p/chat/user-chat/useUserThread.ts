import { useDispatch, useSelector } from 'react-redux';
import { useChatInFront } from '../conversation/useChatInFront';
import { loadMessage, subscribeMessageChange, unsubscribeMessageChange } from './actions';
import { selectUserThread } from './slice';

/** What the user and another one have written, followed live as long as the screen that shows it is in front. */
export function useUserThread(receiverUsername: string, loadMessageEndpoint?: string) {
  const dispatch = useDispatch();
  const thread = useSelector(selectUserThread(receiverUsername));
  const onLoad = () => void dispatch(loadMessage({ receiverUsername, page: 1, perPage: 100, loadMessageEndpoint }));
  useChatInFront(receiverUsername, {
    thread,
    load: onLoad,
    follow: () => void dispatch(subscribeMessageChange({ receiverUsername })),
    leave: () => void dispatch(unsubscribeMessageChange({ receiverUsername })),
  });
  return { ...thread, onLoad };
}
