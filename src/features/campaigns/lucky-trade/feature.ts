/*
 * Bundles the gift slice with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchLuckyTrade } from './routine';
import { luckyTrade } from './slice';

export const luckyTradeFeature: Feature = { slices: [luckyTrade], routines: { watchLuckyTrade } };
