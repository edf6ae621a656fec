/*
 * Shows the messages of a trade, lets one that was not sent be sent again, and reports them as
 * read while the screen is in focus.
 */
import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ThreadView } from '../../trading/chat/ThreadView';
import { messagesRead, submitMessage } from '../actions';
import { useTradeMessages } from '../useTrade';

/** What the two people of a trade have written. */
export function TradeMessages({ tradeRef }: { tradeRef: string }) {
  const dispatch = useDispatch();
  const { onLoad, ...thread } = useTradeMessages(tradeRef);

  const isSeen = useContext(FocusedContext);
  // Undefined while nothing is loaded or written. A new id runs the effect again, so a message
  // that arrives under the reader's eyes is marked too.
  const newest = thread.messages?.at(-1)?.id;
  useEffect(() => {
    if (isSeen && newest !== undefined) dispatch(messagesRead(tradeRef));
  }, [isSeen, newest, tradeRef, dispatch]);

  return <ThreadView thread={thread} onLoad={onLoad} onSendAgain={message => dispatch(submitMessage(message))} />;
}
