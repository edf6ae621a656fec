/*
 * Shows the fee of a single buy, worked out from a market quote for the plan's two coins and its
 * amount each time.
 */
import { useMarketQuote } from '@/features/swap/quote/at-market';
import { formatAmmSwapFee } from '@/features/swap/quote/engines';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import type { SchedulePlan } from '../records';

/** What each buy costs, as the market stands now. */
export function BuyFee({ plan }: { plan: SchedulePlan }) {
  const { source_coin: sourceCoin, destination_coin: destinationCoin, repeat_source_amount: sourceAmount } = plan;
  // As long as there is no quote, or none with a route, the row stays and shows '--'.
  const swapRoute = useMarketQuote({ sourceCoin, destinationCoin, sourceAmount }, true)?.estimatedSwapRoute;
  return (
    <Fact testID="fee-of-buy" label={translate('fee')}>
      {swapRoute ? formatAmmSwapFee({ sourceCoin, swapRoute })[0] : '--'}
    </Fact>
  );
}
