/*
 * Shows a chat icon with the number of unread messages of one trade, and nothing at all when the
 * number is zero.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { VText } from '@/ui/kit/VText';
import { selectUnreadMessagesCount, useTradeMessages } from '../../../trade-room';

/** How much the partner of a trade has written since its reader last looked, as it comes. */
export function UnreadMessages({ tradeRef }: { tradeRef: string }) {
  useTradeMessages(tradeRef);
  // Whose messages count as unread depends on the reader, hence the inner selector. Both selectors
  // run before the early return, so the order of hooks stays the same when the count drops to
  // zero.
  const count = useSelector(selectUnreadMessagesCount(tradeRef, useSelector(selectUserId)));
  if (count === 0) return null;
  return (
    <View role="img" aria-label={translate('trade_unread_messages', { count })}>
      <IconWithText icon="live-chat" spacing="xs" iconProps={{ color: 'primaryA' }}>
        <VText type="l5" bold color="primaryA">
          {count}
        </VText>
      </IconWithText>
    </View>
  );
}
