/*
 * Shows the range of swap fees from the store and starts their load when it mounts. The dispatched
 * action reaches the routine, whose answer lands in the slice, and the component draws what the
 * slice then holds. The button for another try dispatches the same action, so both ways share one
 * path.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { formatCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/classic';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { Fact, Facts } from '@/ui/shared/Facts';
import { FeeNote } from '../FeeNote';
import { FeeSection } from '../FeeSection';
import { loadSwapFees } from './actions';
import { swapFeesSlice } from './slice';

/** For one coin into another. */
export function SwapFee({ sortedOrder }: { sortedOrder: number }) {
  const dispatch = useDispatch();
  const load = () => void dispatch(loadSwapFees());
  // The empty list means one load per mount. `load` returns nothing, as React would take a
  // returned value for a cleanup function.
  useEffect(load, []);
  // Fees win over an error, so a later failure leaves the table in place. Neither fees nor an
  // error means still waiting, and shows the skeleton.
  const { fees, error } = useSelector(swapFeesSlice.select);
  return (
    <FeeSection sortedOrder={sortedOrder} title={translate('swap')}>
      {fees && (
        <Card>
          <Facts>
            <Fact label={translate('fees_swap_at_market_price')}>{rangeOf(fees.atMarketPrice)}</Fact>
            <Fact label={translate('fees_swap_at_own_price')}>{rangeOf(fees.atOwnPrice)}</Fact>
          </Facts>
        </Card>
      )}
      {!fees &&
        (error === null ? <Skeleton rows={2} rowHeight={60} /> : <LoadFailed message={error} onReload={load} />)}
      <FeeNote note={translate('fees_swap_note')} />
    </FeeSection>
  );
}

/** "0.3%", or "0.1% – 0.3%" where pairs differ. */
function rangeOf(percentages: number[]) {
  // An empty list has no bounds, and Math.min would answer Infinity.
  if (percentages.length === 0) return '--';
  const bounds = new Set([Math.min(...percentages), Math.max(...percentages)]);
  return [...bounds].map(bound => `${formatCurrency(bound)}%`).join(' – ');
}
