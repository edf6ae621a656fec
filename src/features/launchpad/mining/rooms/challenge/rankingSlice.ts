/*
 * Keeps the running challenge's ranking from request to answer. Request, success and error each
 * build the state anew from the empty one, so list, standing and error don't linger from an
 * earlier answer. The selectors read single fields, and a logout resets the whole, the user's own
 * standing included.
 */
import { defineSlice, type RootState } from '@/core/store';
import { challengeRoomRankingActions } from '../actions';
import type { ChallengeRank, ChallengeStanding } from '../records';

interface RankingState {
  loading: boolean;
  error: string | null;
  topRanking: ChallengeRank[];
  rankOfUser: ChallengeStanding | null;
}

const nothing: RankingState = { loading: false, error: null, topRanking: [], rankOfUser: null };

export const challengeRoomRankingSlice = defineSlice({
  key: 'challengeRoomRanking',
  initial: nothing,
  on: on => {
    // The old ranking goes as soon as a new one is asked for: five entries become an empty list
    // with loading set until the answer.
    on(challengeRoomRankingActions.request, () => ({ ...nothing, loading: true }));
    on(challengeRoomRankingActions.requestSuccess, (_, { top_ranking, rank_of_user }) => ({
      ...nothing,
      topRanking: top_ranking,
      rankOfUser: rank_of_user,
    }));
    // Loading falls back to false through the spread, as it does on success.
    on(challengeRoomRankingActions.requestError, (_, { error }) => ({ ...nothing, error }));
  },
  resetAtLogout: true,
});

export const selectIsLoadingChallengeRoomRanking = (state: RootState) =>
  challengeRoomRankingSlice.select(state).loading;
export const selectTopRanking = (state: RootState) => challengeRoomRankingSlice.select(state).topRanking;
export const selectRankOfUser = (state: RootState) => challengeRoomRankingSlice.select(state).rankOfUser;
