import type { Feature } from '@/core/store';
import { transactionHistoryFeature } from './dashboard/histories/transactions/feature';
import { coinsListInfoFeature } from './dashboard/wallets/coin-info/feature';
import { walletsFeature } from './dashboard/wallets/feature';

/** What the wallet's pages bring; the accounts themselves are there from the start. */
export const walletFeatures: Feature[] = [walletsFeature, transactionHistoryFeature, coinsListInfoFeature];
