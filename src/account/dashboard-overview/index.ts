/** The signed-in user's money, open trades and offers on one page. */
import type { PageModule } from '@/navigation';
import { offersFeatures } from '@/p2p/offers/feature';
import { tradeFeature } from '@/p2p/trade-room/feature';
import { tradesListFeature } from '@/p2p/trading/trades-list';
import { walletsFeature } from '@/wallet/dashboard/wallets/feature';

export { DashboardOverviewView as default } from './DashboardOverviewView';

/**
 * `offersFeatures` is a list itself and is spread to keep this one flat. A block added to the view
 * from another part of the app may need its feature here, too.
 */
export const features = [walletsFeature, tradeFeature, tradesListFeature, ...offersFeatures];
export const words: PageModule['words'] = ['wallet', 'offerPage', 'tradeRoom', 'trading'];
