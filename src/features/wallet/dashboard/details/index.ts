/** One wallet: what is in it, what can be done with it, and what moved last. */
import { lendingAssetListFeature } from '@/features/invest/lending';
import type { PageModule } from '@/navigation';
import { fetchCoinDetailData } from './actions';
import { currencyDetailFeature } from './feature';
import { walletOf } from './walletOf';

export { CoinDetailPage as default } from './CoinDetailPage';

export const features: PageModule['features'] = [currencyDetailFeature, lendingAssetListFeature];
export const words: PageModule['words'] = ['wallet', 'coreStatuses', 'p2pTradeRoom'];
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  fetchCoinDetailData({ ...walletOf(params), refreshingScreen });
