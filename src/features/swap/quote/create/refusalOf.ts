import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import type { SwapOrder } from '../../orders/records';

/** Why nothing comes of an order that had been placed, and where the coins are; nothing as long as it may still come. */
export function refusalOf(swap: SwapOrder | null) {
  if (swap?.status !== 'rejected') return null;
  const cameBack = translate('swap_order_returned_note', { coin: displayCurrency(swap.source_coin) });
  return [swap.status_explanation && translate(swap.status_explanation as string), cameBack].filter(Boolean).join(' ');
}
