import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { Guard } from '@/ui/shared/states/Guard';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { SupportMark } from '../../chat/messages/SupportMark';
import type { TradeWithRole } from '../records';
import { selectUnreadMessagesCount } from '../state';
import { useTradeMessages } from '../useTrade';
import { LiveChatV2Btn } from './LiveChatV2Btn';
import { TradeMessagesPanel } from './TradeMessagesPanel';

/** The chat of a trade, whose faults never hide where to pay: beside it where there is room, else the way to its own screen. */
export function TradeThread({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const hasRoom = useLgScreen() && isWeb;
  const Thread = hasRoom ? TradeMessagesPanel : ChatEntry;
  return (
    <Guard fallback={retry => <LoadFailed message={translate('chat_unreadable')} onReload={retry} />}>
      <Thread tradeWithRole={tradeWithRole} />
    </Guard>
  );
}

/** Whoever looks at the trade sees what the partner said last, without leaving it. */
function ChatEntry({ tradeWithRole: { trade, partner } }: { tradeWithRole: TradeWithRole }) {
  const stateGo = useStateGo();
  const { messages = [] } = useTradeMessages(trade.ref);
  const unreadMessagesCount = useSelector(selectUnreadMessagesCount(trade.ref, useSelector(selectUserId)));
  const latest = messages.findLast(({ content }) => content);
  return (
    <Card testID="trade-thread" style={{ gap: 12 }}>
      {latest?.is_moderator && <SupportMark />}
      {latest && (
        <VText numberOfLines={2} bold={unreadMessagesCount > 0}>
          {latest.is_moderator ? latest.content : `${latest.sender_name}: ${latest.content}`}
        </VText>
      )}
      <LiveChatV2Btn
        title={`${translate('chat_with')} ${partner.username}`}
        unreadMessagesCount={unreadMessagesCount}
        onPress={() => stateGo({ type: 'root.tradeChat', payload: { tradeRef: trade.ref } })}
      />
    </Card>
  );
}
