/** One investment: funding it, following it, closing it. */
import { accountsFeature } from '@/core/accounts/feature';
import { marketFeature } from '@/core/market/feature';
import { quickTradeFeature } from '@/features/p2p/offers/best-offers/feature';
import { walletsFeature } from '@/features/wallet/dashboard/wallets/feature';
import type { PageModule } from '@/navigation';
import { investmentsListFeature } from '../feature';
import { investmentDetailsFeature } from './feature';

export { InvestmentDetailsPage as default } from './InvestmentDetailsPage';
/**
 * The components of the page read state that these features bring, so taking one out can leave a
 * hook or selector without its slice. The tests mount the same list.
 */
export const features: PageModule['features'] = [
  accountsFeature,
  marketFeature,
  walletsFeature,
  quickTradeFeature,
  investmentsListFeature,
  investmentDetailsFeature,
];
/**
 * The deposit and trade tabs show texts of the wallet and of trading, so those groups are needed
 * beside the page's own.
 */
export const words: PageModule['words'] = ['invest', 'wallet', 'walletMoney', 'p2pTrading', 'p2pTradeRoom'];
export const scrolls = true;
