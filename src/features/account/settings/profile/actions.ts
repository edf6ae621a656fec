/*
 * Names two round trips, one that fetches the public profile and one that saves changes to it,
 * each with its success and error action.
 */
import { action } from '@/core/store/action';
import type { PublicProfile } from '@/features/p2p/offers/records';

const type = (name: string) => `vantorix/account/settings/profile/${name}`;

/**
 * NameForm sends both fields, TradingVolume the mode alone. The routine posts the payload as it
 * is, so a field left out isn't sent.
 */
interface ProfileChange {
  name?: string;
  trading_volume_display_mode?: string;
}

export const fetchProfile = action<{ username: string }>(type('FETCH_PROFILE'));
export const fetchProfileSuccess = action<PublicProfile>(type('FETCH_PROFILE_SUCCESS'));
/** The payload is the message. */
export const fetchProfileError = action<string>(type('FETCH_PROFILE_ERROR'));

export const updateProfile = action<ProfileChange>(type('UPDATE_PROFILE'));
export const updateProfileSuccess = action(type('UPDATE_PROFILE_SUCCESS'));
/** The payload is the message. */
export const updateProfileError = action<string>(type('UPDATE_PROFILE_ERROR'));
