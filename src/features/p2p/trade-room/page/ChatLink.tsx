import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserId } from '@/core/session';
import { LiveChatV2Btn } from '../messages/LiveChatV2Btn';
import { selectUnreadMessagesCount } from '../state';

/** Where the chat has no place beside the trade, the way to it stands at the top. */
export function ChatLink({ tradeRef }: { tradeRef: string }) {
  const stateGo = useStateGo();
  return (
    <LiveChatV2Btn
      unreadMessagesCount={useSelector(selectUnreadMessagesCount(tradeRef, useSelector(selectUserId)))}
      onPress={() => stateGo({ type: 'root.tradeChat', payload: { tradeRef } })}
    />
  );
}
