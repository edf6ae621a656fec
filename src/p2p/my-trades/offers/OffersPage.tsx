/*
 * Shows the user's own offers in the dashboard's frame, below tabs that are told the current
 * route.
 */
import { translate } from '@/i18n';
import { OwnOffers } from '../../offers/own-offers';
import { Dashboard } from '../Dashboard';
import { NewerTabs } from '../NewerTabs';

export const OffersPage = () => (
  <Dashboard title={translate('tab_offers')}>
    <NewerTabs current="root.dashboard.escrow.offers" />
    <OwnOffers />
  </Dashboard>
);
