/*
 * Connects the ranking view to the store: the slice's state is spread into it as props, and its
 * `onLoad` dispatches the request for the ranking. The link to the prize details depends on the
 * server's locale.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { challengeRoomRankingActions } from '../actions';
import { calculateLinkPrizeDetail } from '../articles';
import { ChallengeRankingView } from './ChallengeRankingView';
import { challengeRoomRankingSlice } from './rankingSlice';

export function ChallengeRankingContainer() {
  const dispatch = useDispatch();
  // Whatever is added to the slice reaches the view without a change here. Props written after the
  // spread win over slice fields of the same name.
  return (
    <ChallengeRankingView
      {...useSelector(challengeRoomRankingSlice.select)}
      pageKey="ranking-page"
      urlPrizeDetail={calculateLinkPrizeDetail(useServerEnv('locale'))}
      onLoad={() => void dispatch(challengeRoomRankingActions.request())}
    />
  );
}
