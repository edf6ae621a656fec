import { call, fork, put, select } from 'typed-redux-saga';
import { formatUniAmount } from '@/core/amounts';
import { reportError } from '@/core/analytics';
import { get, segment } from '@/core/http';
import { selectLocation } from '@/core/location';
import { keepFollowing } from '@/core/socket';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { joinSwapOrders } from '../../orders/followSwapOrders';
import type { SwapOrder } from '../../orders/records';
import { isOpenOrder, isPartlyDone } from '../../orders/standing';
import { createSwapSuccess, placedSwapEnded, resetCreateSwapResult } from './actions';
import { refusalOf } from './refusalOf';
import { swapCreateSlice } from './slice';

/** Follows what was placed to its end, wherever its user goes meanwhile. */
export function* watchPlacedOrders() {
  const open = new Set<string>();

  function* hear(order: SwapOrder) {
    if (isOpenOrder(order) || !open.delete(order.ref)) return;
    yield* put(placedSwapEnded({ swap: order }));
    yield* tell(order);
  }
  function* join(ref: string) {
    open.add(ref);
    return yield* joinSwapOrders(hear);
  }
  function* catchUp(ref: string) {
    try {
      yield* hear(yield* call(get<SwapOrder>, `/api/v1/swap_orders/${segment(ref)}`));
    } catch (error) {
      reportError(error); // the next news, or the list of orders, tells of it
    }
  }
  yield* fork(keepFollowing, {
    open: createSwapSuccess,
    close: placedSwapEnded,
    refOf: ({ swap }: { swap: SwapOrder }) => swap.ref,
    join,
    catchUp,
  });
}

/** By now its user thinks of something else. */
function named(order: SwapOrder) {
  const { source_amount, source_coin } = order;
  const amount = formatUniAmount(source_amount, source_coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  return translate(isPartlyDone(order) ? 'swap_order_partly_done' : 'swap_order_not_done', { amount });
}

/**
 * The form says by itself how the order ended that it placed last, and the order's own page does. Anywhere else only bad
 * news is worth a notice.
 */
function* tell(order: SwapOrder) {
  const { type, payload } = yield* select(selectLocation);
  const isKnownToForm = (yield* select(swapCreateSlice.select)).swap?.ref === order.ref;
  if (type === 'root.swapForm' && isKnownToForm) return;
  const refusal = refusalOf(order);
  const ownPage = payload.ref ?? payload.orderRef;
  if (refusal && ownPage !== order.ref) noticeError(`${named(order)} ${refusal}`);
  // Whoever comes back to the form must not read that it is still on its way.
  if (isKnownToForm) yield* put(resetCreateSwapResult());
}
