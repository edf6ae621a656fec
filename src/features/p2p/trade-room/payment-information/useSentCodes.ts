import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { cardOf, codeIn } from '../model/giftCard';
import type { TradeRecord } from '../records';
import { selectTradeThread } from '../state';

/** The codes of gift cards that the reader has given in this trade. */
export function useSentCodes(trade: TradeRecord) {
  const userId = useSelector(selectUserId);
  const { messages = [] } = useSelector(selectTradeThread(trade.ref));
  if (!cardOf(trade)) return [];
  return messages.flatMap(({ user_id, content }) => (user_id === userId ? codeIn(trade, content) : []));
}
