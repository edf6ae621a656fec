/*
 * Hands the store the order slice and its watcher, which is not bound to a login because strangers
 * can order too.
 */
import type { Feature } from '@/core/store';
import { watchMerchantOrderCreate } from './routine';
import { merchantOrderCreate } from './slice';

export const merchantOrderFeature: Feature = {
  slices: [merchantOrderCreate],
  routines: { merchantOrderCreate: watchMerchantOrderCreate },
};
