import { translate } from '@/i18n';
import type { OfferRecord, OfferType } from '../records';

/** Whoever goes from button to button hears whose offer it is. `side` is what the reader does. */
export const takeLabel = (side: OfferType | undefined, { username }: Pick<OfferRecord, 'username'>) =>
  translate(side === 'sell' ? 'offer_sell_to' : 'offer_buy_from', { username });
