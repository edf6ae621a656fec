import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { Conversations } from './conversations/Conversations';
import { useLoadConversations } from './conversations/useLoadConversations';
import { useSubscribeToConversations } from './conversations/useSubscribeToConversations';
import { UserSearch } from './user-search/UserSearch';

interface ChatDashboardProps {
  /** With whom the open chat is. */
  open?: string;
  /** There is room for it beside the list. */
  isBeside?: boolean;
}

/** With whom the user writes, and a way to find somebody else. */
export function ChatDashboard({ open, isBeside = false }: ChatDashboardProps) {
  useSubscribeToConversations();
  return (
    <View style={styles.dashboard}>
      {/* On a phone the screen's own header says so. */}
      {!isNativeApp && (
        <VText heading={1} type="h2">
          {translate('chat')}
        </VText>
      )}
      <UserSearch />
      <Conversations {...useLoadConversations()} open={open} isBeside={isBeside} />
    </View>
  );
}

const styles = StyleSheet.create({ dashboard: { gap: 16, padding: 16 } });
