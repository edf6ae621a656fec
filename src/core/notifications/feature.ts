import { type Feature, untilLogout } from '@/core/store';
import { watchNavbar, watchNotification } from './routine';
import { navbarSlice } from './slice';

export const notificationsFeature: Feature = {
  slices: [navbarSlice],
  routines: { watchNavbar: untilLogout(watchNavbar), watchNotification },
};
