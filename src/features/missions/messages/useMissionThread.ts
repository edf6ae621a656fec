import { useDispatch, useSelector } from 'react-redux';
import { useChatInFront } from '@/features/p2p/chat/conversation/useChatInFront';
import { loadMissionMessages, subscribeToMissionMessages, unsubscribeFromMissionMessages } from './actions';
import { selectMissionThread } from './slice';

/** What was written in a mission, followed live as long as its page is in front. */
export function useMissionThread(missionId: number) {
  const dispatch = useDispatch();
  const thread = useSelector(selectMissionThread(missionId));
  const onLoad = () => void dispatch(loadMissionMessages({ missionId }));
  useChatInFront(missionId, {
    thread,
    load: onLoad,
    follow: () => void dispatch(subscribeToMissionMessages({ missionId })),
    leave: () => void dispatch(unsubscribeFromMissionMessages({ missionId })),
  });
  return { ...thread, onLoad };
}
