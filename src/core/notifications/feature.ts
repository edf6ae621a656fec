import type { Feature } from '@/core/store';
import { watchNavbar, watchNotification } from './routine';
import { navbarSlice } from './slice';

export const notificationsFeature: Feature = { slices: [navbarSlice], routines: { watchNavbar, watchNotification } };
