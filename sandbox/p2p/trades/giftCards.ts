import { codeAfter } from '@/features/p2p/trade-room/model/codeAfter';
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import type { Trade } from './tradeBook';
import { wayToPay } from './wayToPay';

/** The kind of gift card that a trade is paid with, if it is. */
export const cardOfTrade = ({ offer_data, payment_details }: Trade) =>
  wayToPay(offer_data, payment_details).gift_card_type;

/** Nobody has paid with a gift card whose code the seller does not have. */
export function lacksCode(trade: Trade, messages: TradeMessage[]) {
  const card = cardOfTrade(trade);
  return Boolean(card && !messages.some(one => one.user_id === trade.buyer.id && codeAfter(card, one.content)));
}
