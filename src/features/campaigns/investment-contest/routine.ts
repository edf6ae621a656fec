/*
 * Turns request actions into HTTP calls and puts the answer, or the failure's message, back as an
 * action for the slice. Errors are caught inside each loader, so a failed call does not end the
 * watcher and the next request is still served.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { getTeamLeaderBoard, getTopUsers, getUserLeaderBoard, getWeekList } from './actions';
import type { ContestRow, ContestWeek } from './records';

const PATH = '/api/v1/investment_contests';

export function* watchMarketingInvestmentContest() {
  // A newer request cancels the one under way, so after quick changes of week the last one chosen
  // wins. Each board has its own watcher; the three requests sent together do not cancel each
  // other.
  yield* takeLatest(getWeekList.request, loadWeeks);
  yield* takeLatest(getTopUsers.request, loadBoard(getTopUsers, 'top_users'));
  yield* takeLatest(getUserLeaderBoard.request, loadBoard(getUserLeaderBoard, 'user_leader_board'));
  yield* takeLatest(getTeamLeaderBoard.request, loadBoard(getTeamLeaderBoard, 'team_leader_board'));
}

function* loadWeeks() {
  try {
    const { weeks } = yield* call(get<{ weeks: ContestWeek[] }>, `${PATH}/weeks`);
    yield* put(getWeekList.requestSuccess(weeks));
  } catch (error) {
    yield* put(getWeekList.requestFailure(failureOf(error).message));
  }
}

/**
 * The payload becomes the query, as in "top_users?week_id=2".
 */
const loadBoard = (board: typeof getTopUsers, name: string) =>
  function* load({ payload }: ActionOf<typeof getTopUsers.request>) {
    try {
      const { rows } = yield* call(get<{ rows: ContestRow[] }>, `${PATH}/${name}`, { ...payload });
      yield* put(board.requestSuccess(rows));
    } catch (error) {
      yield* put(board.requestFailure(failureOf(error).message));
    }
  };
