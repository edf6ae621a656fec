/*
 * Fetches the room templates and creates rooms, until logout. What entering the new room returns
 * goes to the miner's info, while a failure goes to the templates slice as an error.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { get } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { createMiningRoom, minerInfo, miningRoomTemplates } from '../actions';
import { answering, refuse } from '../answering';
import { enterRoom } from '../own/enterRoom';
import type { MiningRoomTemplate } from '../records';

export const watchMiningRoomTemplates = untilLogout(function* () {
  yield* takeLatest(miningRoomTemplates.request, handleFetchMiningRoomTemplates);
  // While one creation runs, further requests are ignored, so a double press doesn't open two
  // rooms. With `takeLatest` the second would be sent as well.
  yield* takeLeading(createMiningRoom.request, handleCreateMiningRoom);
});

const handleFetchMiningRoomTemplates = answering(miningRoomTemplates, () =>
  call(get<MiningRoomTemplate[]>, '/api/v1/mining_rooms/room_templates'),
);

function* handleCreateMiningRoom({ payload }: ActionOf<typeof createMiningRoom.request>) {
  const { avatar_url, is_private, mining_room_template_id } = payload;
  try {
    const room = { avatar_url, is_private, mining_room_template_id };
    yield* put(minerInfo.refresh(yield* enterRoom('create_room', room)));
  } catch (error) {
    yield* refuse(createMiningRoom.requestError, error);
  }
}
