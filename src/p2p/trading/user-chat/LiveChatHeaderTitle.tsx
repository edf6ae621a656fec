/*
 * Heads a chat with the translated words and the other one's name, kept to one line and set off
 * from what follows by a border.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** With whom one writes. */
export const LiveChatHeaderTitle = ({ to }: { to: string }) => (
  <VText heading={1} type="l1" color="text700" bold numberOfLines={1} style={styles.title}>
    {`${translate('chat_with')} ${to}`}
  </VText>
);

const styles = StyleSheet.create({
  title: { padding: 16, borderBottomWidth: 1, borderBottomColor: COLORS.gray200, backgroundColor: COLORS.white },
});
