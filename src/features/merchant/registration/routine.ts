/*
 * Sends a merchant's registration request and reads back the last one, moving the user between the
 * form and the result page by what the server answers. One watcher serves the form, the other the
 * result page. The sagas that may move the user call stayedHere before their first wait and ask
 * its answer again before moving them, so a late reply does not pull someone off another page.
 * Loaded requests and loading errors go to the store; a failed sending is shown only as a toast.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  createMerchantRegistrationRequest,
  doneSubmitting,
  loadMerchantRegistrationRequest,
  loadMerchantRegistrationRequestError,
  loadMerchantRegistrationRequestSuccess,
  registrationFormOpened,
  startSubmitting,
} from './actions';
import type { MerchantRegistrationRequest } from './records';

const PATH = '/api/v1/merchant_registration_requests';

export function* watchMerchantRegistrationRequestCreate() {
  // takeLeading drops further submits while one is running, so a double press sends one request.
  // takeLatest below does the opposite: a newer opening of the form cancels the older lookup.
  yield* takeLeading(createMerchantRegistrationRequest, create);
  yield* takeLatest(registrationFormOpened, leadOn);
}

export function* watchMerchantRegistrationRequestResult() {
  yield* takeLatest(loadMerchantRegistrationRequest, endsRefresh(load));
}

function* create({ payload }: ActionOf<typeof createMerchantRegistrationRequest>) {
  const isStillHere = stayedHere();
  yield* put(startSubmitting());
  try {
    // coin_currency stands after the spread, so 'usdt' wins over a value in the payload.
    const data = yield* postOnce<MerchantRegistrationRequest>(PATH, { ...payload, coin_currency: 'usdt' });
    noticeSuccess(translate('create_merchant_registration_request_successfully'));
    yield* put(loadMerchantRegistrationRequestSuccess({ data }));
    if (isStillHere())
      yield* put(stateGo({ type: 'root.merchantRegistrationRequestResult', payload: { redirect: true } }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Comes after the try block, so submitting ends on success and on failure alike.
  yield* put(doneSubmitting());
}

/** Nobody fills in a form that would be refused: who is waiting for an answer, or has one, reads that. */
function* leadOn() {
  const isStillHere = stayedHere();
  try {
    const last = yield* call(get<MerchantRegistrationRequest | null>, `${PATH}/last`);
    // With null or 'rejected' the form stays open for a new attempt; 'approved', for instance,
    // leads on to the result.
    if (last && last.status !== 'rejected' && isStillHere())
      yield* put(stateGo({ type: 'root.merchantRegistrationRequestResult', payload: { redirect: true } }));
  } catch {
    // The form is there meanwhile.
  }
}

function* load() {
  const isStillHere = stayedHere();
  try {
    const data = yield* call(get<MerchantRegistrationRequest | null>, `${PATH}/last`);
    if (!data) {
      if (isStillHere())
        yield* put(stateGo({ type: 'root.merchantRegistrationRequestCreate', payload: { redirect: true } }));
      return;
    }
    yield* put(loadMerchantRegistrationRequestSuccess({ data }));
    // The menus show a new merchant's own pages from now on.
    const isMerchant = (yield* select(selectUserAllowedPaymentGatewayFeatures))?.includes('charge');
    // Once the stored rights include 'charge', later loads skip this. Rights that are not there
    // count as not being a merchant.
    if (data.status === 'approved' && !isMerchant) yield* put(reloadUser({ hideLoading: true }));
  } catch (error) {
    yield* put(loadMerchantRegistrationRequestError({ message: failureOf(error).message }));
  }
}
