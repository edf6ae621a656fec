import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EventPool, useExternalStore } from '@/core/market';
import type { SwapOrder } from '../../../orders/records';
import { refusalOf, selectSwapCreateError, swapCreateSlice } from '../../create';
import { resetCreateSwapResult } from '../../create/actions';

const ON_ITS_WAY = ['pending', 'placing', 'executing'];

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

  return {
    createError,
    isBeingProcessed: ON_ITS_WAY.includes(swap?.status ?? '') && swap?.ref !== told,
    resetCreateSwapResult: createError ? forget : () => setTold(swap?.ref),
  };
}
