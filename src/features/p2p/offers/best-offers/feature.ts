/*
 * Bundles the state of quick trades with the routines that act on it, for a store to register
 * together.
 */
import type { Feature } from '@/core/store';
import { watchP2pQuickTrade } from './instantTrade';
import { p2pFeatureSlice } from './p2pFeature';
import { watchQuickTrade } from './routine';
import { quickTradeSlice } from './slice';

export const quickTradeFeature: Feature = {
  slices: [quickTradeSlice, p2pFeatureSlice],
  routines: { watchQuickTrade, watchP2pQuickTrade },
};
