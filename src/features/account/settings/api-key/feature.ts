/*
 * Bundles the slice of the API keys with its saga.
 */
import type { Feature } from '@/core/store';
import { watchApiKeys } from './routine';
import { settingsApiKeys } from './slice';

export const apiKeysFeature: Feature = { slices: [settingsApiKeys], routines: { apiKeys: watchApiKeys } };
