import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import type { TradeMessage, Written } from '../trade-room/records';
import { AttachmentDialog } from './AttachmentDialog';
import { ChatMessageList } from './ChatMessageList';
import { byDay, type Days } from './conversation/byDay';
import type { Thread } from './conversation/thread';

export interface ThreadViewProps<Own extends Written> {
  thread: Thread<Own>;
  /** The thread's messages below the names of their days; below the dates when absent. */
  days?: Days;
  onLoad(): void;
  onSendAgain(message: Own): void;
}

/** What two people have written. It takes all the room there is, also as long as nothing stands in it. */
export function ThreadView<Own extends Written>({ thread, days, onLoad, onSendAgain }: ThreadViewProps<Own>) {
  const [picture, setPicture] = useState<TradeMessage>();
  const shown = useMemo(() => days ?? byDay(thread.messages, formatDate), [days, thread.messages]);
  return (
    <>
      <AttachmentDialog isModalOpen={Boolean(picture)} message={picture} onClose={() => setPicture(undefined)} />
      <View style={styles.messages}>
        <ChatMessageList
          loading={thread.fetchLoading}
          error={thread.fetchError}
          onReload={onLoad}
          days={shown}
          outgoing={thread.outgoing}
          onSendAgain={onSendAgain}
          onOpenPicture={setPicture}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ messages: { flex: 1 } });
