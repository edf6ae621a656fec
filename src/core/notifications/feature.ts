/*
 * Joins the navbar slice with its sagas; of these, only the one that loads and marks whole lists
 * is wrapped in `untilLogout`.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchNotificationsElsewhere } from './otherTabs';
import { watchNavbar, watchNotification } from './routine';
import { navbarSlice } from './slice';

export const notificationsFeature: Feature = {
  slices: [navbarSlice],
  routines: { watchNavbar: untilLogout(watchNavbar), watchNotification, watchNotificationsElsewhere },
};
