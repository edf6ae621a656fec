/*
 * Registers the logout routine and passes on its two steps for use by other routines.
 */
import type { Feature } from '@/core/store';
import { watchUserLogout } from './routine';

export { leave, tellServer } from './routine';

export const logoutFeature: Feature = { routines: { watchUserLogout } };
