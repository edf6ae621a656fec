import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { AttachmentDialog } from '../../trading/chat/AttachmentDialog';
import { ChatMessageList } from '../../trading/chat/ChatMessageList';
import { messagesRead, submitMessage } from '../actions';
import type { TradeMessage } from '../records';
import { useTradeMessages } from '../useTrade';

/** What the two people of a trade have written. It takes all the room there is, also as long as nothing stands in it. */
export function TradeMessages({ tradeRef }: { tradeRef: string }) {
  const dispatch = useDispatch();
  const { messages, outgoing, fetchLoading, fetchError, onLoad } = useTradeMessages(tradeRef);
  const [picture, setPicture] = useState<TradeMessage>();

  const isSeen = useContext(FocusedContext);
  const newest = messages?.at(-1)?.id;
  useEffect(() => {
    if (isSeen && newest !== undefined) dispatch(messagesRead(tradeRef));
  }, [isSeen, newest, tradeRef, dispatch]);

  return (
    <>
      <AttachmentDialog isModalOpen={Boolean(picture)} message={picture} onClose={() => setPicture(undefined)} />
      <View style={styles.messages}>
        <ChatMessageList
          loading={fetchLoading}
          error={fetchError}
          onReload={onLoad}
          messages={messages}
          outgoing={outgoing}
          onSendAgain={message => dispatch(submitMessage(message))}
          onOpenPicture={setPicture}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ messages: { flex: 1 } });
