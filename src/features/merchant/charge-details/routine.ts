import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { followCharges } from '../charge-news';
import type { MerchantCharge } from '../payment/records';
import {
  loadMerchantCharge,
  loadMerchantChargeError,
  loadMerchantChargeSuccess,
  merchantChargeHeard,
  subscribeMerchantCharge,
  unsubscribeMerchantCharge,
} from './actions';

export function* watchMerchantChargeDetails() {
  yield* takeLatest(loadMerchantCharge, endsRefresh(load));
  yield* followForEachPage(subscribeMerchantCharge, unsubscribeMerchantCharge, () =>
    followCharges(function* (charge) {
      yield* put(merchantChargeHeard(charge));
    }),
  );
}

function* load({ payload: { id } }: ActionOf<typeof loadMerchantCharge>) {
  try {
    const data = yield* call(get<MerchantCharge>, `/api/v1/merchant/merchant_charges/${segment(id)}`);
    yield* put(loadMerchantChargeSuccess({ data }));
  } catch (error) {
    yield* put(loadMerchantChargeError({ message: failureOf(error).message }));
  }
}
