/*
 * Fetches the open rooms on request and passes socket news about single rooms on to the store,
 * from subscribe until unsubscribe.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { get } from '@/core/http';
import { hearUntil } from '@/core/socket';
import { miningRooms } from '../actions';
import { answering } from '../answering';
import { invitationTo } from '../invitation';
import type { MiningRoom, MiningRoomsPage } from '../records';

export function* watchMiningRoomsList() {
  yield* takeLatest(miningRooms.request, handleMiningRooms);
  yield* takeEvery(miningRooms.subscribe, handleFollowTheRoom);
}

/**
 * A room id asks for that room alone, along with who invited the user, and page and size are then
 * left out. Otherwise an empty request means page 1 with 5 rooms.
 */
const handleMiningRooms = answering(
  miningRooms,
  ({ page = 1, perPage = 5, roomId }: Parameters<typeof miningRooms.request>[0]) =>
    call(
      get<MiningRoomsPage>,
      '/api/v1/mining_rooms/list_rooms',
      roomId ? { room_id: roomId, ...invitationTo(roomId) } : { page, per_page: perPage },
    ),
);

export const handleFollowTheRoom = () =>
  hearUntil(miningRooms.unsubscribe, { channel: 'mining_rooms', event: 'update', callback: handleNewInfoTheRoom });

function* handleNewInfoTheRoom(roomInfo: MiningRoom) {
  yield* put(miningRooms.updateRoomInfo({ roomInfo }));
}
