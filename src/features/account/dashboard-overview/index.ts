/** The signed-in user's money, open trades and offers on one page. */

import { tradesListFeature } from '@/features/p2p/my-trades/list';
import { offersFeatures } from '@/features/p2p/offers/feature';
import { tradeFeature } from '@/features/p2p/trade-room/feature';
import { walletsFeature } from '@/features/wallet/dashboard/wallets/feature';
import type { PageModule } from '@/navigation';

export { DashboardOverviewView as default } from './DashboardOverviewView';

/**
 * The page has no state of its own; it registers the features whose lists and balances it shows.
 * `offersFeatures` is already a list, so it is spread.
 */
export const features = [walletsFeature, tradeFeature, tradesListFeature, ...offersFeatures];
/**
 * Covers the texts of the borrowed lists too.
 */
export const words: PageModule['words'] = ['wallet', 'p2pOffer', 'p2pTradeRoom', 'p2pTrading'];
