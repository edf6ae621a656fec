import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { EventPool, useExternalStore } from '@/core/market';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { SwapOrder } from '@/swap/orders/records';
import { selectSwapCreateError, swapCreateSlice } from '../../create';
import { resetCreateSwapResult } from '../../create/actions';

const ON_ITS_WAY = ['pending', 'placing', 'executing'];

/** Why nothing comes of an order that had been placed, and where the coins are. */
function refusalOf(swap: SwapOrder | null) {
  if (swap?.status !== 'rejected') return null;
  const cameBack = translate('swap_order_returned_note', { coin: displayCurrency(swap.source_coin) });
  return [swap.status_explanation && translate(swap.status_explanation as string), cameBack].filter(Boolean).join(' ');
}

/** The order that was placed here, as it stands by now. */
function usePlacedSwap() {
  const placed = useSelector(swapCreateSlice.select).swap;
  const latest = useExternalStore(EventPool.openSwaps, ({ swaps }) => placed && swaps[placed.ref]);
  return (latest as SwapOrder | undefined) ?? placed;
}

/** What there is to tell of the last swap. It is followed on after it was said to be on its way: it may still fail. */
export function useSwapOutcome() {
  const dispatch = useDispatch();
  const swap = usePlacedSwap();
  const createError = useSelector(selectSwapCreateError) ?? refusalOf(swap);
  const [told, setTold] = useState<string>();
  const forget = useCallback(() => void dispatch(resetCreateSwapResult()), [dispatch]);

  // Whoever comes back later needs not hear it again.
  const wasTold = useRef(false);
  wasTold.current = told !== undefined && told === swap?.ref;
  useEffect(() => () => void (wasTold.current && forget()), [forget]);

  // On phones the form may lie below another page.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront || !createError) return;
    noticeError(createError);
    forget();
  }, [isInFront, createError, forget]);

  return {
    createError,
    isBeingProcessed: ON_ITS_WAY.includes(swap?.status ?? '') && swap?.ref !== told,
    resetCreateSwapResult: createError ? forget : () => setTold(swap?.ref),
  };
}
