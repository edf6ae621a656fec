import { usePoolStates } from '@/core/market/poolRates';
import { quotePools } from '@/features/swap/quote';
import { formatAmmSwapFee } from '@/features/swap/quote/engines';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import type { SchedulePlan } from '../records';

/** What each buy costs, as the pools stand now. */
export function BuyFee({ plan }: { plan: SchedulePlan }) {
  usePoolStates(); // each of their moves makes another quote
  const { source_coin: sourceCoin, destination_coin: destinationCoin, repeat_source_amount: sourceAmount } = plan;
  const quote = quotePools({ sourceCoin, destinationCoin, sourceAmount });
  return (
    <Fact testID="fee-of-buy" label={translate('fee')}>
      {quote ? formatAmmSwapFee({ sourceCoin, swapRoute: quote.route })[0] : '--'}
    </Fact>
  );
}
