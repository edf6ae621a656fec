/*
 * Shows what swaps cost as two ranges, worked out from the lists of percentages that the load
 * returns. The note stands outside of the loaded part, so it does not depend on how the load ends.
 */
import { formatCurrency } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { useLoad } from '@/navigation/location/useLoad';
import { Card } from '@/ui/classic';
import { Fact, Facts } from '@/ui/shared/Facts';
import { Loaded } from '@/ui/shared/states/Loaded';
import { FeeNote } from './FeeNote';
import { FeeSection } from './FeeSection';
import { swapFees } from './swapFees';

/** For one coin into another. */
export function SwapFee({ sortedOrder }: { sortedOrder: number }) {
  const fees = useLoad(swapFees);
  return (
    <FeeSection sortedOrder={sortedOrder} title={translate('swap')}>
      <Loaded {...fees} rows={2} rowHeight={60}>
        {({ atMarketPrice, atOwnPrice }) => (
          <Card>
            <Facts>
              <Fact label={translate('fees_swap_at_market_price')}>{rangeOf(atMarketPrice)}</Fact>
              <Fact label={translate('fees_swap_at_own_price')}>{rangeOf(atOwnPrice)}</Fact>
            </Facts>
          </Card>
        )}
      </Loaded>
      <FeeNote note={translate('fees_swap_note')} />
    </FeeSection>
  );
}

/** "0.3%", or "0.1% – 0.3%" where pairs differ. */
function rangeOf(percentages: number[]) {
  // Without pairs, Math.min gives Infinity and Math.max gives -Infinity, which would be printed as
  // fees.
  if (percentages.length === 0) return '--';
  // The Set merges equal ends and keeps the lower one first: 0.25 and 0.25 print once, while 0.3,
  // 0.05 and 0.55 give 0.05 and 0.55.
  const bounds = new Set([Math.min(...percentages), Math.max(...percentages)]);
  return [...bounds].map(bound => inPercent(formatCurrency(bound))).join(' – ');
}
