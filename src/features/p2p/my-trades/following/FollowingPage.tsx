/*
 * Sets the list of followed trades into the dashboard, below the tabs, with its own tab marked.
 */
import { translate } from '@/i18n';
import { Dashboard } from '../Dashboard';
import { FollowedTradesPage } from '../followed';
import { NewerTabs } from '../NewerTabs';

export const FollowingPage = () => (
  <Dashboard title={translate('following')}>
    <NewerTabs current="root.dashboard.escrow.following_trades" />
    <FollowedTradesPage />
  </Dashboard>
);
