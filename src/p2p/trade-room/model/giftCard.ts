import { translate } from '@/i18n/translate';
import type { TradeRecord } from '../records';

type Trade = Pick<TradeRecord, 'gift_card_type'>;

const lead = ({ gift_card_type }: Trade) => `${translate('card_code')} ${gift_card_type}: `;

/** How the code of a card stands in the chat, so that both of the trade find it again. */
export const cardMessage = (trade: Trade, code: string) => lead(trade) + code;
/** The code in such a message; nothing in any other. */
export const codeIn = (trade: Trade, content = '') =>
  content.startsWith(lead(trade)) ? [content.slice(lead(trade).length)] : [];
