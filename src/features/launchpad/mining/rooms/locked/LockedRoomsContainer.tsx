/*
 * Connects the table of locked rooms to the store: the slice gives rows, paging data, loading flag
 * and error, and onLoad dispatches a request for the page it is given. The page passes through
 * Number() first, because the request works with a number.
 */
import { useDispatch, useSelector } from 'react-redux';
import { lockRooms } from '../actions';
import type { MinerInfo } from '../records';
import { LockedRooms } from './LockedRooms';
import { lockRoomsSlice, selectIsLoadingLockRooms, selectLockRoomsList, selectMetaLockRooms } from './slice';

export function LockedRoomsContainer({ kovraRewardLock }: { kovraRewardLock: MinerInfo['kovra_reward_lock'] }) {
  const dispatch = useDispatch();
  const { error } = useSelector(lockRoomsSlice.select);
  return (
    <LockedRooms
      pageKey="locked-page"
      rooms={useSelector(selectLockRoomsList)}
      meta={useSelector(selectMetaLockRooms)}
      loading={useSelector(selectIsLoadingLockRooms)}
      error={error}
      kovraRewardLock={kovraRewardLock}
      onLoad={({ page }) => void dispatch(lockRooms.request({ page: Number(page) }))}
    />
  );
}
