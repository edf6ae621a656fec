/*
 * Joins the list's slice with the routine that loads and deletes for it.
 */
import type { Feature } from '@/core/store';
import { watchSavedAddresses } from './routine';
import { settingsSavedAddresses } from './slice';

export const savedAddressesFeature: Feature = { slices: [settingsSavedAddresses], routines: { watchSavedAddresses } };
