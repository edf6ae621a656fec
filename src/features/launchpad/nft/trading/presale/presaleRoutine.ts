import { put, takeEvery } from 'typed-redux-saga';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { failureOf, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { pollProject } from '../../actions';
import { buyInPresale } from '../actions';
import type { PresalePurchase } from '../records';

export function* watchNftPresale() {
  let isUnderWay = false;
  // Hundreds press at once, but each of them buys once: also who went on to another project before the answer came.
  yield* takeEvery(buyInPresale, function* (command: ActionOf<typeof buyInPresale>) {
    if (isUnderWay) {
      noticeError(translate('artuvo_order_under_way'));
      return command.payload.afterFailure();
    }
    isUnderWay = true;
    try {
      yield* buy(command);
    } finally {
      isUnderWay = false;
    }
  });
}

function* buy({ payload: { id, quantity, afterSuccess, afterFailure } }: ActionOf<typeof buyInPresale>) {
  let bought: PresalePurchase;
  try {
    bought = yield* postOnce<PresalePurchase>(`/api/v1/artuvo/projects/${segment(id)}/buy`, { quantity });
  } catch (error) {
    noticeError(failureOf(error).message);
    afterFailure();
    return yield* put(pollProject()); // it may be sold out by now
  }
  afterSuccess(bought);
  yield* put(pollProject());
  yield* put(fetchAllCoinAccounts({}));
}
