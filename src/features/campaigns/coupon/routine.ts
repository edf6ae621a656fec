/*
 * Loads the campaign of a coupon page and redeems the code typed there, reporting both outcomes to
 * the coupon slice. The two jobs take repeated actions differently: a newer fetch replaces the one
 * that is running, while a redemption under way makes further submits go unheard. Only the
 * redemption is tied to the logout; its results also appear as notices.
 */
import { call, cancelled, fork, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get, postOnce } from '@/core/http';
import { type ActionOf, type RootState, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  fetchCouponCampaign,
  fetchCouponCampaignError,
  fetchCouponCampaignSuccess,
  submitCouponRedemption,
  submitCouponRedemptionError,
  submitCouponRedemptionSuccess,
} from './actions';
import type { CouponAnswer, CouponCampaign } from './records';

export function* watchCoupon() {
  yield* takeLatest(fetchCouponCampaign, load);
  yield* fork(watchRedemption);
}

/** The next user hears nothing of somebody else's coupon, and need not wait for it. */
const watchRedemption = untilLogout(function* () {
  yield* takeLeading(submitCouponRedemption, submit); // a second press uses no second coupon
});

/**
 * The server finds the campaign by country and slug together. A null answer still counts as
 * success, and the slice reads it as a missing campaign.
 */
function* load({ payload: { slug } }: ActionOf<typeof fetchCouponCampaign>) {
  const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
  try {
    const campaign = yield* call(get<CouponCampaign | null>, '/api/v1/coupon_campaigns', { country_code, slug });
    yield* put(fetchCouponCampaignSuccess({ campaign }));
  } catch (caught) {
    failureOf(caught); // a bug is reported
    yield* put(fetchCouponCampaignError({ error: translate('fetching_data_error') }));
  }
}

function* submit({ payload }: ActionOf<typeof submitCouponRedemption>) {
  try {
    const response = yield* postOnce<CouponAnswer>('/api/v1/coupon_redemptions/create', payload);
    if (response.success) {
      yield* put(submitCouponRedemptionSuccess({ response }));
      noticeSuccess(translate('coupon_use_successfully'));
    } else yield* refuse(response.error || translate('other_something_went_wrong'));
  } catch (caught) {
    yield* refuse(failureOf(caught).message);
  } finally {
    // A cancelled saga skips its catch block, so this put is what brings isSubmitting back to
    // false; the slice would otherwise carry it on even through the next fetch.
    if (yield* cancelled()) yield* put(submitCouponRedemptionError());
  }
}

function* refuse(message: string) {
  yield* put(submitCouponRedemptionError());
  noticeError(message);
}
