/** One withdrawal of a country's money, from its order until it is at the bank. */
import type { PageModule } from '@/navigation';
import { localBankFeature } from '../../../bank-accounts/local-bank';
import { fiatWithdrawalFeature } from '../feature';
import { loadWithdrawalDetail } from './actions';

export { FiatWithdrawalDetailsContainer as default } from './FiatWithdrawalDetailsContainer';
export const features: PageModule['features'] = [fiatWithdrawalFeature, localBankFeature];
export const words: PageModule['words'] = ['walletMoney', 'wallet', 'p2pTradeRoom', 'p2pTrading', 'coreStatuses'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadWithdrawalDetail({ id: Number(id), inBackground: true, refreshingScreen });
