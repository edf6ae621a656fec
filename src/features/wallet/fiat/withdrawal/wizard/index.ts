/** The page on which a country's money leaves the wallet. */
import type { PageModule } from '@/navigation';
import { localBankFeature } from '../../../bank-accounts/local-bank';
import { fiatWithdrawalFeature } from '../feature';

export { FiatWithdrawalCreationPage as default } from './FiatWithdrawalCreationPage';
export const features: PageModule['features'] = [fiatWithdrawalFeature, localBankFeature];
export const words: PageModule['words'] = ['walletMoney', 'wallet', 'p2pTrading'];
export const scrolls = true;
