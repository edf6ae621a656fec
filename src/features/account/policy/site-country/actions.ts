/*
 * The request to agree and its two outcomes, which the slice and the saga of this feature share.
 */
import type { CurrentUserRecord } from '@/core/session/records';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/landing/${name}`;

/** The user accepts the terms for the market of this country. */
export const agreeSiteCountryPolicy = action<{ country_code: string }>(type('AGREE_SITE_COUNTRY_POLICY'));
/**
 * The user is optional, so a reader must cope with an answer that has none.
 */
export const agreeSiteCountryPolicySuccess = action<{ data: { user?: CurrentUserRecord } }>(
  type('AGREE_SITE_COUNTRY_POLICY_SUCCESS'),
);
export const agreeSiteCountryPolicyError = action<{ error: { message: string } }>(
  type('AGREE_SITE_COUNTRY_POLICY_ERROR'),
);
