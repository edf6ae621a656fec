/*
 * Connects the ranking of the running challenge to its view. The view's onLoad dispatches the
 * request, the slice takes the answer, and the selectors bring loading, top list and the user's
 * standing back as props. Some hooks are called inside the JSX, so the element must not be put
 * behind a condition.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { challengeRoomRankingActions } from '../actions';
import { calculateLinkPrizeDetail } from '../articles';
import { ChallengeRankingView } from './ChallengeRankingView';
import {
  challengeRoomRankingSlice,
  selectIsLoadingChallengeRoomRanking,
  selectRankOfUser,
  selectTopRanking,
} from './rankingSlice';

export function ChallengeRankingContainer() {
  const dispatch = useDispatch();
  const { error } = useSelector(challengeRoomRankingSlice.select);
  return (
    <ChallengeRankingView
      error={error}
      loading={useSelector(selectIsLoadingChallengeRoomRanking)}
      topRanking={useSelector(selectTopRanking)}
      rankOfUser={useSelector(selectRankOfUser)}
      pageKey="ranking-page"
      urlPrizeDetail={calculateLinkPrizeDetail(useServerEnv('locale'))}
      onLoad={() => void dispatch(challengeRoomRankingActions.request())}
    />
  );
}
