/*
 * Reads the address through chosenWallet, for scrolling and for refreshing alike. An address that
 * names no known wallet makes scrolls answer false, and its refresh carries no currency, so the
 * reload leaves out messagesMissed and asks for rates and accounts alone.
 */
import { lendingAssetListFeature } from '@/features/invest/lending';
import type { PageModule } from '@/navigation';
import { transactionHistoryFeature } from '../../histories/transactions/feature';
import { reloadBalances } from '../actions';
import { walletsFeature } from '../feature';
import { chosenWallet } from './chosenWallet';
import { standsAlone } from './standsAlone';

export { WalletsPage as default } from './WalletsPage';
export const features: PageModule['features'] = [walletsFeature, transactionHistoryFeature, lendingAssetListFeature];
export const words: PageModule['words'] = ['wallet', 'coreStatuses'];
export const scrolls: PageModule['scrolls'] = ({ params }) => standsAlone(chosenWallet(params));
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  reloadBalances({ currency: chosenWallet(params)?.currency, refreshingScreen });
