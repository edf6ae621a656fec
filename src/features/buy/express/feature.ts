import type { Feature } from '@/core/store';
import { watchVantorixExpress } from './routine';
import { vantorixExpress } from './slice';

/** What is bought or sold in one step, from the amount to the order. */
export const expressFeature: Feature = { slices: [vantorixExpress], routines: { watchVantorixExpress } };
