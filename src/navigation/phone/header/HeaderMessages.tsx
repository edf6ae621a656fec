import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import SystemMessages, { SystemMessagesDialog } from '../../system-messages';

/** What the operator tells everybody. Every tab has this in its header; only the one in front opens the messages. */
export const HeaderMessages = () => (
  <View>
    <SystemMessages />
    {useIsFocused() && <SystemMessagesDialog />}
  </View>
);
