/*
 * Frames the user's offers with the tabs, a warning for those whose offers nobody sees, and a
 * button that starts a new offer. A published feature chooses between the newer list and
 * `OwnOffers`, and the button comes only with the newer one. It is prepared once and then stands
 * either in the bar for the next step or in the head of the dashboard, as `hasBar` says.
 */
import { useSelector } from 'react-redux';
import { isPublishedFeature } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { OwnAlerts } from '@/features/verification/alerts';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { selectMyOffers } from '../../offers';
import { OwnOffers } from '../../offers/own-offers';
import { Dashboard } from '../Dashboard';
import { NewerTabs } from '../NewerTabs';
import { MyOffersListContainer } from './MyOffersListContainer';
import { newOffer } from './newOffer';

export function OffersPage() {
  const hasBar = useHasNextStepBar();
  const isNewer = isPublishedFeature('p2p_my_ads_v2', useCurrentUser());
  const { buy, sell } = useSelector(selectMyOffers);
  // Where there is none yet, the place of the offers says how to write one.
  const hasOffers = [buy, sell].some(({ offers = {} }) => Object.keys(offers).length > 0);
  // The hook has to come first: behind `hasOffers` it would be skipped while there are none, and
  // React needs it in each render.
  const isOutOfSight = useOutOfSight() && hasOffers;
  const publish = isNewer && hasOffers && isBuilt('root.offerCreate') && <CreateOffer />;
  return (
    <PageWithNextStep nextStep={hasBar && publish}>
      <Dashboard title={translate('tab_offers')} action={!hasBar && publish}>
        <NewerTabs current="root.dashboard.escrow.offers" />
        {isOutOfSight && (
          <>
            <Alert variant="warning">{translate('offers_out_of_sight')}</Alert>
            {/* What they can do about it. */}
            <OwnAlerts />
          </>
        )}
        {isNewer ? <MyOffersListContainer /> : <OwnOffers />}
      </Dashboard>
    </PageWithNextStep>
  );
}

/**
 * Its size follows the same hook that decides its place: large in the bar, small in the head.
 * Until the user is known `isBlacklisted` is undefined, which leaves the button enabled.
 */
function CreateOffer() {
  const stateGo = useStateGo();
  const isBlacklisted = useCurrentUser()?.is_in_blacklist;
  return (
    <Button
      size={useHasNextStepBar() ? 'large' : 'small'}
      title={translate('escrow_create_offer')}
      disabled={isBlacklisted}
      onPress={() => stateGo(newOffer())}
    />
  );
}
