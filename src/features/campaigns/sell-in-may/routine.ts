import { call, fork, join, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { onLuckyTradePopupReceived } from '../lucky-trade/actions';
import type { LuckyTradeInfo } from '../lucky-trade/records';
import { loadCampaign, openGiftBox, updateCampaign } from './actions';
import type { SellInMayCampaign } from './records';

const path = '/api/v1/lucky_trade_campaigns/sell_in_may';

export function* watchCampaignSellInMayCampaign() {
  yield* takeLatest(loadCampaign.request, endsRefresh(load));
  yield* takeEvery(updateCampaign.subscribe, follow);
  yield* takeLeading(openGiftBox.open, open); // a second press opens no second box
}

function* load() {
  try {
    yield* put(loadCampaign.requestSuccess(yield* call(get<SellInMayCampaign>, `${path}/info`)));
  } catch (error) {
    yield* put(loadCampaign.requestError({ error: failureOf(error) }));
  }
}

function* follow({ payload: { id } }: ActionOf<typeof updateCampaign.subscribe>) {
  const hearing = yield* fork(hearUntil<SellInMayCampaign>, updateCampaign.unsubscribe.type, {
    channel: `${yield* select(selectUserId)}:sell_in_may_${id}`,
    event: 'update',
    *callback(campaign: SocketMessage<SellInMayCampaign>) {
      yield* put(updateCampaign.updateCampaign(campaign));
    },
  });
  yield* refresh(); // a trade may have ended before we listened
  yield* join(hearing);
}

/** The box is spent with its answer, and what was in it is in the wallet. */
function* open({ payload: spin_type }: ActionOf<typeof openGiftBox.open>) {
  try {
    yield* put(onLuckyTradePopupReceived(yield* postOnce<LuckyTradeInfo>(`${path}/spin`, { spin_type })));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* refresh();
  yield* put(openGiftBox.done());
}

function* refresh() {
  try {
    yield* put(updateCampaign.updateCampaign(yield* call(get<SellInMayCampaign>, `${path}/info`)));
  } catch (error) {
    reportError(error); // what is on screen was true a moment ago, and the next news replace it
  }
}
