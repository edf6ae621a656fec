import { inSeries } from '@/i18n';
import { translate } from '@/i18n/translate';
import { namesIn } from '../../offers/offer-price';
import type { TradeRecord } from '../records';
import { codeAfter } from './codeAfter';

type Trade = Pick<TradeRecord, 'gift_card_type'>;

/** The kind of card that a trade is paid with; an empty text where it is paid in another way. */
export const cardOf = ({ gift_card_type }: Trade) => inSeries(namesIn(gift_card_type));

const lead = (trade: Trade) => `${translate('card_code')} ${cardOf(trade)}: `;

/** How the code of a card stands in the chat, so that both of the trade find it again. */
export const cardMessage = (trade: Trade, code: string) => lead(trade) + code;
/** The code in such a message; nothing in any other. */
export const codeIn = (trade: Trade, content?: string) => {
  const code = codeAfter(cardOf(trade), content);
  return code ? [code] : [];
};
