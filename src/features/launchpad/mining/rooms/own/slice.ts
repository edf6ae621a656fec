/*
 * Keeps how the user stands with the rooms, whether they are on the way into one, and the latest
 * challenge ranking with its dialog flag. Loads, live news and a successful join all deliver a
 * complete miner info, which replaces the one before.
 */
import { defineSlice } from '@/core/store';
import {
  createMiningRoom,
  joinTheRoom,
  minerInfo,
  requestChallengeRoomRanking,
  togglePartyRoomRankingModal,
} from '../actions';
import type { ChallengeRank, MinerInfo } from '../records';

interface MinerInfoState {
  /** How the user stands; nothing until the servers have said it. */
  info: MinerInfo | null;
  error: string | null;
  /** On the way into a room, which takes one press. */
  entering: boolean;
  partyRoomRankingModal: boolean;
  latestChallengeRoomRanking: ChallengeRank[];
}

export const minerInfoSlice = defineSlice({
  key: 'minerInfo',
  initial: {
    info: null,
    error: null,
    entering: false,
    partyRoomRankingModal: false,
    latestChallengeRoomRanking: [],
  } as MinerInfoState,
  on: on => {
    // The known info stays during a reload, so the page needn't fall back to its skeleton.
    on(minerInfo.request, state => ({ ...state, error: null }));
    on([minerInfo.requestSuccess, minerInfo.refresh, joinTheRoom.requestSuccess], (state, info) => ({
      ...state,
      info,
      error: null,
      entering: false,
    }));
    // What was known may be wrong by now, and its buttons with it.
    on(minerInfo.requestError, (state, { error }) => ({ ...state, info: null, error }));
    // Without any info there is nothing to put the room into, so null stays null. The other
    // fields, such as members, keep their values.
    on(minerInfo.setCurrentRoom, (state, current_room) => ({
      ...state,
      info: state.info && { ...state.info, current_room },
    }));
    on(joinTheRoom.request, state => ({ ...state, entering: true }));
    on(createMiningRoom.request, state => ({ ...state, entering: true }));
    // A refused attempt frees the buttons again and leaves the info as it was; the error isn't
    // stored here.
    on([joinTheRoom.requestError, createMiningRoom.requestError], state => ({ ...state, entering: false }));

    on(requestChallengeRoomRanking.requestSuccess, (state, { top_ranking }) => ({
      ...state,
      latestChallengeRoomRanking: top_ranking,
    }));
    // One action both opens and closes the dialog, so dispatching it twice changes nothing in the
    // end.
    on(togglePartyRoomRankingModal, state => ({ ...state, partyRoomRankingModal: !state.partyRoomRankingModal }));
  },
  resetAtLogout: true,
});
