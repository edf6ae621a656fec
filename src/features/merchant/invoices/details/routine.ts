/*
 * Loads one invoice on request and, while a page is subscribed, passes on news of charges. Both
 * ways end in the slice, which decides what to keep.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { followCharges } from '../../charge-news';
import type { MerchantCharge } from '../../payment/records';
import {
  loadMerchantInvoice,
  loadMerchantInvoiceError,
  loadMerchantInvoiceSuccess,
  subscribeMerchantInvoice,
  unsubscribeMerchantInvoice,
  updateMerchantInvoice,
} from './actions';

export function* watchMerchantInvoiceDetails() {
  // Turning to another invoice cancels the load still running, so its answer cannot arrive late
  // and replace the newer one.
  yield* takeLatest(loadMerchantInvoice, endsRefresh(load));
  yield* followForEachPage(subscribeMerchantInvoice, unsubscribeMerchantInvoice, () => followCharges(hear));
}

function* load({ payload: { id } }: ActionOf<typeof loadMerchantInvoice>) {
  try {
    const data = yield* call(get<MerchantCharge>, `/api/v1/merchant/merchant_charges/${segment(id)}`);
    yield* put(loadMerchantInvoiceSuccess({ data }));
  } catch (error) {
    // The message goes to the slice and not into a notice, so the page can show it in the
    // invoice's place with a way to try again.
    yield* put(loadMerchantInvoiceError({ message: failureOf(error).message }));
  }
}

/**
 * Passes on whichever charge it hears of, without checking that it is the open one; the slice
 * compares the ids.
 */
function* hear(charge: MerchantCharge) {
  yield* put(updateMerchantInvoice(charge));
}
