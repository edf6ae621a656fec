/*
 * What the navigation loads for the wallets page: the component, its store features, its words and
 * its refresh.
 */
import type { PageModule } from '@/navigation';
import { walletFeatures } from '@/wallet/feature';
import { reloadBalances } from '../actions';

export { WalletsPage as default } from './WalletsPage';
export const features: PageModule['features'] = walletFeatures;
export const words: PageModule['words'] = ['wallet'];
/**
 * Takes the currency from the route, so a refresh names the wallet that is open.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  reloadBalances({ currency: params.currency, refreshingScreen });
