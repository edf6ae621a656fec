import { walletConfigSlice } from '@/core/amounts/walletConfig';
import { type Feature, untilLogout } from '@/core/store';
import { watchMiningKovra } from './routine';
import { miningKovraSlice } from './slice';

/** Mining KOVRA alone. */
export const miningFeature: Feature = {
  slices: [miningKovraSlice, walletConfigSlice],
  routines: { watchMiningKovra: untilLogout(watchMiningKovra) },
};
