import { displayCurrency } from '@/core/amounts';
import { inOneText, translate } from '@/i18n';
import type { SwapOrder } from '../../orders/records';

/** Why nothing comes of an order that had been placed, and where the coins are; nothing as long as it may still come. */
export function refusalOf(swap: SwapOrder | null) {
  if (swap?.status !== 'rejected') return null;
  const cameBack = translate('swap_order_returned_note', { coin: displayCurrency(swap.source_coin) });
  return inOneText([reasonOf(swap), cameBack]);
}

/** In a whole sentence, of which the servers say only the name. */
const reasonOf = ({ status_explanation: reason }: SwapOrder) => reason && translate(reason as string);
