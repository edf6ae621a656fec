/*
 * Bundles the slice and the routine that save an address.
 */
import type { Feature } from '@/core/store';
import { watchSavedAddress } from './routine';
import { savedAddress } from './slice';

export const savedAddressFeature: Feature = { slices: [savedAddress], routines: { watchSavedAddress } };
