import { useDeferredValue } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { isDeepEqual } from '@/ui/shared';
import { selectSwapFormState, selectSwapQuoteStatus } from '../state/selectors';
import { swapKind } from './swapKind';

function selectShownQuote(state: RootState) {
  const status = selectSwapQuoteStatus(state);
  if (status !== 'ready') return status;
  const { sourceCoin, destinationCoin, orderType, swapEngine, ...form } = selectSwapFormState(state);
  return {
    sourceCoin: sourceCoin ?? '',
    destinationCoin: destinationCoin ?? '',
    orderType,
    kind: swapKind({ orderType, swapEngine }),
    sourceAmount: form.inputValues.sourceAmount ?? '',
    priceImpact: form.priceImpact,
    estimatedSwapRoute: form.estimatedSwapRoute,
  };
}

type Selected = ReturnType<typeof selectShownQuote>;
export type ShownQuote = Exclude<Selected, string>;

/** What stands there while the next quote is on its way is still worth reading. */
const isStillGood = (shown: Selected, next: Selected) => next === 'waiting' || isDeepEqual([shown], [next]);

/** The latest quote, for those who explain it. The amount itself is painted first. */
export function useShownQuote() {
  const quote = useDeferredValue(useSelector(selectShownQuote, isStillGood));
  return typeof quote === 'string' ? undefined : quote;
}
