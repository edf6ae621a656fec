/*
 * Loads the last challenge's ranking and shows it in a dialog. Whether that is open stands in the
 * minerInfo slice, not here, so closing dispatches the toggle instead of setting a local flag.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { requestChallengeRoomRanking, togglePartyRoomRankingModal } from '../actions';
import { InfoDialog } from '../InfoDialog';
import { minerInfoSlice } from '../own/slice';
import { ListRanking } from './ListRanking';

/** How the last challenge ended. */
export function PartyRoomRanking() {
  const dispatch = useDispatch();
  const { partyRoomRankingModal, latestChallengeRoomRanking } = useSelector(minerInfoSlice.select);
  // The void keeps dispatch's result from being returned, since useEffect would take a returned
  // value for a cleanup function.
  const load = () => void dispatch(requestChallengeRoomRanking.request());
  useEffect(load, []);
  // Another challenge may have ended since.
  useUpdate(() => {
    // The flag also changes on closing, when nothing needs loading.
    if (partyRoomRankingModal) load();
  }, [partyRoomRankingModal]);
  return (
    <InfoDialog
      title={translate('party_room_rankings')}
      isOpened={partyRoomRankingModal}
      onClose={() => dispatch(togglePartyRoomRankingModal())}
    >
      <ListRanking topRanking={latestChallengeRoomRanking} />
    </InfoDialog>
  );
}
