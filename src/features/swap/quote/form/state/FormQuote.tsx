import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EventPool, useExternalStore } from '@/core/market';
import { useIsMarketStale } from '@/core/market/staleness';
import type { RootState } from '@/core/store';
import { isDeepEqual } from '@/ui/shared';
import { useCalculateDestinationAmount, useCalculateSourceAmount } from '../../hooks';
import type { RecalculationInput } from '../../rates';
import { setSwapFormCalculatedData } from './actions';
import { selectQuoteInput } from './quoteInput';
import { selectSwapQuoteStatus } from './selectors';

/**
 * Keeps the quote of the swap form up to date, and with it the amount that nobody typed. A form places it once; it draws
 * nothing, so that the market can move without the form being drawn anew.
 */
export function FormQuote() {
  useExternalStore(EventPool.swapRoutes, ({ routes }) => routes); // they decide whether the pools are asked
  const input = useSelector((state: RootState) => selectQuoteInput(state), isDeepEqual);
  // A market that falls silent says so; one that is still on its way is waited for.
  const isStale = useIsMarketStale();
  const isThere = useExternalStore(EventPool.orderBooks, ({ hasAll }) => hasAll);
  return input && (isThere || isStale) ? <Quote {...input} /> : null;
}

function Quote(input: RecalculationInput) {
  const dispatch = useDispatch();
  const isSourceTyped = input.lastAmountInputName === 'sourceAmount';
  const brought = useCalculateDestinationAmount({ ...input, shouldRecalculateDestinationAmount: isSourceTyped });
  const paid = useCalculateSourceAmount({ ...input, shouldRecalculateSourceAmount: !isSourceTyped });
  const figures = isSourceTyped ? brought : paid;
  // Whoever goes back to what was quoted a moment ago gets the same figures again: nobody would hear of them.
  const isWaiting = useSelector(selectSwapQuoteStatus) === 'waiting';
  // Somebody waits for the amount: it is on its way to them before the browser paints again.
  useLayoutEffect(() => {
    if (figures) dispatch(setSwapFormCalculatedData(figures));
  }, [dispatch, figures, isWaiting]);
  return null;
}
