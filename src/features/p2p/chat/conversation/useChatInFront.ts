import { useContext, useEffect } from 'react';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { Thread } from './thread';

interface Chat {
  thread: Pick<Thread, 'messages' | 'fetchError'>;
  load(): void;
  /** News come from now on, … */
  follow(): void;
  /** … and no longer. */
  leave(): void;
}

/** Follows one chat, known by its name, live as long as the screen that shows it is in front. */
export function useChatInFront(name: string | number, { thread, load, follow, leave }: Chat) {
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront) return;
    follow();
    // What another screen shows already stays: its news come by themselves.
    if (!thread.messages || thread.fetchError) load();
    return leave;
  }, [name, isInFront]);
}
