/*
 * Defines the actions that link the friend list's components with its slice and its routine, under
 * one common prefix. A request ends in success or error unless a newer one overtakes it.
 */
import { action } from '@/core/store/action';
import type { ReferralList, ReferralTab } from './records';

const type = (name: string) => `vantorix/referral-program/referral-campaign/${name}`;

/** The friends of the chosen tab. */
export const fetchReferralList = {
  request: action<{ page?: number; refreshingScreen?: string } | undefined>(type('FETCH_REFERRAL_LIST__REQUEST')),
  requestSuccess: action<{ data: ReferralList }>(type('FETCH_REFERRAL_LIST__REQUEST_SUCCESS')),
  requestError: action<{ message: string }>(type('FETCH_REFERRAL_LIST__REQUEST_ERROR')),
};
export const setReferralListTabStatus = action<{ status: ReferralTab }>(type('EVENT_SET_REFERRAL_LIST_TAB_STATUS'));

/**
 * The id tells which friend to remind; the username is for the notice afterwards.
 */
export const remindRefereeToTrade = action<{ id: number; username: string }>(type('EVENT_REMIND_REFEREE_TO_TRADE'));
/** They have been reminded, or could not be. */
export const remindRefereeEnded = action<{ id: number }>(type('EVENT_REMIND_REFEREE_ENDED'));
