/** One deposit of a country's money, from its order until it is in the wallet. */
import type { PageModule } from '@/navigation';
import { fiatDepositHistoryFeature } from '../../../dashboard/histories/fiat-deposits/feature';
import { fiatWalletDepositFeature } from '..';
import { appendixDialogFeature } from '../appendix';
import { fetchFiatDeposit } from './actions';
import { fiatDepositDetailsFeature } from './feature';

export { FiatDepositDetailsContainer as default } from './FiatDepositDetailsContainer';
export const features: PageModule['features'] = [
  fiatWalletDepositFeature,
  appendixDialogFeature,
  fiatDepositDetailsFeature,
  fiatDepositHistoryFeature, // it asks whose account the money came from
];
export const words: PageModule['words'] = ['walletMoney', 'wallet', 'p2pTradeRoom', 'p2pTrading', 'coreStatuses'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  fetchFiatDeposit({ id, refreshingScreen });
