/*
 * Carries the profile between server and store. Failures are caught here and turned into actions,
 * so that a failed request doesn't end the watchers.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, putOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  loadMerchantProfile,
  loadMerchantProfileError,
  loadMerchantProfileSuccess,
  updateMerchantProfile,
  updateMerchantProfileError,
} from './actions';
import type { MerchantProfile } from './records';

const PATH = '/api/v1/merchant_profiles';

export function* watchMerchantProfile() {
  // A newer load cancels the one still running, so an older answer can't overwrite a later one.
  yield* takeLatest(loadMerchantProfile, endsRefresh(load));
  // While a save is running, further ones are ignored: a second press on Save sends nothing.
  yield* takeLeading(updateMerchantProfile, update);
}

function* load() {
  try {
    yield* put(loadMerchantProfileSuccess({ data: yield* call(get<MerchantProfile>, PATH) }));
  } catch (error) {
    yield* put(loadMerchantProfileError({ message: failureOf(error).message }));
  }
}

function* update({ payload: { logo_url, ...changes } }: ActionOf<typeof updateMerchantProfile>) {
  try {
    // The form's logo is empty until a new one is uploaded: the old one stays.
    const wanted = { ...changes, ...(logo_url && { logo_url }) };
    // The server's answer replaces the profile in the store, which also closes the form and ends
    // submitting.
    yield* put(loadMerchantProfileSuccess({ data: yield* putOnce<MerchantProfile>(PATH, wanted) }));
    noticeSuccess(translate('updateSuccess'));
  } catch (error) {
    noticeError(failureOf(error).message);
    // Sets submitting back to false; the form stays open for another try.
    yield* put(updateMerchantProfileError());
  }
}
