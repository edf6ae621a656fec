/*
 * Gives the view of locked rooms its list from the store and the locked reward from the caller.
 * Turning a page goes back to the store as a new `lockRooms` request.
 */
import { useDispatch, useSelector } from 'react-redux';
import { lockRooms } from '../actions';
import type { MinerInfo } from '../records';
import { LockedRooms } from './LockedRooms';
import { lockRoomsSlice } from './slice';

export function LockedRoomsContainer({ kovraRewardLock }: { kovraRewardLock: MinerInfo['kovra_reward_lock'] }) {
  const dispatch = useDispatch();
  // The rooms are taken out to be passed on under another name; the rest of the slice goes to the
  // view as it is.
  const { lockRoomsList, ...list } = useSelector(lockRoomsSlice.select);
  return (
    <LockedRooms
      {...list}
      pageKey="locked-page"
      rooms={lockRoomsList}
      kovraRewardLock={kovraRewardLock}
      onLoad={({ page }) => void dispatch(lockRooms.request({ page: Number(page) }))}
    />
  );
}
