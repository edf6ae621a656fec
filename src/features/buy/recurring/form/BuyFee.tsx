import { useReducer } from 'react';
import { quoteAtMarket, useQuoting } from '@/features/swap/quote/at-market';
import { formatAmmSwapFee } from '@/features/swap/quote/engines';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import type { SchedulePlan } from '../records';

/** What each buy costs, as the market stands now. */
export function BuyFee({ plan }: { plan: SchedulePlan }) {
  const [, quoteAgain] = useReducer((count: number) => count + 1, 0);
  useQuoting(quoteAgain, []);
  const { source_coin: sourceCoin, destination_coin: destinationCoin, repeat_source_amount: sourceAmount } = plan;
  const swapRoute = quoteAtMarket({ sourceCoin, destinationCoin, sourceAmount })?.estimatedSwapRoute;
  return (
    <Fact testID="fee-of-buy" label={translate('fee')}>
      {swapRoute ? formatAmmSwapFee({ sourceCoin, swapRoute })[0] : '--'}
    </Fact>
  );
}
