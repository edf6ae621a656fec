import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { Conversations } from './conversations/Conversations';
import { useLoadConversations } from './conversations/useLoadConversations';
import { useSubscribeToConversations } from './conversations/useSubscribeToConversations';
import { UserSearch } from './user-search/UserSearch';

/** With whom the user writes, and a way to find somebody else. `open` names whose chat stands beside it. */
export function ChatDashboard({ open }: { open?: string }) {
  useSubscribeToConversations();
  return (
    <View style={styles.dashboard}>
      {/* On a phone the screen's own header says so. */}
      {!isNativeApp && (
        <VText heading={1} type="h3">
          {translate('chat')}
        </VText>
      )}
      <UserSearch />
      <Conversations {...useLoadConversations()} open={open} />
    </View>
  );
}

const styles = StyleSheet.create({ dashboard: { gap: 16, padding: 16 } });
