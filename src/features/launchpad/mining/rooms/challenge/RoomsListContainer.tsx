/*
 * Feeds the challenge block from the store and keeps it current. One load function serves both the
 * block's onLoad and the live list's reload, sending the challenge request each time; the
 * selectors then bring room, end time and loading back. Without a room the block draws nothing.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useLiveList } from '@/navigation/location/useLiveList';
import { challengeRoomActions } from '../actions';
import { loginForRooms } from '../loginForRooms';
import type { MiningRoom } from '../records';
import { ChallengeRoomBlock } from './ChallengeRoomBlock';
import { selectChallengeRoom, selectExpiredAt, selectIsLoadingChallengeRoom } from './slice';

/** The challenge that runs, for as long as it does. */
export function RoomsListContainer({ onClickJoinRoom }: { onClickJoinRoom(roomId: MiningRoom['id']): void }) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const load = () => void dispatch(challengeRoomActions.request());
  // Also while there is none: the news tell that the next one has begun.
  useLiveList({
    subscribe: challengeRoomActions.subscribe,
    unsubscribe: challengeRoomActions.unsubscribe,
    reload: load,
  });
  // The login is checked here because the join that GroupMiningSection hands down dispatches at
  // once, whoever presses.
  return (
    <ChallengeRoomBlock
      loading={useSelector(selectIsLoadingChallengeRoom)}
      room={useSelector(selectChallengeRoom)}
      expiredAt={useSelector(selectExpiredAt)}
      pageKey="challenge-page"
      onLoad={load}
      handleClickJoinRoom={id => (isLoggedIn ? onClickJoinRoom(id) : loginForRooms())}
      onCountdownComplete={() => void dispatch(challengeRoomActions.expiredRoom())}
    />
  );
}
