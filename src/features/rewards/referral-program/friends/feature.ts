/*
 * Bundles the friends slice with the saga that fills it, the watcher being wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFriendsAndEarningList } from './routine';
import { friendsAndEarningList } from './slice';

export const friendsAndEarningFeature: Feature = {
  slices: [friendsAndEarningList],
  routines: { watchFriendsAndEarningList: untilLogout(watchFriendsAndEarningList) },
};
