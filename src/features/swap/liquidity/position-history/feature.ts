import { type Feature, untilLogout } from '@/core/store';
import { watchLiquidityHistory, watchLiquidityItem } from './routine';
import { liquidityHistory } from './slice';

export const liquidityHistoryFeature: Feature = {
  slices: [liquidityHistory],
  routines: {
    watchLiquidityHistory: untilLogout(watchLiquidityHistory),
    watchLiquidityItem: untilLogout(watchLiquidityItem),
  },
};
