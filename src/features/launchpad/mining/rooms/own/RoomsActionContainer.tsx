/*
 * Feeds the view for users without a room from the miner slice. Missing info counts as nothing
 * expired. While the latest ranking is empty the handler is undefined, and the view takes that as
 * the sign to leave out its link.
 */
import { useDispatch, useSelector } from 'react-redux';
import { togglePartyRoomRankingModal } from '../actions';
import { RoomsActionView } from './RoomsActionView';
import { minerInfoSlice } from './slice';

interface Props {
  onClickCreateRoom(): void;
  onClickQuickJoinRoom(roomId: null): void;
  isLgScreen: boolean;
}

/** For whoever is in no room: the two ways into one. */
export function RoomsActionContainer(props: Props) {
  const dispatch = useDispatch();
  const { info, entering, latestChallengeRoomRanking } = useSelector(minerInfoSlice.select);
  return (
    <RoomsActionView
      {...props}
      isBusy={entering}
      hasExpired={info?.has_expired ?? false}
      onShowRankings={
        latestChallengeRoomRanking.length > 0 ? () => void dispatch(togglePartyRoomRankingModal()) : undefined
      }
    />
  );
}
