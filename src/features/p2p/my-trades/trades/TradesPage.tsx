/*
 * Shows the user's trades, with `BankerPanel` above them only for a trusted banker and while the
 * server's settings show commissions. The status in the route is handed on to the list unchanged.
 */
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Dashboard } from '../Dashboard';
import { TradesList } from '../list';
import { BankerPanel } from './BankerPanel';

export function TradesPage({ match }: PageProps) {
  const isBanker = useCurrentUser()?.trusted_banker;
  const showsCommission = useServerEnv('fiat_show_commission_range');
  return (
    <Dashboard title={translate('history_transactions')}>
      {isBanker && showsCommission && <BankerPanel />}
      <TradesList tradeStatus={match.params.tradeStatus} />
    </Dashboard>
  );
}
