/*
 * Holds one page of rooms together with its paging data, loading flag and error. A request, an
 * answer and a failure each start again from the empty state, so no rows of an earlier page stay
 * beside a newer result. News about a single room patch the loaded list instead and leave the rest
 * of the state as it is.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { miningRooms } from '../actions';
import type { MiningRoom } from '../records';

interface MiningRoomsState {
  loading: boolean;
  meta: PagingMeta | null;
  error: string | null;
  miningRoomsList: MiningRoom[];
}

const nothing: MiningRoomsState = { loading: false, meta: null, error: null, miningRoomsList: [] };

export const miningRoomsListSlice = defineSlice({
  key: 'miningRoomsList',
  initial: nothing,
  on: on => {
    on(miningRooms.request, () => ({ ...nothing, loading: true }));
    on(miningRooms.requestSuccess, (_, { mining_rooms, meta }) => ({
      ...nothing,
      meta,
      miningRoomsList: mining_rooms,
    }));
    on(miningRooms.requestError, (_, { error }) => ({ ...nothing, error }));
    // A full room drops out of the list. Otherwise just the member count is taken over: news of 4
    // members in room 7 change that field in room 7 and leave its newbie and veteran counts. An id
    // that is not on this page changes nothing.
    on(miningRooms.updateRoomInfo, (state, { roomInfo: { id, is_full, number_miner_now } }) => ({
      ...state,
      miningRoomsList: is_full
        ? state.miningRoomsList.filter(room => room.id !== id)
        : state.miningRoomsList.map(room => (room.id === id ? { ...room, number_miner_now } : room)),
    }));
  },
  resetAtLogout: true,
});

export const selectMiningRoomsList = (state: RootState) => miningRoomsListSlice.select(state).miningRoomsList;
export const selectMetaMiningRooms = (state: RootState) => miningRoomsListSlice.select(state).meta;
export const selectIsLoadingMiningRooms = (state: RootState) => miningRoomsListSlice.select(state).loading;
