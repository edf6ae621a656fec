/*
 * Puts the followed trades into the dashboard's frame, below tabs that are told which route is the
 * current one.
 */
import { translate } from '@/i18n';
import { FollowedTradesPage } from '../../trading/followed-trades';
import { Dashboard } from '../Dashboard';
import { NewerTabs } from '../NewerTabs';

export const FollowingPage = () => (
  <Dashboard title={translate('following')}>
    <NewerTabs current="root.dashboard.escrow.following_trades" />
    <FollowedTradesPage />
  </Dashboard>
);
