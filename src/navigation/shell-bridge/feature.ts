/*
 * Offers watchShell to the store as this feature's one routine.
 */
import type { Feature } from '@/core/store';
import { watchShell } from './routine';

export const shellBridgeFeature: Feature = { routines: { watchShell } };
