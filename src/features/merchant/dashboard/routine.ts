/*
 * Does the dashboard's work outside the store: it fetches pages of payments and products, asks for
 * the download of the history, and passes on payments heard live. A load that isn't overtaken ends
 * in a success action or in the one error action both lists share, while the download answers with
 * notices alone. The slice has already gone into loading when `load` starts, because reducers see
 * an action before sagas do.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import { selectCurrentUserName } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { followCharges } from '../charge-news';
import type { MerchantCharge } from '../payment/records';
import {
  downloadMerchantCharges,
  loadMerchantCharges,
  loadMerchantChargesSuccess,
  loadMerchantListError,
  loadMerchantProducts,
  loadMerchantProductsSuccess,
  merchantChargeChanged,
  subscribeMerchantCharges,
  unsubscribeMerchantCharges,
} from './actions';
import type { ChargePage, ProductPage } from './records';

const CHARGES = '/api/v1/merchant/merchant_charges';
const PRODUCTS = '/api/v1/merchant/merchant_products';
const A_PAGE = { per_page: 10 };
/** There is something to read: who to look for the mail, or what went wrong. */
const LONG = { autoClose: 15_000 };

export function* watchMerchantDashboard() {
  // The two lists share one place on the screen: only the last that was asked for counts.
  yield* takeLatest([loadMerchantCharges, loadMerchantProducts], load);
  // Presses during a running download are dropped, so one request is out at a time.
  yield* takeLeading(downloadMerchantCharges, download);
  yield* followForEachPage(subscribeMerchantCharges, unsubscribeMerchantCharges, () => followCharges(hear));
}

function* load({ type, payload }: ActionOf<typeof loadMerchantCharges> | ActionOf<typeof loadMerchantProducts>) {
  // The page size is spread last, so it wins over a `per_page` in the payload.
  const query = { ...payload, ...A_PAGE };
  try {
    if (type === loadMerchantCharges.type)
      yield* put(loadMerchantChargesSuccess({ data: yield* call(get<ChargePage>, CHARGES, query) }));
    else yield* put(loadMerchantProductsSuccess({ data: yield* call(get<ProductPage>, PRODUCTS, query) }));
  } catch (error) {
    yield* put(loadMerchantListError({ message: failureOf(error).message }));
  }
}

function* download({ payload }: ActionOf<typeof downloadMerchantCharges>) {
  try {
    // `status` comes after the payload: completed payments are asked for, whatever filter came
    // along.
    yield* call(get, `${CHARGES}/download`, { ...payload, status: 'completed' });
    noticeSuccess(translate('download_charge_history_notice'), LONG);
  } catch (error) {
    noticeError(failureOf(error).message, LONG);
  }
}

/** A merchant pays others too: what they pay themselves belongs to another list. */
function* hear(charge: MerchantCharge) {
  if (charge.payer_username !== (yield* select(selectCurrentUserName))) yield* put(merchantChargeChanged(charge));
}
