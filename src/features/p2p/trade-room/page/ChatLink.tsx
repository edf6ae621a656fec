import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { Badge } from '@/ui/classic/Badge';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { selectUnreadMessagesCount } from '../state';

/** Where the chat has no place beside the trade, the way to it stands at the top. */
export function ChatLink({ tradeRef }: { tradeRef: string }) {
  const stateGo = useStateGo();
  const unread = useSelector(selectUnreadMessagesCount(tradeRef, useSelector(selectUserId)));
  return (
    <Button
      testID="open-chat"
      type="text"
      size="small"
      paddingHorizontal="0"
      left={<Icon name="live-chat" size={20} color="primaryA" />}
      title={translate('chat')}
      right={unread > 0 && <Badge variant="danger" value={unread} />}
      onPress={() => stateGo({ type: 'root.tradeChat', payload: { tradeRef } })}
    />
  );
}
