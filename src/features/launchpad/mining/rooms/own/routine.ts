import { call, cancel, put, race, select, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { firstConnected, hearUntil } from '@/core/socket';
import { untilLogout } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { analyseKovra } from '../../actions';
import { followCurrentRoom, joinTheRoom, minerInfo, requestChallengeRoomRanking } from '../actions';
import { answering } from '../answering';
import { invitationTo } from '../invitation';
import type { ChallengeRanking, MinerInfo } from '../records';
import { askForMiner, enterRoom } from './enterRoom';
import { minerInfoSlice } from './slice';

export const watchMinerInfo = untilLogout(function* () {
  yield* takeLatest(minerInfo.request, load);
  yield* takeLeading(joinTheRoom.request, join);
  yield* takeEvery(followCurrentRoom.subscribe, follow);
  yield* takeLatest(requestChallengeRoomRanking.request, loadLatestRanking);
});

const ask = answering(minerInfo, askForMiner);

/** News that come meanwhile say all that was asked, and are newer than the answer. */
function* load(wish: ReturnType<typeof minerInfo.request>) {
  yield* race({ answer: call(ask, wish), news: take([minerInfo.refresh, joinTheRoom.requestSuccess]) });
}

const join = answering(joinTheRoom, function* (id: Parameters<typeof joinTheRoom.request>[0]) {
  const miner = yield* enterRoom('join_room', id ? { room_id: id, ...invitationTo(id) } : {});
  // Whoever pressed it in the list doesn't see the own room from there.
  noticeSuccess(translate('room_joined', { id: miner.current_room?.id ?? '' }));
  return miner;
});

function* follow() {
  const channel = `${yield* select(selectUserId)}:mining_room`;
  // What was loaded before the line stood may have changed unheard.
  function* look() {
    yield* put(minerInfo.request());
  }
  const lookAgain = yield* takeLatest(firstConnected, look);
  yield* hearUntil(followCurrentRoom.unsubscribe, { channel, event: 'update', callback: hear }, look);
  yield* cancel(lookAgain);
}

function* hear(miner: MinerInfo) {
  const { info: before } = minerInfoSlice.select(yield* select());
  yield* put(minerInfo.refresh(miner));
  const hasPaid = before?.current_room && !miner.current_room;
  // Nobody has to look at their balance to learn that it has grown.
  if (hasPaid && before.is_mining)
    noticeSuccess(translate('room_has_mined', { amount: before.miner_receive.kovra_total }));
  const hasFreed = before?.kovra_reward_lock !== miner.kovra_reward_lock;
  // The page shows the balance too.
  if (hasPaid || hasFreed) yield* put(analyseKovra());
}

const loadLatestRanking = answering(requestChallengeRoomRanking, () =>
  call(get<Pick<ChallengeRanking, 'top_ranking'>>, '/api/v1/mining_rooms/latest_challenge_ranking'),
);
