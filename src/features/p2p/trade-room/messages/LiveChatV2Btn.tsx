/*
 * A small button that calls onPress and carries a badge beside its label when there are unread
 * messages.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Badge } from '@/ui/classic/Badge';
import { IconWithText } from '@/ui/classic/IconWithText';
import { DEFAULT_ICON_PROPS_24 } from '@/ui/classic/iconProps';
import { Button } from '@/ui/kit/Button';

interface LiveChatV2BtnProps {
  onPress(): void;
  /**
   * Missing counts as 0, and 0 shows no badge. The comparison with 0 also matters for rendering: a
   * bare count before && would put the number 0 straight into a View, which React Native does not
   * allow outside a text element.
   */
  unreadMessagesCount?: number;
}

/** Opens the chat of a trade, and says how much is new in it. */
export const LiveChatV2Btn = ({ onPress, unreadMessagesCount = 0 }: LiveChatV2BtnProps) => (
  <Button
    testID="trade-live-chat-btn"
    size="small"
    backgroundColor="violet100"
    onPress={onPress}
    title={
      <View style={styles.title}>
        <IconWithText icon="live-chat" iconProps={DEFAULT_ICON_PROPS_24} spacing="xs">
          {translate('live_chat')}
        </IconWithText>
        {unreadMessagesCount > 0 && (
          <Badge variant="danger" size="md" testID="trade-unread-messages-count" value={unreadMessagesCount} />
        )}
      </View>
    }
  />
);

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
