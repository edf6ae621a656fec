/** The page on which a deposit of money is ordered. */
import type { PageModule } from '@/navigation';
import { localBankFeature } from '../../../bank-accounts/local-bank';
import { walletsFeature } from '../../../dashboard/wallets/feature';
import { depositMethodFeatures } from '../../deposit-method';
import { fiatBankAccountFeature } from '../bank-accounts';
import { virtualDepositAccountFeature } from '../virtual-account';

export { FiatDepositCreation as default } from './FiatDepositCreation';
/**
 * The type of the field allows undefined, which is why the test spreads `features ?? []` into
 * renderApp. What is added here therefore also runs in the tests of the page, without a second
 * list to keep.
 */
export const features: PageModule['features'] = [
  ...depositMethodFeatures,
  fiatBankAccountFeature,
  virtualDepositAccountFeature,
  localBankFeature,
  walletsFeature,
];
export const words: PageModule['words'] = ['walletMoney', 'wallet', 'p2pTrading', 'p2pTradeRoom'];
export const scrolls = true;
