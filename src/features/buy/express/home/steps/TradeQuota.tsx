/*
 * Lists the daily and monthly trade limits in dollars, or nothing while there is no quota. The
 * identity step passes the document status it has read; the quota card passes none and leaves the
 * status to useTradeQuota.
 */
import { type Amount, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useTradeQuota } from './useTradeQuota';

const inDollars = (amount: Amount) =>
  formatFiatAmount(amount, 'USD', { unitFormat: 'unit', stripInsignificantZeros: true });

/** How much can be bought and sold with documents that stand so. */
export function TradeQuota({ docStatus }: { docStatus?: string }) {
  const quota = useTradeQuota(docStatus);
  if (!quota) return null;
  return (
    <Facts>
      <Fact label={translate('express_quota_day')}>{inDollars(quota.daily)}</Fact>
      <Fact label={translate('express_quota_month')}>{inDollars(quota.monthly)}</Fact>
    </Facts>
  );
}
