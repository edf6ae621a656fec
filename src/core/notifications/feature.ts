import type { Feature } from '@/core/store';
import { watchNavbar } from './routine';
import { navbarSlice } from './slice';

export const notificationsFeature: Feature = { slices: [navbarSlice], routines: { watchNavbar } };
