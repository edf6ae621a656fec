import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { useIsSeen } from '@/navigation/location/useIsSeen';
import type { Thread } from './thread';

/** Tells each time that the user sees what somebody else has written. */
export function useReading({ messages }: Pick<Thread, 'messages'>, tell: () => void) {
  const isSeen = useIsSeen();
  const userId = useSelector(selectUserId);
  const newest = messages?.findLast(({ user_id }) => user_id !== userId)?.id;
  useEffect(() => {
    if (isSeen && newest !== undefined) tell();
  }, [isSeen, newest]);
}
