/*
 * Loads the challenge room and its ranking over HTTP, and keeps the room current from socket news.
 * A request action starts a fetch, whose answer comes back as actions for the slices to store. A
 * subscribe action listens on the channel until unsubscribe. Each piece of news is held against
 * the stored room, and either replaces it or leads to a fresh request.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { get } from '@/core/http';
import { hearUntil } from '@/core/socket';
import { untilLogout } from '@/core/store';
import { challengeRoomActions, challengeRoomRankingActions, minerInfo } from '../actions';
import { answering } from '../answering';
import { minerInfoSlice } from '../own/slice';
import type { ChallengeRanking, ChallengeRoom, MiningRoom } from '../records';
import { challengeRoomSlice } from './slice';

export function* watchChallengeRoom() {
  // A newer request cancels the fetch that still runs, so an old answer can't overwrite a later
  // one.
  yield* takeLatest(challengeRoomActions.request, fetchChallengeRoom);
  yield* takeEvery(challengeRoomActions.subscribe, handleFollowChallengeRoom);
}

export const watchChallengeRoomRanking = untilLogout(function* () {
  yield* takeLatest(challengeRoomRankingActions.request, fetchChallengeRoomRanking);
});

const fetchChallengeRoom = answering(challengeRoomActions, () =>
  call(get<ChallengeRoom>, '/api/v1/mining_rooms/challenge_room'),
);
const fetchChallengeRoomRanking = answering(challengeRoomRankingActions, () =>
  call(get<ChallengeRanking>, '/api/v1/mining_rooms/ranking_challenge'),
);

export const handleFollowChallengeRoom = () =>
  hearUntil(challengeRoomActions.unsubscribe, {
    channel: 'challenge_room',
    event: 'update',
    callback: handleNewInfoChallengeRoom,
  });

function* handleNewInfoChallengeRoom(roomInfo: MiningRoom) {
  const { room, loading } = challengeRoomSlice.select(yield* select());
  // A request empties the stored room, so without this line news arriving meanwhile would count as
  // another room's and start the fetch over.
  if (loading) return;
  // The news don't say when a challenge ends: one that begins is loaded. Who takes nobody any more is over.
  if (room?.id !== roomInfo.id || roomInfo.is_full) return yield* put(challengeRoomActions.request());
  yield* put(challengeRoomActions.updateRoomInfo({ roomInfo }));
  // Whoever takes part sees it twice on the page, with the same counts.
  const { info } = minerInfoSlice.select(yield* select());
  if (info?.current_room?.id === roomInfo.id) yield* put(minerInfo.setCurrentRoom(roomInfo));
}
