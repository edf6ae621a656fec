/*
 * Lays out the page of the user's investments: a title, and a card with the tabs that load and
 * show the lists. The page itself subscribes to price changes, while the tabs inside subscribe to
 * changes of the investments.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import {
  subscribeAccumulatedPriceLadderChanges,
  unsubscribeAccumulatedPriceLadderChanges,
} from '@/core/market/actions';
import { useInFront } from '@/features/swap/live-market';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { InvestmentTabs } from './InvestmentTabs';

/** Everything that the user invests in coins, or did. */
export function DashboardInvestmentsView() {
  useInFront([subscribeAccumulatedPriceLadderChanges], [unsubscribeAccumulatedPriceLadderChanges]);
  // With no dependencies this logs a view once per mount, not on each render.
  useEffect(() => sendEventLog('invest_view_histories'), []);
  return (
    <ContainerCompact testID="dashboard-investments">
      <PageHead title={translate('mangage_investments')} />
      <Card>
        <InvestmentTabs />
      </Card>
    </ContainerCompact>
  );
}
