/*
 * Shows the fee of a trade as one percentage, with a note below, straight from the server's
 * settings and without a request of its own.
 */
import { formatCurrency, multiply } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { inPercent, translate } from '@/i18n';
import { Card } from '@/ui/classic';
import { Fact, Facts } from '@/ui/shared/Facts';
import { FeeNote } from './FeeNote';
import { FeeSection } from './FeeSection';

/** For trades between people. */
export function TradingFee({ sortedOrder }: { sortedOrder: number }) {
  // The setting is a fraction and is multiplied by 100 for display: 0.01 reads as 1%.
  const fee = useServerEnv('original_trading_fee', 0);
  return (
    <FeeSection sortedOrder={sortedOrder} title={translate('buy_and_sell')}>
      <Card>
        <Facts>
          <Fact label={translate('fees_of_trade')}>{inPercent(formatCurrency(multiply(fee, 100)))}</Fact>
        </Facts>
      </Card>
      <FeeNote note={translate('fees_in_price')} />
    </FeeSection>
  );
}
