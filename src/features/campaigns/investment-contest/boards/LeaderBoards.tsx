/*
 * Shows the three boards of one contest week, with pills to switch weeks. Loading takes two steps:
 * while no week is known the list of weeks is requested, and once its arrival yields a week the
 * effect runs again and requests all three boards for it. Choosing another pill changes the week
 * and so takes the same path. Results and the one shared error come back through the slice.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { Pills } from '@/ui/classic/Pills';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { CampaignSection } from '../../landing';
import { getTeamLeaderBoard, getTopUsers, getUserLeaderBoard, getWeekList } from '../actions';
import { isContestOver } from '../contest';
import { marketingInvestmentContest } from '../slice';
import { Board } from './Board';
import { TopUsers } from './TopUsers';

/** Who did best in a week: the last one that has begun, until another is chosen. */
export function LeaderBoards() {
  const dispatch = useDispatch();
  const { weeksOrder, topUsers, userLeaderBoard, teamLeaderBoard, error } = useSelector(
    marketingInvestmentContest.select,
  );
  const [chosen, choose] = useState<number>();
  // Undefined while the list is loading, empty when no week has begun; the skeleton and the "no
  // boards" text depend on that difference. The default takes the last entry, so the list must
  // come in order of start.
  const begun = weeksOrder?.filter(({ starts_at }) => Date.parse(starts_at) <= serverNow());
  const week = chosen ?? begun?.at(-1)?.id;
  // Serves as first load and as retry: it repeats whichever step the page is at.
  const load = () => {
    if (week === undefined) dispatch(getWeekList.request());
    else
      for (const board of [getTopUsers, getUserLeaderBoard, getTeamLeaderBoard])
        dispatch(board.request({ week_id: week }));
  };
  useEffect(load, [dispatch, week]);
  useMissedMessages(() => void (error && load()));

  // Of a contest that is over no week is still to come.
  if (weeksOrder?.length === 0 && isContestOver()) return null;
  // An empty board is still an array and counts as arrived; only null keeps the skeleton up.
  const isThere = topUsers && userLeaderBoard && teamLeaderBoard;
  return (
    <CampaignSection title={translate('investment_contest_boards')}>
      {begun && week !== undefined && (
        <Pills items={begun.map(({ id, name }) => ({ value: id, name }))} initialValue={week} onChange={choose} />
      )}
      {error && <LoadFailed message={error} onReload={load} />}
      {begun?.length === 0 && <VText align="center">{translate('investment_contest_no_boards')}</VText>}
      {!error && !isThere && begun?.length !== 0 && <Skeleton rows={6} rowHeight={48} />}
      {!error && isThere && (
        <>
          <TopUsers rows={topUsers} />
          <Board title={translate('investment_contest_board_users')} rows={userLeaderBoard} />
          <Board title={translate('investment_contest_board_teams')} rows={teamLeaderBoard} isOfTeams />
        </>
      )}
    </CampaignSection>
  );
}
