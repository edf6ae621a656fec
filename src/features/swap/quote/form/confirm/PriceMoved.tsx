/*
 * Compares the live quote with the one the user is reading, and offers a dialog with the new
 * amount when the rate has fallen too far. `useWorseQuote` returns the current form only in that
 * case, and `PriceMoved` draws from that form.
 */
import { useSelector } from 'react-redux';
import { formatUniAmount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { useAfterTax } from '../explain/withheldTax';
import type { SwapFormState } from '../state/records';
import { selectSwapFormState, selectSwapQuoteStatus } from '../state/selectors';

/**
 * Destination coins per source coin. An empty or zero source amount divides by 1 instead, and a
 * destination amount that `exactly` gives nothing for counts as a rate of 0.
 */
const rateOf = ({ inputValues: { sourceAmount = 0, destinationAmount = 0 } }: SwapFormState) =>
  Number(exactly(destinationAmount)?.div(sourceAmount || 1) ?? 0);

/** The quote as it is now, when the price got worse than the user accepted while they were reading. */
export function useWorseQuote(seen: SwapFormState) {
  // Until the new quote is ready, the seen form stands in for it, so a half-loaded quote does not
  // raise the alarm.
  const now = useSelector((state: RootState) => {
    const form = selectSwapFormState(state);
    return selectSwapQuoteStatus(state) === 'ready' ? form : seen;
  });
  // With 100 received for 2, the seen rate is 50; a tolerance of 1 puts the limit at 49.5. A rate
  // of 49 is reported, 49.6 is not.
  const least = rateOf(seen) * (1 - seen.slippageTolerance / 100);
  return seen.orderType === 'market' && rateOf(now) < least ? now : undefined;
}

interface Props {
  now: SwapFormState;
  onCheckAgain(): void;
  onClose(): void;
}

/** Nobody says yes to an amount that is no longer to be had: they are asked again. */
export function PriceMoved({ now, onCheckAgain, onClose }: Props) {
  const destinationCoin = now.destinationCoin ?? '';
  const { left } = useAfterTax({
    sourceCoin: now.sourceCoin ?? '',
    destinationCoin,
    destinationAmount: now.inputValues.destinationAmount ?? 0,
  });
  return (
    <ConfirmDialog
      isOpened
      modalSize="md"
      title={translate('swap_check')}
      body={translate('swap_price_moved', {
        amount: formatUniAmount(left, destinationCoin, { unitFormat: 'unit', stripInsignificantZeros: true }),
      })}
      cancelText={translate('cancel')}
      confirmText={translate('swap_take_new_price')}
      onConfirm={onCheckAgain}
      onClose={onClose}
    />
  );
}
