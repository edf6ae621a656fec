/*
 * Bundles what the wallets add to the store: two slices and three routines, the gift box bringing
 * one of each.
 */
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import type { Feature } from '@/core/store';
import { giftBox, watchGiftBox } from './gift-box';
import { watchDashboardWallet } from './page/authReload';
import { watchBalances } from './page/balances';

export const walletsFeature: Feature = {
  slices: [walletConfigSlice, giftBox],
  routines: { dashboardWallet: watchDashboardWallet, watchBalances, watchGiftBox },
};
