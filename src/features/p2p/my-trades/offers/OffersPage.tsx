import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { OwnOffers } from '../../offers/own-offers';
import { Dashboard } from '../Dashboard';
import { NewerTabs } from '../NewerTabs';
import { MyOffersListContainer } from './MyOffersListContainer';

export function OffersPage() {
  const Offers = isPublishedFeature('p2p_my_ads_v2', useCurrentUser()) ? MyOffersListContainer : OwnOffers;
  return (
    <Dashboard title={translate('tab_offers')}>
      <NewerTabs current="root.dashboard.escrow.offers" />
      <Offers />
    </Dashboard>
  );
}
