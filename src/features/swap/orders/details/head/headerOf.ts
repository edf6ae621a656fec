/*
 * Turns an order into a fixed set of title, icon, colours and note, asking first whether it is
 * partly done, then whether it is halted, and last what its status is. `note` stays a function
 * that the caller runs with the order, so coins and waiting time are read when the header is
 * drawn.
 */
import { displayCurrency } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { translate } from '@/i18n';
import type { SwapOrder } from '../../records';
import { isHalted, isPartlyDone } from '../../standing';

const cameBack = ({ source_coin }: SwapOrder) =>
  translate('swap_order_returned_note', { coin: displayCurrency(source_coin) });

const failed = { icon: 'error-circle', color: 'red500', background: 'danger-lightest', note: cameBack } as const;

/** In seconds. Whoever has waited longer no longer reads of a minute. */
const LONG = 300;

const processing = {
  title: 'transaction_processing',
  icon: 'in-progress',
  color: 'yellow500',
  background: 'warning-lightest',
  note: ({ order_type, status, created_at_timestamp }: SwapOrder) => {
    if (order_type !== 'limit') {
      // An order made 1,200 seconds ago is late, one made exactly 300 seconds ago is not yet. Both
      // times are in the server's seconds.
      const isLate = serverSeconds() - created_at_timestamp > LONG;
      return translate(isLate ? 'swap_order_being_processed' : 'swap_order_usual_time');
    }
    return translate(status === 'partial_filled' ? 'swap_order_rest_waits' : 'swap_confirm_with_your_price');
  },
} as const;

const ended = {
  filled: {
    title: 'transaction_successful',
    icon: 'check-circle',
    color: 'green500',
    background: 'success-lightest',
    note: ({ destination_coin, amm_position_ref }: SwapOrder) =>
      translate(amm_position_ref ? 'swap_order_in_pool_note' : 'swap_order_filled_note', {
        coin: displayCurrency(destination_coin),
      }),
  },
  cancelled: { ...failed, title: 'transaction_failed' },
  // What was turned down will not come: nobody should wait for it.
  rejected: { ...failed, title: 'status_rejected' },
} as const;

/**
 * The text's key is built from the status, so a status that counts as halted needs a `status_…`
 * text.
 */
const halted = { ...processing, note: ({ status }: SwapOrder) => translate(`status_${status}`) } as const;

const partlyDone = { ...processing, icon: 'error-circle', title: 'status_partial_filled', note: cameBack } as const;

/** How an order stands, in words and colour, and what comes next. */
export function headerOf(order: SwapOrder) {
  // Asked before the status, or a rejected order with a part swapped would read as wholly
  // rejected.
  if (isPartlyDone(order)) return partlyDone;
  if (isHalted(order)) return halted;
  // A status that `ended` doesn't name, such as `pending`, falls through to `processing`.
  return ended[order.status as keyof typeof ended] ?? processing;
}
