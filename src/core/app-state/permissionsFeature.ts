import type { Feature } from '@/core/store';
import { watchDevicePermissions } from './permissions';

/** Nobody is asked for a permission before the first screen is there. */
export const permissionsFeature: Feature = { routines: { watchDevicePermissions } };
