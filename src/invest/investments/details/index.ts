/** One investment: funding it, following it, closing it. */
import { accountsFeature } from '@/core/accounts/feature';
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { quickTradeFeature } from '@/p2p/offers/quick-trade/feature';
import { walletsFeature } from '@/wallet/dashboard/wallets/feature';
import { investmentsListFeature } from '../feature';
import { investmentDetailsFeature } from './feature';

export { InvestmentDetailsPage as default } from './InvestmentDetailsPage';
/**
 * Six features in one list: four come from other parts of the app, then the investment list's own
 * and this page's. The list's feature stands beside the details' one, so the page module names
 * both and does not count on the list page having been opened first.
 */
export const features: PageModule['features'] = [
  accountsFeature,
  marketFeature,
  walletsFeature,
  quickTradeFeature,
  investmentsListFeature,
  investmentDetailsFeature,
];
export const words: PageModule['words'] = ['invest', 'wallet', 'fiatWallet', 'trading', 'tradeRoom'];
export const scrolls = true;
