import { useSelector } from 'react-redux';
import { EventPool, useExternalStore } from '@/core/market';
import type { RootState } from '@/core/store';
import { selectQuoteInput } from '../state/quoteInput';

/** Whether somebody exchanges the pair. As long as the pools are on their way, nobody says that it isn't so. */
export function useIsPairSupported() {
  const isLoaded = useExternalStore(EventPool.swapRoutes, ({ routes }) => routes !== undefined);
  const isServed = useSelector((state: RootState) => {
    const { ammSwapAvailable, absorbSwapAvailable } = selectQuoteInput(state) ?? {};
    return Boolean(ammSwapAvailable || absorbSwapAvailable);
  });
  return !isLoaded || isServed;
}
