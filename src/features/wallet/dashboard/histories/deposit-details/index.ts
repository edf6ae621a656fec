/** One coin deposit: where it came to, how it stands, and where its network tells of it. */
import type { PageModule } from '@/navigation';
import { getDepositCoinDetails } from './actions';
import { depositCoinDetailsFeature } from './feature';

export { DepositCoinDetailsContainer as default } from './DepositCoinDetailsContainer';
export const features: PageModule['features'] = [depositCoinDetailsFeature];
export const words: PageModule['words'] = ['wallet', 'coreStatuses', 'p2pTradeRoom'];
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  getDepositCoinDetails.request({ id: String(params.id), refreshingScreen });
