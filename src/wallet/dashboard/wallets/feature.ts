/*
 * Bundles the wallet configuration slice with the two long-running routines that the wallet pages
 * need.
 */
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import type { Feature } from '@/core/store';
import { watchDashboardWallet } from './page/authReload';
import { watchBalances } from './page/balances';

export const walletsFeature: Feature = {
  slices: [walletConfigSlice],
  routines: { dashboardWallet: watchDashboardWallet, watchBalances },
};
