/** One withdrawal of a country's money, from its order until it is at the bank. */
import type { PageModule } from '@/navigation';
import { localBankFeature } from '@/p2p/offer-editor/local-bank';
import { fiatWithdrawalFeature } from '../feature';
import { loadWithdrawalDetail } from './actions';

export { FiatWithdrawalDetailsContainer as default } from './FiatWithdrawalDetailsContainer';
export const features: PageModule['features'] = [fiatWithdrawalFeature, localBankFeature];
export const words: PageModule['words'] = ['fiatWallet', 'wallet', 'tradeRoom', 'trading', 'statuses'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadWithdrawalDetail({ id: Number(id), inBackground: true, refreshingScreen });
