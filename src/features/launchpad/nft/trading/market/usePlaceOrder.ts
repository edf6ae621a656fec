import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { Amount } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { selectSwapCreating } from '@/features/swap/quote/create';
import { createSwap, createSwapAmmLimit, resetCreateSwapResult } from '@/features/swap/quote/create/actions';
import { translate } from '@/i18n';
import { loadUserOrderBook } from '../actions';

interface OrderRequest {
  sourceAmount: Amount;
  sourceCoin: string;
  destinationCoin: string;
  estimatedDestinationAmount: Amount;
}

interface LimitOrderRequest extends OrderRequest {
  /** USDT for one NFT. */
  limitPrice: Amount;
}

type Command = Parameters<typeof createSwapAmmLimit>[0];

const commandOf = ({ sourceAmount, sourceCoin, destinationCoin, estimatedDestinationAmount }: OrderRequest) => ({
  source_coin: sourceCoin,
  destination_coin: destinationCoin,
  source_amount: String(sourceAmount),
  estimated_destination_amount: String(estimatedDestinationAmount),
});

/** Places an order and says what came of it. The promise is true exactly when it was placed. */
function usePlace() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  return useCallback(
    (
      { destinationCoin }: OrderRequest,
      place: (told: Pick<Command, 'afterSuccess' | 'afterFailure'>) => Parameters<typeof dispatch>[0],
    ) =>
      new Promise<boolean>(resolve => {
        // Another order is on its way: this one would be dropped without a word.
        if (selectSwapCreating(store.getState())) {
          noticeError(translate('artuvo_order_under_way'));
          return resolve(false);
        }
        dispatch(
          place({
            // The swap form has nothing to do with what came of it.
            afterSuccess() {
              dispatch(resetCreateSwapResult());
              // Whoever has placed it looks for it among their orders.
              const type = destinationCoin === 'usdt' ? 'sell' : 'buy';
              dispatch(loadUserOrderBook({ type, tabStatus: 'opening' }));
              noticeSuccess(translate('artuvo_buy_order_placed'));
              resolve(true);
            },
            afterFailure({ error }) {
              dispatch(resetCreateSwapResult());
              noticeError(error);
              resolve(false);
            },
          }),
        );
      }),
    [dispatch, store],
  );
}

/** For a price of one's own. The order waits until somebody takes it. */
export function usePlaceLimitOrder() {
  const place = usePlace();
  return (order: LimitOrderRequest) =>
    place(order, told => createSwapAmmLimit({ ...commandOf(order), limit_price: String(order.limitPrice), ...told }));
}

/** For what stands on offer. It brings what was estimated, for no more than the source amount, or nothing is bought. */
export function usePlaceMarketOrder() {
  const place = usePlace();
  return (order: OrderRequest) =>
    place(order, told => createSwap({ ...commandOf(order), order_type: 'market', ...told }));
}
