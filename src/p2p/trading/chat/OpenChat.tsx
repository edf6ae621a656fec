import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import type { Written } from '../../trade-room/records';
import { type FooterOptions, LiveChatFooterContext, LiveChatFooterView, useFooter } from './composer';
import { ThreadView, type ThreadViewProps } from './ThreadView';

interface OpenChatProps<Own extends Written> extends ThreadViewProps<Own>, Partial<Omit<FooterOptions, 'submit'>> {
  /** Takes what was written to the chat that it belongs to. */
  onSubmit(written: Written): void;
}

/** What people have written to each other, and the place to write the next message. */
export function OpenChat<Own extends Written>({
  onSubmit,
  disableSendingMessage = false,
  disableUploadingImg = false,
  amongFriends,
  ...thread
}: OpenChatProps<Own>) {
  const footer = useFooter({ submit: onSubmit, disableSendingMessage, disableUploadingImg, amongFriends });
  return (
    <>
      <ThreadView {...thread} />
      {/* What is written where no chat could be opened would be seen by nobody, not even its writer. */}
      {!thread.thread.fetchError && (
        <View style={styles.foot}>
          <LiveChatFooterContext value={footer}>
            <LiveChatFooterView />
          </LiveChatFooterContext>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ foot: { borderTopWidth: 1, borderTopColor: COLORS.gray200 } });
