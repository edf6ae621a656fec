/*
 * Keeps the page of locked rooms that the dialog shows, with its paging data, loading flag and
 * error. The rows and the paging data arrive together in one answer, and both go when the next
 * request starts.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { lockRooms } from '../actions';
import type { LockedRoom } from '../records';

interface LockedRoomsState {
  loading: boolean;
  meta: PagingMeta | null;
  error: string | null;
  lockRoomsList: LockedRoom[];
}

/**
 * Both the starting state and the base that the handlers below spread into new objects, so an
 * error or a loading flag from before is cleared without being named.
 */
const nothing: LockedRoomsState = { loading: false, meta: null, error: null, lockRoomsList: [] };

export const lockRoomsSlice = defineSlice({
  key: 'lockRooms',
  initial: nothing,
  on: on => {
    on(lockRooms.request, () => ({ ...nothing, loading: true }));
    on(lockRooms.requestSuccess, (_, { mining_rooms, meta }) => ({ ...nothing, meta, lockRoomsList: mining_rooms }));
    on(lockRooms.requestError, (_, { error }) => ({ ...nothing, error }));
  },
  resetAtLogout: true,
});

export const selectLockRoomsList = (state: RootState) => lockRoomsSlice.select(state).lockRoomsList;
export const selectMetaLockRooms = (state: RootState) => lockRoomsSlice.select(state).meta;
export const selectIsLoadingLockRooms = (state: RootState) => lockRoomsSlice.select(state).loading;
