import { useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { createExternalStore } from '@/core/market/externalStore';
import { selectTestingFeatures } from '@/core/session';
import { isDeepEqual } from '@/ui/shared';
import type { SwapQuoteFigures } from '../form/state/records';
import { type RecalculationInput, recalculateDestinationAmount, recalculateSourceAmount } from '../rates';
import { marketNow } from './marketNow';
import { useQuoting } from './useQuoting';

/** In ms. */
const ASK_AGAIN = 3000;

interface FormQuoteParams extends RecalculationInput {
  ammSwapPublished?: boolean;
}

function useFormQuote(
  recalculate: (input: RecalculationInput) => SwapQuoteFigures,
  form: FormQuoteParams,
  typed: 'sourceAmount' | 'destinationAmount',
  shouldRun: boolean,
) {
  const [quote] = useState(() => createExternalStore<SwapQuoteFigures | null>(null));
  const testingFeatures = useSelector(selectTestingFeatures);
  const { ammSwapPublished, ammSwapAvailable, absorbSwapAvailable, orderType, limitPrice } = form;
  const { sourceCoin, destinationCoin } = form;
  useQuoting(
    () => {
      const found = recalculate({ ...form, ...marketNow() });
      // The same figures again draw nothing anew.
      quote.setState(known => (known && isDeepEqual(known, found) ? known : found));
    },
    [
      ...[ammSwapPublished, ammSwapAvailable, absorbSwapAvailable, orderType, limitPrice],
      ...[sourceCoin, destinationCoin, form[typed], testingFeatures],
    ],
    { interval: ASK_AGAIN, shouldRun },
  );
  // Somebody waits for the amount. React puts a state that a timer sets behind the next frame, but not an outside value.
  return useSyncExternalStore(quote.subscribe, quote.getState);
}

/** What the form's source amount brings, while it is the one that was typed; null before the first quote. */
export const useCalculateDestinationAmount = ({
  shouldRecalculateDestinationAmount,
  ...form
}: FormQuoteParams & { shouldRecalculateDestinationAmount: boolean }) =>
  useFormQuote(recalculateDestinationAmount, form, 'sourceAmount', shouldRecalculateDestinationAmount);

/** What the form's destination amount costs, while it is the one that was typed; null before the first quote. */
export const useCalculateSourceAmount = ({
  shouldRecalculateSourceAmount,
  ...form
}: FormQuoteParams & { shouldRecalculateSourceAmount: boolean }) =>
  useFormQuote(recalculateSourceAmount, form, 'destinationAmount', shouldRecalculateSourceAmount);
