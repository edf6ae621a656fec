import { useContext, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ChatMessageList } from '../../trading/chat/ChatMessageList';
import { messagesRead, submitMessage } from '../actions';
import type { TradeMessage } from '../records';
import { useTradeMessages } from '../useTrade';
import { AttachmentDialog } from './AttachmentDialog';

/** What the two people of a trade have written, in a place of any height. */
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
      <ChatMessageList
        loading={fetchLoading}
        error={fetchError}
        onReload={onLoad}
        messages={messages}
        outgoing={outgoing}
        onSendAgain={message => dispatch(submitMessage(message))}
        onOpenPicture={setPicture}
      />
    </>
  );
}
