/*
 * Holds the challenge room, when it expires, and how its loading stands. Except for live news,
 * each action starts again from `nothing`, so a room, an error and the loading mark never stand
 * side by side after a request or its answer.
 */
import { defineSlice, type RootState } from '@/core/store';
import { challengeRoomActions } from '../actions';
import type { MiningRoom } from '../records';

interface ChallengeRoomState {
  loading: boolean;
  error: string | null;
  room?: MiningRoom | null;
  /** Unix seconds. */
  expiredAt: number | null;
}

const nothing: ChallengeRoomState = { loading: false, error: null, room: null, expiredAt: null };

export const challengeRoomSlice = defineSlice({
  key: 'challengeRoom',
  initial: nothing,
  on: on => {
    on(challengeRoomActions.request, () => ({ ...nothing, loading: true }));
    on(challengeRoomActions.requestSuccess, (_, { challenge_room: room, expired_at }) => ({
      ...nothing,
      room,
      expiredAt: expired_at,
    }));
    on(challengeRoomActions.requestError, (_, { error }) => ({ ...nothing, error }));
    // News carries the room alone, so the rest of the state, above all `expiredAt`, stays as the
    // last request brought it.
    on(challengeRoomActions.updateRoomInfo, (state, { roomInfo }) => ({ ...state, room: roomInfo }));
    on(challengeRoomActions.expiredRoom, () => nothing);
  },
  resetAtLogout: true,
});

export const selectIsLoadingChallengeRoom = (state: RootState) => challengeRoomSlice.select(state).loading;
export const selectChallengeRoom = (state: RootState) => challengeRoomSlice.select(state).room;
export const selectExpiredAt = (state: RootState) => challengeRoomSlice.select(state).expiredAt;
