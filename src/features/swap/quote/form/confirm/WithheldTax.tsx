/*
 * Draws the confirmation's line for the tax held back from a swap, in the destination coin and
 * with the rate in its label.
 */
import { formatUniAmount } from '@/core/amounts';
import { inPercent } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import { INDIA_TDS_DEDUCTION_PERCENTAGE } from '../../rules/constants';
import { useAfterTax } from '../explain/withheldTax';
import type { SwapConfirmProps } from './records';

/** What does not arrive, for whoever pays tax on the swap. */
export function WithheldTax(swap: Omit<SwapConfirmProps, 'onClose'>) {
  const { tax } = useAfterTax(swap);
  // Without a tax the whole line goes, so no zero is shown.
  if (!tax) return null;
  return (
    <Fact testID="withheld-tax" label={`TDS (${inPercent(INDIA_TDS_DEDUCTION_PERCENTAGE)})`}>
      {formatUniAmount(tax, swap.destinationCoin, { unitFormat: 'unit', stripInsignificantZeros: true })}
    </Fact>
  );
}
