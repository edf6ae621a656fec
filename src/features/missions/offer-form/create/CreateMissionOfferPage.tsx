/*
 * Shows the form for a new offer, or a box with a button to the missions when the session doesn't
 * allow creating one.
 */
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserMissionOfferCreateEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { ownOffers } from '../../ownOffers';
import { CreateMissionOfferForm } from './CreateMissionOfferForm';

export function CreateMissionOfferPage() {
  const stateGo = useStateGo();
  // Read from the store, so the page follows a change of this flag. When it turns false the form
  // is unmounted, and what was typed into it is lost.
  const isAllowed = useSelector(selectUserMissionOfferCreateEnabled);
  return (
    <ContainerCompact testID="create-mission-offer">
      <PageHead title={translate('create_mission_offer')} back={ownOffers} />
      {isAllowed ? (
        <CreateMissionOfferForm />
      ) : (
        // Nobody fills in a long form to read at its end that it isn't for them.
        <Card>
          <EmptyBox
            title={translate('mission_offer_not_allowed')}
            btnTitle={translate('missions_find')}
            onPress={() => stateGo({ type: 'root.missionOffers' })}
          />
        </Card>
      )}
    </ContainerCompact>
  );
}
