/*
 * Joins the thread of a trade to the shared ThreadView, reports it as read through useReading, and
 * submits a message again on request. The key gives another trade a fresh view, without the former
 * one's state.
 */
import { useDispatch } from 'react-redux';
import { useReading } from '../../chat/conversation/useReading';
import { ThreadView } from '../../chat/ThreadView';
import { messagesRead, submitMessage } from '../actions';
import { useTradeMessages } from '../useTrade';

/** What the two people of a trade have written. */
export function TradeMessages({ tradeRef }: { tradeRef: string }) {
  const dispatch = useDispatch();
  const { onLoad, ...thread } = useTradeMessages(tradeRef);
  useReading(thread, () => dispatch(messagesRead(tradeRef)));
  return (
    <ThreadView
      key={tradeRef}
      thread={thread}
      onLoad={onLoad}
      onSendAgain={message => dispatch(submitMessage(message))}
    />
  );
}
