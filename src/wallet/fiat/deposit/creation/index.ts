/** The page on which a deposit of money is ordered. */
import type { PageModule } from '@/navigation';
import { localBankFeature } from '@/p2p/offer-editor/local-bank';
import { depositMethodFeatures } from '@/p2p/offers/deposit-method';
import { walletsFeature } from '@/wallet/dashboard/wallets/feature';
import { fiatBankAccountFeature } from '../bank-accounts';
import { virtualDepositAccountFeature } from '../virtual-account';

export { FiatDepositCreation as default } from './FiatDepositCreation';
/**
 * This is one flat list: depositMethodFeatures is itself a list and has to be spread, while the
 * others are single features. The appendix dialog adds localBankFeature while it loads; this page
 * names it up front.
 */
export const features: PageModule['features'] = [
  ...depositMethodFeatures,
  fiatBankAccountFeature,
  virtualDepositAccountFeature,
  localBankFeature,
  walletsFeature,
];
export const words: PageModule['words'] = ['fiatWallet', 'wallet', 'trading', 'tradeRoom'];
export const scrolls = true;
