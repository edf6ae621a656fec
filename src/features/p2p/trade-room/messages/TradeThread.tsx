/*
 * Shows a trade's chat in one of two forms, both inside a Guard whose fallback offers a retry. The
 * short form reads the messages through useTradeMessages and the unread count from the store, so a
 * message pushed into the store shows up without a reload. It links to the chat's own screen by
 * the trade's ref. A moderator's words carry SupportMark and leave out the sender's name, because
 * a name alone proves nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { Surface } from '@/ui/base/Surface';
import { Badge } from '@/ui/classic/Badge';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { Guard } from '@/ui/shared/states/Guard';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { SupportMark } from '../../chat/messages/SupportMark';
import type { TradeWithRole } from '../records';
import { selectUnreadMessagesCount } from '../state';
import { useTradeMessages } from '../useTrade';
import { TradeMessagesPanel } from './TradeMessagesPanel';

/** The chat of a trade, whose faults never hide where to pay: beside it where there is room, else the way to its own screen. */
export function TradeThread({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // The hook stands before isWeb so that it runs in every render. A wide screen that is not web
  // still gets the short form.
  const hasRoom = useLgScreen() && isWeb;
  const Thread = hasRoom ? TradeMessagesPanel : ChatEntry;
  return (
    <Guard fallback={retry => <LoadFailed message={translate('chat_unreadable')} onReload={retry} />}>
      <Thread tradeWithRole={tradeWithRole} />
    </Guard>
  );
}

/** Whoever looks at the trade sees what was said last, without leaving it. */
function ChatEntry({ tradeWithRole: { trade } }: { tradeWithRole: TradeWithRole }) {
  const link = usePageLink({ type: 'root.tradeChat', payload: { tradeRef: trade.ref } });
  const { messages = [] } = useTradeMessages(trade.ref);
  const unread = useSelector(selectUnreadMessagesCount(trade.ref, useSelector(selectUserId)));
  // Searches from the end and passes over messages without words, such as a lone picture, so the
  // line shown can be older than the last message.
  const latest = messages.findLast(({ content }) => content);
  // Has to stay below the hooks, whose number may not change between renders. Without messages, as
  // before they are loaded, nothing is drawn.
  if (!latest) return null;
  return (
    <Surface testID="trade-thread" {...link} style={styles.latest}>
      <View style={styles.words}>
        {latest.is_moderator && <SupportMark />}
        <VText numberOfLines={2} bold={unread > 0}>
          {latest.is_moderator ? latest.content : `${latest.sender_name}: ${latest.content}`}
        </VText>
      </View>
      {unread > 0 && <Badge variant="danger" size="md" value={unread} />}
      <Icon name="right" size={16} color="text500" />
    </Surface>
  );
}

const styles = StyleSheet.create({
  latest: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    marginBottom: 12,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  words: { flexGrow: 1, flexShrink: 1, gap: 4 },
});
