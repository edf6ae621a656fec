/*
 * Shows the chat with the user named in the route, under a title made from that name; the key on
 * LiveChat mounts a new one for each name, so component state does not pass from one chat to the
 * next.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { translate, withSpace } from '@/i18n';
import type { PageProps } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { ChatFrame } from '../ChatFrame';
import { ChatTitle } from '../ChatTitle';
import { LiveChat } from './LiveChat';

/** On a phone the screen's own header names the other one, and leads back. */
export function LiveChatPage({ match }: PageProps) {
  const { receiverUsername } = match.params;
  const title = `${withSpace(translate('chat_with'))}${receiverUsername}`;
  // void drops the result, because React would take a returned function for a cleanup.
  useEffect(() => void setTranslated(title), [title]);
  return (
    <ChatFrame>
      {!isNativeApp && <ChatTitle to={receiverUsername} />}
      <LiveChat key={receiverUsername} receiverUsername={receiverUsername} />
    </ChatFrame>
  );
}
