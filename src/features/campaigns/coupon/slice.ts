/*
 * Holds what the coupon page shows: the campaign with its loading state, and beside it the
 * progress of a redemption. The two run independently, so a fetch clears everything except
 * isSubmitting, which belongs to a request that may still be on its way.
 */
import { defineSlice } from '@/core/store';
import {
  fetchCouponCampaign,
  fetchCouponCampaignError,
  fetchCouponCampaignSuccess,
  submitCouponRedemption,
  submitCouponRedemptionError,
  submitCouponRedemptionSuccess,
} from './actions';
import type { CouponCampaign } from './records';

interface CouponState {
  loading: boolean;
  error: string | null;
  campaign: CouponCampaign | null;
  /** The server has said that there is no such campaign. */
  isMissing: boolean;
  submitCouponStatus: 'success' | 'error' | null;
  isSubmitting: boolean;
}

const initial: CouponState = {
  loading: false,
  error: null,
  campaign: null,
  isMissing: false,
  submitCouponStatus: null,
  isSubmitting: false,
};

export const coupon = defineSlice<CouponState>({
  key: 'coupon',
  initial,
  on: on => {
    // Another campaign's page must not show this one meanwhile.
    on(fetchCouponCampaign, ({ isSubmitting }) => ({ ...initial, loading: true, isSubmitting }));
    on(fetchCouponCampaignSuccess, (state, { campaign }) => ({
      ...state,
      campaign,
      isMissing: !campaign,
      loading: false,
    }));
    // Leaves isMissing at false, as the fetch had set it: a failed request does not prove that the
    // campaign is absent.
    on(fetchCouponCampaignError, (state, { error }) => ({ ...state, error, loading: false }));
    // Passing through null makes a second refusal a visible change: error, null, error.
    on(submitCouponRedemption, state => ({ ...state, submitCouponStatus: null, isSubmitting: true }));
    on(submitCouponRedemptionSuccess, state => ({ ...state, submitCouponStatus: 'success', isSubmitting: false }));
    on(submitCouponRedemptionError, state => ({ ...state, submitCouponStatus: 'error', isSubmitting: false }));
  },
});
