/*
 * Shows the ranking of the latest challenge in a dialog. Both the open flag and the ranking live
 * in `minerInfoSlice`, so the dialog can be opened from elsewhere, and closing it dispatches an
 * action instead of setting local state.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { requestChallengeRoomRanking, togglePartyRoomRankingModal } from '../actions';
import { InfoDialog } from '../InfoDialog';
import { minerInfoSlice } from '../own/slice';
import { ListRanking } from './ListRanking';

/** How the last challenge ended. */
export function PartyRoomRanking() {
  const dispatch = useDispatch();
  const { partyRoomRankingModal, latestChallengeRoomRanking } = useSelector(minerInfoSlice.select);
  // Asks when the component mounts, not when the dialog opens, so opening it later sends no
  // request from here.
  useEffect(() => {
    dispatch(requestChallengeRoomRanking.request());
  }, [dispatch]);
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
