import { action } from '@/core/store/action';
import type { UserReferralLink } from './records';

const type = (name: string) => `vantorix/referralProgram/${name}`;

export const fetchReferralLinks = action(type('FETCH_REFERRAL_LINKS'));
export const fetchReferralLinksSuccess = action<{ data: UserReferralLink[] }>(type('FETCH_REFERRAL_LINKS_SUCCESS'));
export const fetchReferralLinksError = action<{ message: string }>(type('FETCH_REFERRAL_LINKS_ERROR'));
/** From now on this one is shared everywhere. */
export const setDefaultReferralLink = action<{ id: number }>(type('SET_DEFAULT_REFERRAL_LINK'));
/** It is, or it could not be done. */
export const setDefaultReferralLinkEnded = action(type('SET_DEFAULT_REFERRAL_LINK_ENDED'));
