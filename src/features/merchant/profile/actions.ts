/*
 * Defines what can be asked of the owner's profile and what comes of it. routine.ts answers the
 * two requests, load and update, and slice.ts keeps the outcome. A saved update has no success
 * action of its own: it ends in loadMerchantProfileSuccess, with the profile that the server
 * returned.
 */
import { action } from '@/core/store/action';
import type { MerchantProfile, ProfileChanges } from './records';

const type = (name: string) => `vantorix/MerchantOwner/${name}`;

export const loadMerchantProfile = action<{ refreshingScreen?: string } | undefined>(type('LOAD_MERCHANT_PROFILE'));
export const loadMerchantProfileSuccess = action<{ data: MerchantProfile }>(type('LOAD_MERCHANT_PROFILE_SUCCESS'));
export const loadMerchantProfileError = action<{ message: string }>(type('LOAD_MERCHANT_PROFILE_ERROR'));
export const updateMerchantProfile = action<ProfileChanges>(type('UPDATE_MERCHANT_PROFILE'));
/** It stands as it was, with what its owner entered. */
export const updateMerchantProfileError = action(type('UPDATE_MERCHANT_PROFILE_ERROR'));
export const showMerchantProfileEditForm = action(type('SHOW_MERCHANT_PROFILE_EDIT_FORM'));
export const hideMerchantProfileEditForm = action(type('HIDE_MERCHANT_PROFILE_EDIT_FORM'));
