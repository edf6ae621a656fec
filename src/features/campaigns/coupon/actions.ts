/*
 * Defines the actions for loading a campaign and redeeming a code. Each request has a success and
 * an error counterpart, all under one type prefix.
 */
import { action } from '@/core/store/action';
import type { CouponAnswer, CouponCampaign, CouponRedemption } from './records';

const type = (name: string) => `vantorix/coupon/${name}`;

export const fetchCouponCampaign = action<{ slug: string }>(type('FETCH_COUPON_CAMPAIGN'));
/** `null`: no campaign has this address. */
export const fetchCouponCampaignSuccess = action<{ campaign: CouponCampaign | null }>(
  type('FETCH_COUPON_CAMPAIGN_SUCCESS'),
);
/**
 * For a load that failed, unlike a success with `null`, which is a definite answer.
 */
export const fetchCouponCampaignError = action<{ error: string }>(type('FETCH_COUPON_CAMPAIGN_ERROR'));
export const submitCouponRedemption = action<CouponRedemption>(type('SUBMIT_COUPON_REDEMPTION'));
export const submitCouponRedemptionSuccess = action<{ response: CouponAnswer }>(
  type('SUBMIT_COUPON_REDEMPTION_SUCCESS'),
);
/**
 * Carries no message.
 */
export const submitCouponRedemptionError = action(type('SUBMIT_COUPON_REDEMPTION_ERROR'));
