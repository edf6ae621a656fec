/*
 * Connects the list to the store: the slice's state is spread into MissionOfferList, and its
 * onLoad dispatches the action that the saga answers. The result comes back through the same
 * selector.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { loadMissionOffers } from './actions';
import { MissionOfferList } from './MissionOfferList';
import { missionOffers } from './slice';

export function MissionOffersView() {
  const dispatch = useDispatch();
  // Holds loading, error and meta beside the offers, as the list's wrapper expects.
  const list = useSelector(missionOffers.select);
  return (
    <ContainerCompact testID="mission-offers">
      <PageHead title={translate('missions')} />
      <MissionOfferList
        {...list}
        onLoad={({ page }: { page?: number }) => void dispatch(loadMissionOffers({ page }))}
      />
    </ContainerCompact>
  );
}
