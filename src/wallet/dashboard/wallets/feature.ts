import type { Feature } from '@/core/store';
import { walletConfigSlice } from './display/walletConfig';
import { watchDashboardWallet } from './page/authReload';
import { watchBalances } from './page/balances';

export const walletsFeature: Feature = {
  slices: [walletConfigSlice],
  routines: { dashboardWallet: watchDashboardWallet, watchBalances },
};
