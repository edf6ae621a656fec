import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TradeMessage, Written } from '../../trade-room/records';
import { AttachmentDialog } from './AttachmentDialog';
import { ChatMessageList } from './ChatMessageList';
import type { Thread } from './conversation/thread';

interface ThreadViewProps<Own extends Written> {
  thread: Thread<Own>;
  /** Names a day, given in unix seconds; its date when absent. */
  dayLabel?(at: number): string;
  onLoad(): void;
  onSendAgain(message: Own): void;
}

/** What two people have written. It takes all the room there is, also as long as nothing stands in it. */
export function ThreadView<Own extends Written>({ thread, dayLabel, onLoad, onSendAgain }: ThreadViewProps<Own>) {
  const [picture, setPicture] = useState<TradeMessage>();
  return (
    <>
      <AttachmentDialog isModalOpen={Boolean(picture)} message={picture} onClose={() => setPicture(undefined)} />
      <View style={styles.messages}>
        <ChatMessageList
          loading={thread.fetchLoading}
          error={thread.fetchError}
          onReload={onLoad}
          messages={thread.messages}
          outgoing={thread.outgoing}
          dayLabel={dayLabel}
          onSendAgain={onSendAgain}
          onOpenPicture={setPicture}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ messages: { flex: 1 } });
